import { FoodSelectionHeader } from '@/features/guided-path/add-foods/FoodSelectionHeader'
import { HomeHeader } from '@/features/home/header/HomeHeader'
import { createStack } from './createStack'

export const AuthStack = createStack('auth')
export const HomeNavigator = createStack('home')
export const LibraryNavigator = createStack('library')
export const ExploreNavigator = createStack('exploreTab')
export const ProfileNavigator = createStack('profile')
/** One food and what its page leads to. */
export const FoodNavigator = createStack('food')
/** One recipe and what its page leads to. */
export const RecipesNavigator = createStack('recipes')
/** From choosing a skill's foods to its meals on the calendar. */
export const FoodsSelectionNavigator = createStack('foodsSelection', {
  headerShown: true,
  header: FoodSelectionHeader,
})
export const FoodsAndMealsNavigator = createStack('myFoodsAndMeals', {
  headerShown: true,
  header: () => <HomeHeader hideContent />,
})
