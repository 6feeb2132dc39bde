import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { useState } from 'react'
import { screens as account } from '@/account/screens'
import { isLoggedInSelector } from '@/account/session'
import { useAppSelector } from '@/core/store'
import { PlainScreen } from './PlainScreen'
import { Routes } from './routes'
import { TabNavigator } from './TabNavigator'

const Stack = createNativeStackNavigator()

const PAGES = [Routes.food, Routes.article, Routes.guideDetails, Routes.guideTopicComponent] as const
const MODALS = [
  'TermsModal',
  'FiltersModal',
  'RecipesFilterModal',
  'RecipesAddNewListModal',
  Routes.recipesAddToListModal,
  'SortModalAllergens',
  Routes.reactionsModal,
  Routes.whatsNew,
  'LanguageModal',
  'RecipesFilterModalV3',
] as const
const FLOWS = [
  Routes.orvantaCompletedItem,
  Routes.orvantaIntroducedCompleted,
  Routes.V3OrvantaIntroducedCompleted,
  Routes.recipes,
  Routes.selectDate,
  Routes.selectFoods,
  Routes.trackerPreview,
  Routes.trackerSelectDateV3,
  Routes.trackerSelectFoodsV3,
  Routes.trackerConfirmFoodsV3,
  Routes.trackerSelectDateMealV3,
  Routes.trackerSelectMealsV3,
  Routes.trackerConfirmMealV3,
  Routes.trackerSelectDateNoteV3,
  Routes.trackerAddNoteV3,
  Routes.readinessQuizSummary,
  Routes.recipeAllergenReaction,
  Routes.foodsSelection,
  Routes.myFoodsAndMeals,
  Routes.migrationLoading,
] as const

export const AppStack = () => {
  const isLoggedIn = useAppSelector(isLoggedInSelector)
  const [initial] = useState(isLoggedIn ? Routes.tabs : Routes.auth)
  return (
    <Stack.Navigator initialRouteName={initial} screenOptions={{ headerShown: false, gestureEnabled: true }}>
      <Stack.Screen name={Routes.auth} component={account.auth} />
      <Stack.Screen name={Routes.tabs} component={TabNavigator} />
      <Stack.Screen name={Routes.Error} component={PlainScreen} />
      <Stack.Screen name="ErrorAuth" component={PlainScreen} />
      {PAGES.map((name) => (
        <Stack.Screen key={name} name={name} component={PlainScreen} />
      ))}
      <Stack.Group screenOptions={{ presentation: 'modal' }}>
        {MODALS.map((name) => (
          <Stack.Screen key={name} name={name} component={PlainScreen} />
        ))}
      </Stack.Group>
      <Stack.Group screenOptions={{ presentation: 'card' }}>
        {FLOWS.map((name) => (
          <Stack.Screen key={name} name={name} component={PlainScreen} />
        ))}
      </Stack.Group>
    </Stack.Navigator>
  )
}
