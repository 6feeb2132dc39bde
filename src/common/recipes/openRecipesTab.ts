/*
 * Opens the recipes screen on the tab that the caller names.
 */
import { navigate, type ParamsOf, Routes } from '@/core/navigation'

type TabOfRecipes = NonNullable<ParamsOf<'recipesTabs'>>['initialTab']

export const openRecipesTab = (initialTab: TabOfRecipes): void => navigate(Routes.recipesTabs, { initialTab })
