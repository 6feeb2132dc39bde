/*
 * Covers small pure helpers of the food pages along with the links in their texts: HTML to plain
 * text, deep links to screens, recipe facts, and the choice of further foods. Navigation and link
 * opening are replaced by mocks, so the tests can read which calls were made.
 */
import { handleDeeplinkClick } from '@/common/followLink'
import { navigate } from '@/core/navigation'
import type { FoodRecipe } from '@/model/records'
import { openLink } from '@/platform'
import { plainText } from './html/withoutMarkers'
import { pickSome, typeToLookFor } from './page/older/moreFoods'
import { factsOf } from './sections/recipeFacts'

// Only navigate is replaced; the rest of the module stays real, because the imported code needs it
// too. Jest lifts these calls above the imports.
jest.mock('@/core/navigation', () => ({ ...jest.requireActual('@/core/navigation'), navigate: jest.fn() }))
jest.mock('@/platform', () => ({ ...jest.requireActual('@/platform'), openLink: jest.fn() }))

it('shows in one line what an HTML text says', () => {
  // Holds an escaped apostrophe, a note marker to be dropped with its content, an escaped '<' that
  // must survive, and a tag cut off at the end.
  const html = '<p>Don&#39;t serve <b>whole</b>[contentful_note]n1[/contentful_note].</p><p>Cut &lt; 1 cm</p><p cla'
  expect(plainText(html)).toBe("Don't serve whole. Cut < 1 cm")
})

it('opens what a text links to, and nothing else', () => {
  // 'foods/f/more' opens food f despite the extra part, and 'foods' lacks an id. 'constructor' is
  // a name that every plain object inherits, so a careless lookup would find it.
  const links = ['articles/a', 'meals/m', 'recipes/r', 'skill/s', 'foods/f/more', 'foods', 'constructor/x']
  for (const link of links) handleDeeplinkClick(`morsella://${link}`)
  // Plain http is not opened, while https is passed to openLink.
  handleDeeplinkClick('http://example.test/foods')
  handleDeeplinkClick('https://example.test')
  expect(jest.mocked(navigate).mock.calls).toEqual([
    ['article', { id: 'a' }],
    ['recipes', { screen: 'recipeDetails', params: { id: 'm' } }],
    ['recipes', { screen: 'recipeDetails', params: { id: 'r' } }],
    ['foodsSelection', { screen: 'addFoods', params: { mode: 'DIFM', skillId: 's' } }],
    ['food', { screen: 'foodDetails', params: { id: 'f' } }],
  ])
  expect(jest.mocked(openLink).mock.calls).toEqual([['https://example.test']])
})

// The recipe's own fields win over its info text, so the time in the first case is left out. In
// 'Time: 3: or more' the value ends at the second colon, and a line without a colon becomes a
// label with no value.
it.each<[Partial<FoodRecipe>, string[]]>([
  [
    { yield: '4 spoonfuls', ageSuggestion: '6 months +', info: '<p>Time: 3 minutes</p>' },
    ['Yield=4 spoonfuls', 'Age=6 months +'],
  ],
  [
    { info: '<p><b>Yield</b>: 4</p><p></p><p>Time: 3: or more</p><p>Freezes well</p>' },
    ['Yield=4', 'Time=3', 'Freezes well='],
  ],
  [{ info: 'Yield: 4\r\nTime: 3' }, ['Yield=4', 'Time=3']],
  [{ info: null }, []],
])('reads the facts of a simple recipe from %j', (recipe, facts) => {
  expect(factsOf(recipe as FoodRecipe).map(({ label, value = '' }) => `${label}=${value}`)).toEqual(facts)
})

it('shows six others of the type that says most of a food', () => {
  const [herb, nut] = [{ name: 'Herb/Spice' }, { name: 'Nuts and seeds' }]
  // The herb type gives way to a more telling one, but is used when it stands alone.
  expect([[herb, nut], [herb], []].map(typeToLookFor)).toEqual(['Nuts and seeds', 'Herb/Spice', undefined])
  const found = ['a', 'b', 'c', 'd', 'e', 'f', 'g', 'h']
  // Comparing the size of a set shows that the six are all different, without relying on which
  // ones were picked or in what order.
  expect(new Set(pickSome(found)).size).toBe(6)
  expect(pickSome(['a', 'b']).sort()).toEqual(['a', 'b'])
})
