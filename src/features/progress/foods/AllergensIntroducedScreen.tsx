/*
 * Shows the tried foods that contain an allergen through FoodsPage, as one group without a title.
 */
import type { FoodsTried } from '@/core/rest'
import { FoodsPage } from './FoodsPage'
import { allergenFoods } from './triedFoods'

/**
 * Kept outside the component, so FoodsPage gets the same function on every render.
 */
const inOneList = (foodsTried: FoodsTried) => [{ items: allergenFoods(foodsTried) }]

/** The tried foods with a common allergen. */
export const AllergensIntroducedScreen = () => (
  <FoodsPage
    title="tastara.progress.myProgressSection.allergensIntroducedLabel"
    emptyText="tastara.progress.allergensIntroducedScreen.emptyStateText"
    stagesOf={inOneList}
    alwaysAsks
  />
)
