/*
 * Checks where `navigate` leads and what `leavePagesOfBaby` takes away, in a small copy of the
 * app's navigators. The copy is built from the real tables of stacks, texts and flows, but its
 * pages are empty. Each test starts a container on the shared `navigationRef`, opens pages through
 * it, and compares the state, written as a path, with the wanted one.
 */
import { NavigationContainer, type NavigationState, type PartialState } from '@react-navigation/native'
import { act, render } from '@testing-library/react-native'
import type { Ref } from 'react'
import { createStackNavigator, createTabNavigator } from '@/platform/navigators'
import { leavePagesOfBaby } from './leavePagesOfBaby'
import { navigate, navigationRef } from './navigate'
import { type RouteId, Routes } from './routes'
import { FLOWS, STACKS, type StackId, TEXTS } from './stacks'

const Page = () => null
const Root = createStackNavigator()
const Tabs = createTabNavigator()
/**
 * One navigator for each route that has a stack inside. The keys must be route names with a list
 * in `STACKS`, as `Inside` looks up both by the name of its route.
 */
const stacks = {
  home: createStackNavigator(),
  library: createStackNavigator(),
  exploreTab: createStackNavigator(),
  profile: createStackNavigator(),
  foodsSelection: createStackNavigator(),
}

function Inside({ route }: { route: { name: string } }) {
  const stack = route.name as keyof typeof stacks
  const Stack = stacks[stack]
  return (
    <Stack.Navigator>
      {STACKS[stack].map((name) => (
        <Stack.Screen key={name} name={name} component={Page} />
      ))}
    </Stack.Navigator>
  )
}

/** As the app is in the first moment after its start: no tab but the open one is there. */
const AllTabs = () => (
  <Tabs.Navigator screenOptions={{ lazy: true }}>
    {STACKS.tabs.map((name) => (
      <Tabs.Screen key={name} name={name} component={name in stacks ? Inside : Page} />
    ))}
  </Tabs.Navigator>
)

async function start() {
  // Two tabs bear the name of their first page.
  jest.spyOn(console, 'warn').mockImplementation()
  // `foodsSelection` is a stack at the root, next to the tabs, and so uses `Inside` too. Texts and
  // flows are plain pages above the tabs.
  render(
    <NavigationContainer ref={navigationRef as Ref<never>} navigationInChildEnabled>
      <Root.Navigator>
        <Root.Screen name={Routes.tabs} component={AllTabs} />
        <Root.Screen name={Routes.foodsSelection} component={Inside} />
        {[...TEXTS, ...FLOWS].map((name) => (
          <Root.Screen key={name} name={name} component={Page} />
        ))}
      </Root.Navigator>
    </NavigationContainer>,
  )
  // Lets the updates that follow the first render settle before a test navigates.
  await act(async () => {})
}

/**
 * A nested navigator that hasn't been mounted may have a partial state or none, so `place` has to
 * accept all three.
 */
type State = NavigationState | PartialState<NavigationState> | undefined

/** The stacks from the root on, and the pages that lie one above the other in the last of them. */
function place(state: State = navigationRef.getRootState()): string {
  // With the tracker open, the front route is `tabs`, then `home`, each of which has a state of
  // its own. The stack in `home` ends the walk and lists its pages: 'tabs / home / home >
  // tracker'. A tab without a stack ends it with its name alone, as in 'tabs / foods'.
  const front = state?.routes[state.index ?? 0]
  if (front?.state) return `${front.name} / ${place(front.state)}`
  return state?.type === 'tab' ? `${front?.name}` : `${state?.routes.map(({ name }) => name).join(' > ')}`
}

/**
 * The casts switch off the check of params, so a row can open any page by its name. `act` makes
 * sure the new state is there when the test reads it.
 */
const open = (page: RouteId, params?: object) => act(async () => navigate(page as StackId, params as never))

// The first value is the wanted place, the rest are opened in turn. In the first row `profileTab`
// must lie below `skillAllergens` although that tab was never mounted. The row that opens the
// tracker twice must end with one tracker, as `navigate` returns to an open page.
it.each<[wanted: string, ...pages: RouteId[]]>([
  ['tabs / profile / profileTab > skillAllergens', 'skillAllergens'],
  ['tabs / home / home > tracker', 'tracker'],
  ['tabs / foods', 'foods'],
  ['tabs / library / library', 'library'],
  // A tab that was left on another page.
  ['tabs / home / home', 'tracker', 'foods', 'home'],
  ['tabs / home / home > tracker', 'tracker', 'selectDate', 'tracker'],
  // Pages with several places open in the stack in front.
  ['tabs / home / home > progress', 'progress'],
  ['tabs / profile / profileTab > progress', 'profileTab', 'progress'],
  ['foodsSelection / addFoods > mealPlanExploreMoreMeals', 'foodsSelection', 'mealPlanExploreMoreMeals'],
  ['tabs > article', 'foods', 'article'],
  ['tabs > logRecipeAddFoods', 'logRecipeAddFoods'],
])('right after the start opens %s', async (wanted, ...pages) => {
  await start()
  for (const page of pages) await open(page)
  expect(place()).toBe(wanted)
})

it('gives a page what it is opened with', async () => {
  await start()
  await open('babyUpdate', { id: 'mia' })
  expect(navigationRef.getCurrentRoute()).toMatchObject({ name: 'babyUpdate', params: { id: 'mia' } })
})

// These pages are to be removed from whichever stack holds them: `progress` lies above the first
// page of the home tab, `foodsSelection` above the tabs at the root. In each case the home page
// must be in front afterwards.
it.each<RouteId>(['progress', 'foodsSelection', 'orvantaCompletedItem'])(
  'leaves %s when another baby comes in front, for whom its buttons would be',
  async (page) => {
    await start()
    await open(page)
    await act(async () => leavePagesOfBaby())
    expect(place()).toBe('tabs / home / home')
  },
)
