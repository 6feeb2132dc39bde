/*
 * Builds the root stack, with the tabs, the sign-in flow, nested flows and dialogs as its routes.
 * Routes are gathered in groups that share their options, and most come from lists of names turned
 * into screens by one helper. The session picks the first route and nothing else: the same routes
 * are registered for signed-in and signed-out users. Each screen is wrapped by the navigator's
 * layout in its own boundary.
 */
import { useState } from 'react'
import { Platform } from 'react-native'
import {
  DEFAULT_STACK_NAVIGATOR_OPTIONS,
  FLOWS,
  lazyScreen,
  openAnew,
  Routes,
  SCREEN_ANIMATION,
  TEXTS,
} from '@/core/navigation'
import { useOrvantaVersion } from '@/core/rest'
import { isLoggedInSelector } from '@/core/session'
import { useAppSelector } from '@/core/store'
import { settings } from '@/platform'
import { createStackNavigator } from '@/platform/navigators'
import { registered } from './createStack'
import { MODAL, PAGE } from './looks'
import { inBoundary } from './ScreenBoundary'
import type { ScreenRoute } from './screens'
import { AuthStack, FoodNavigator, FoodsAndMealsNavigator, FoodsSelectionNavigator, RecipesNavigator } from './stacks'
import { TabNavigator } from './tabs/TabNavigator'

const Stack = createStackNavigator()
/**
 * The import stands in a function, so the gallery isn't loaded along with this module. Its route
 * exists only where `settings.GALLERY` is set.
 */
const GalleryScreen = lazyScreen(() => import('../gallery').then((module) => module.GalleryScreen))

/**
 * `PAGE` comes second and wins where both set the same option.
 */
const LOOK = { ...SCREEN_ANIMATION, ...PAGE }

/**
 * These share the plain modal options. The two dialogs for recipe lists are left out because they
 * bring options of their own.
 */
const MODALS: ScreenRoute[] = [
  'TermsModal',
  'FiltersModal',
  'RecipesFilterModal',
  'SortModalAllergens',
  Routes.reactionsModal,
  Routes.whatsNew,
  'LanguageModal',
  'RecipesFilterModalV3',
]

/**
 * Called as a function and not used as a component: a navigator accepts only screens, groups and
 * fragments as its children, so a wrapping component would be refused.
 */
const registeredAll = (routes: readonly ScreenRoute[]) =>
  routes.map((route) => <Stack.Screen key={route} {...registered(route)} />)

/** The list dialogs let the page below show through on Android, where a modal covers everything. */
const OVER_THE_PAGE =
  Platform.OS === 'android' ? ({ presentation: 'transparentModal', fullScreenGestureEnabled: true } as const) : MODAL

/** A way back to a food's form doesn't end in that of another food. */
const idInside = ({ params }: { params?: { params?: { id?: string } } }) => params?.params?.id

export const AppStack = () => {
  // After the first render this value no longer affects which route comes first, since the state
  // below keeps what it was given.
  const isLoggedIn = useAppSelector(isLoggedInSelector)
  // Later sign-ins and sign-outs move by navigation, not by another first route.
  const [initialRoute] = useState(isLoggedIn ? Routes.tabs : Routes.auth)
  // Decides how the food flow opens: as a page for 'v3', as a modal for anything else.
  const isCurrent = useOrvantaVersion() === 'v3'
  // Options of a group override those of the navigator, and options of a screen override both,
  // which is how the two list dialogs get `OVER_THE_PAGE` inside the modal group. For the food and
  // recipe flows the id is read from the nested params: `{ screen, params: { id: '7' } }` gives
  // '7', and a route opened without params gives undefined.
  return (
    <Stack.Navigator
      initialRouteName={initialRoute}
      screenOptions={LOOK}
      screenLayout={inBoundary}
      UNSTABLE_router={openAnew}
    >
      <Stack.Group screenOptions={DEFAULT_STACK_NAVIGATOR_OPTIONS}>
        <Stack.Screen name={Routes.auth} component={AuthStack} />
        <Stack.Screen name={Routes.tabs} component={TabNavigator} />
        {registeredAll([Routes.Error, 'ErrorAuth'])}
      </Stack.Group>
      <Stack.Group screenOptions={{ ...DEFAULT_STACK_NAVIGATOR_OPTIONS, ...(isCurrent ? PAGE : MODAL) }}>
        <Stack.Screen name={Routes.food} component={FoodNavigator} getId={idInside} />
      </Stack.Group>
      <Stack.Group screenOptions={{ headerShown: Platform.OS === 'android', title: '' }}>
        {registeredAll(TEXTS)}
      </Stack.Group>
      <Stack.Group screenOptions={{ ...DEFAULT_STACK_NAVIGATOR_OPTIONS, ...MODAL }}>
        {registeredAll(MODALS)}
        <Stack.Screen {...registered(Routes.recipesAddToListModal)} options={OVER_THE_PAGE} />
        <Stack.Screen {...registered('RecipesAddNewListModal')} options={OVER_THE_PAGE} />
      </Stack.Group>
      <Stack.Group screenOptions={{ headerShown: false, presentation: 'card' }}>
        <Stack.Screen name={Routes.recipes} component={RecipesNavigator} getId={idInside} />
        <Stack.Screen name={Routes.foodsSelection} component={FoodsSelectionNavigator} />
        <Stack.Screen name={Routes.myFoodsAndMeals} component={FoodsAndMealsNavigator} />
        {registeredAll(FLOWS)}
        {settings.GALLERY ? <Stack.Screen name="gallery" component={GalleryScreen} /> : null}
      </Stack.Group>
    </Stack.Navigator>
  )
}
