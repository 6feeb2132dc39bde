import { handleDeeplinkClick } from '@/common/followLink'
import { navigate } from '@/core/navigation'
import { isOwnFood, openedFood, ownFood } from '@/model/foods'
import { openLink } from '@/platform'
import { plainText } from './html/withoutMarkers'

jest.mock('@/core/navigation', () => ({ ...jest.requireActual('@/core/navigation'), navigate: jest.fn() }))
jest.mock('@/platform', () => ({ ...jest.requireActual('@/platform'), openLink: jest.fn() }))

it('knows what a parent typed in by its id alone', () => {
  const food = openedFood({ id: ownFood("Grandma's soup").id })
  expect([food.title, isOwnFood(food), isOwnFood(openedFood({ id: 'food-fig' }))]).toEqual([
    "Grandma's soup",
    true,
    false,
  ])
})

it('shows in one line what an HTML text says', () => {
  const html = '<p>Don&#39;t serve <b>whole</b>[contentful_note]n1[/contentful_note].</p><p>Cut &lt; 1 cm</p><p cla'
  expect(plainText(html)).toBe("Don't serve whole. Cut < 1 cm")
})

it('opens what a text links to, and nothing else', () => {
  const links = ['articles/a', 'meals/m', 'recipes/r', 'skill/s', 'foods/f/more', 'foods', 'constructor/x']
  for (const link of links) handleDeeplinkClick(`morsella://${link}`)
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
