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
export const FoodsSelectionNavigator = createStack('foodsSelection')
export const FoodsAndMealsNavigator = createStack('myFoodsAndMeals')
