import { at } from '../paths.mjs'

const screen = (path) => at(`src/features/${path}.tsx`)

/** The first screens: a newcomer's, whose code comes with the start, and the home of each experience. */
const WELCOME = screen('account/welcome/WelcomeScreen')
const TODAY = screen('home/HomeV3Content')
const OLDER_TODAY = screen('home/older/HomeLegacyContent')

/** What is made ready once the first screen has been drawn: the tabs, and the page that most presses lead to. */
const NEXT = [
  'home/meals/MealSheets',
  'foods/search/FoodsV3Screen',
  'library/tab/LibraryScreen',
  'explore/search/ExploreScreen',
  'account/profile/ProfileScreen',
  'foods/page/FoodDetailsScreenV3',
].map(screen)

/** What several screens share lies in files of its own, each for the screens that need all of it. */
const SHARED = { name: 'shared', minShareCount: 2, entriesAware: true }

/** A first division, to see from it which modules each screen needs. */
export const DRAFT = { groups: [SHARED] }

/** Every module that must be there before the given ones run. */
function neededBy(modules, chunks) {
  const byName = new Map(chunks.map((chunk) => [chunk.fileName, chunk]))
  const needed = new Set()
  const add = (chunk) => {
    if (!chunk || !byName.delete(chunk.fileName)) return
    for (const id of chunk.moduleIds) needed.add(id)
    for (const name of chunk.imports) add(byName.get(name))
  }
  for (const module of modules) {
    const chunk = chunks.find(({ facadeModuleId }) => facadeModuleId === module)
    if (!chunk) throw new Error(`No screen of its own: ${module}`)
    add(chunk)
  }
  return needed
}

/** A phone waits longer for many small files: one for each step of a start, and one for what many screens share. */
export function divide(draft) {
  const chunks = draft.filter(({ type }) => type === 'chunk')
  const start = neededBy([at('index.ts'), WELCOME], chunks)
  const today = neededBy([TODAY], chunks)
  const older = neededBy([OLDER_TODAY], chunks)
  const next = neededBy(NEXT, chunks)
  return {
    groups: [
      { name: 'start', test: (id) => start.has(id) },
      // What the older home has in common with the screens of the current experience, which load nothing else of it.
      { name: 'homes', test: (id) => older.has(id) && (today.has(id) || next.has(id)) },
      { name: 'today', test: (id) => today.has(id) },
      { name: 'older', test: (id) => older.has(id) },
      { name: 'next', test: (id) => next.has(id) },
      { name: 'common', minShareCount: 4 },
      SHARED,
    ],
  }
}
