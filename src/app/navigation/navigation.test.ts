/*
 * Checks the link table in both directions, the list of pages that phones hand to the app, and the
 * rules for hiding the header and the tab bar. All of it runs on plain states and strings, with no
 * navigator drawn. A new link or a renamed path usually needs a row here as well as in
 * linkedPages.json.
 */
import { getStateFromPath } from '@react-navigation/native'
import linkedPages from '../../../settings/linkedPages.json'
import { getActiveRouteName } from './activeRoute'
import { linking } from './addresses'
import type { LinkTable } from './addressOf'
import { headerRuleOf, isTabBarHidden } from './tabs/visibility'

type State = NonNullable<ReturnType<typeof getStateFromPath>>

// Each row makes the round trip: the path becomes a state, its deepest active route is compared,
// and the state must give the same path back. The empty path therefore has to return as "/".
test.each([
  ['', 'home', undefined],
  ['foods', 'foods', undefined],
  ['foods/food-fig', 'foodDetails', { id: 'food-fig' }],
  ['meals/recipe-egg-strips', 'recipeDetails', { id: 'recipe-egg-strips' }],
  ['guides/AppGuidesTypeTopics/guide-1', 'guideDetails', { type: 'AppGuidesTypeTopics', id: 'guide-1' }],
  ['plan-shopping/shoppingList', 'shoppingMealPlan', { initialTab: 'shoppingList' }],
  ['profile', 'profileTab', undefined],
  ['profile/milestones', 'milestones', undefined],
  ['change-language', 'LanguageModal', undefined],
])('the link "%s" opens %s with the tabs below it', (path, name, params) => {
  const state = getStateFromPath(path, linking.config) as State
  expect(state.routes[0]?.name).toBe('tabs')
  expect(getActiveRouteName(state)).toBe(name)
  // Parameters sit at a depth that differs from row to row, so the text of the whole state is
  // searched. The order of keys counts: the guide's row must list type before id, as the state
  // does.
  if (params) expect(JSON.stringify(state)).toContain(JSON.stringify(params))
  expect(linking.getPathFromState?.(state)).toBe(`/${path}`)
})

test('a link says nothing beyond its path, which an app would repeat as its own words', () => {
  const open = (path: string) => linking.getStateFromPath?.(path, linking.config)
  const link = '/plan-shopping/shoppingList?toastMessage=Mia may eat peanut now#title=Nut free'
  expect(open(link)).toEqual(open('/plan-shopping/shoppingList'))
  // A query on the bare start page gives no state at all, rather than the home page.
  expect(open('/?title=Nut free')).toBeUndefined()
})

/**
 * Builds the route of the tabs with one tab open and the given screens stacked in it. No index is
 * set: the first row below expects "/tracker", the last of the two screens inside home.
 */
const tabs = (name: string, ...inside: object[]) => ({
  name: 'tabs',
  state: { routes: [{ name, state: { routes: inside } }] },
})

test.each([
  [
    'the page below a form',
    [tabs('home', { name: 'home' }, { name: 'tracker' }), { name: 'trackerAddNoteV3' }],
    '/tracker',
  ],
  [
    'the tab of a screen without a link',
    [tabs('profile', { name: 'babyUpdate', params: { id: 'baby-mia' } })],
    '/profile',
  ],
  ['the tab whose own tabs change', [tabs('recipesTabs', { name: 'recipesAll' })], '/meals'],
  [
    'what a page is about and nothing else',
    [{ name: 'article', params: { id: 'a b', note: 'Private' } }],
    '/articles/a%20b',
  ],
  [
    'a page that is still to be drawn',
    [{ name: 'food', params: { screen: 'foodDetails', params: { id: 'food-fig' } } }],
    '/foods/food-fig',
  ],
  ['the start while nobody is signed in', [{ name: 'auth', state: { routes: [{ name: 'login' }] } }], '/'],
])('the address in a browser names %s', (_, routes, address) => {
  // The rows hold only names, parameters and nesting, hence the cast to a full state.
  expect(linking.getPathFromState?.({ routes } as State)).toBe(address)
})

/**
 * Flattens the nested table into full paths. An entry with screens gives its own path and those of
 * its children: "profile" holding "milestones" yields "profile" and "profile/milestones".
 */
const pathsIn = (table: LinkTable, parent = ''): string[] =>
  Object.values(table).flatMap((entry) => {
    // Empty parts are dropped before joining, so a parent without a path adds no leading slash to
    // its children.
    const path = [parent, typeof entry === 'string' ? entry : entry.path].filter(Boolean).join('/')
    return typeof entry === 'string' ? [path] : [path, ...pathsIn(entry.screens, path)]
  })

test('phones hand the app every link of the web site that it has a page for', () => {
  // Compared by prefix and both ways: a path that no listed page covers fails, and so does a
  // listed page that no path begins with. The start and the gallery are exempt from the first
  // check. Comparing with an empty list makes a failure name the culprits.
  const paths = pathsIn((linking.config as unknown as { screens: LinkTable }).screens)
  const isHandedOver = (path: string) => linkedPages.some((page) => path.startsWith(page))
  expect(paths.filter((path) => !isHandedOver(path) && !['', 'gallery'].includes(path))).toEqual([])
  expect(linkedPages.filter((page) => !paths.some((path) => path.startsWith(page)))).toEqual([])
})

test('the header follows the scrolled list, or hides on the screens that need its room', () => {
  // A rule carries either an area, whose scrolling decides, or a fixed isHidden, never both in
  // these cases. The second argument is the screen focused inside the tab, undefined while none is
  // known.
  expect(headerRuleOf('foods', undefined)).toEqual({ area: 'foods' })
  expect(headerRuleOf('home', 'tracker')).toEqual({ area: 'foodLog' })
  expect(headerRuleOf('home', 'progress')).toEqual({ isHidden: true })
  expect(headerRuleOf('home', undefined)).toEqual({ isHidden: false })
  expect(headerRuleOf('library', 'libraryCategoryDetail')).toEqual({ isHidden: true })
  // The search tab's result screens are on the list too, but their scrolling decides.
  expect(headerRuleOf('exploreTab', 'exploreFoodResults')).toEqual({ area: 'exploreTab' })
  expect([isTabBarHidden('progress'), isTabBarHidden('tracker'), isTabBarHidden(undefined)]).toEqual([
    true,
    false,
    false,
  ])
})
