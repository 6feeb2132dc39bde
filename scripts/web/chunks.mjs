import { at } from '../paths.mjs'

/** The first screens: of a newcomer, whose code comes with the start, and of whoever is signed in. */
const WELCOME = at('src/features/account/welcome/WelcomeScreen.tsx')
const TODAY = at('src/features/home/HomeScreen.tsx')
/** Today of a baby on the older experience. */
const OLDER = at('src/features/home/older/HomeLegacyContent.tsx')

/** What several screens share lies in files of its own, each for the screens that need all of it. */
const SHARED = { name: 'shared', minShareCount: 2, entriesAware: true }

/** A first division, to see from it which modules each screen needs. */
export const DRAFT = { groups: [SHARED] }

/** Every module that must be there before the given one runs. */
function neededBy(module, chunks) {
  const byName = new Map(chunks.map((chunk) => [chunk.fileName, chunk]))
  const needed = new Set()
  const add = (chunk) => {
    if (!chunk || !byName.delete(chunk.fileName)) return
    for (const id of chunk.moduleIds) needed.add(id)
    for (const name of chunk.imports) add(byName.get(name))
  }
  add(chunks.find(({ facadeModuleId }) => facadeModuleId === module))
  return needed
}

/** One file for the start, one for Today, one for what many screens share: a phone waits longer for many small files. */
export function divide(draft) {
  const chunks = draft.filter(({ type }) => type === 'chunk')
  const start = new Set([...neededBy(at('index.ts'), chunks), ...neededBy(WELCOME, chunks)])
  const today = neededBy(TODAY, chunks)
  const own = new Set(chunks.find(({ facadeModuleId }) => facadeModuleId === OLDER)?.moduleIds)
  const older = neededBy(OLDER, chunks)
  return {
    groups: [
      { name: 'start', test: (id) => start.has(id) },
      { name: 'today', test: (id) => today.has(id) },
      // What other screens need as well; the older home itself stays apart from them.
      { name: 'older', test: (id) => older.has(id) && !own.has(id) },
      { name: 'common', minShareCount: 4 },
      SHARED,
    ],
  }
}
