/*
 * Tells typed-in foods and allergens apart, and reshapes tried foods for the allergen checks, the
 * lists and the details page. hasAllergen and toJudge both build on isOwnFoods.
 */
import { navigate, Routes } from '@/core/navigation'
import type { FoodsTried, TriedFood } from '@/core/rest'
import { type FoodToJudge, isFoodAllergen } from '@/model/allergens'
import { OTHER_FOOD_ID_CONTENTFUL } from '@/model/foods'
import type { Stage } from '../page/StageSections'

/** Stands for every food that the parent typed in: nobody knows what is in them. */
export const isOwnFoods = ({ sys }: TriedFood): boolean => sys.id === OTHER_FOOD_ID_CONTENTFUL

export const hasAllergen = (food: TriedFood): boolean => !isOwnFoods(food) && isFoodAllergen(food)

/**
 * Lifts the id out of sys to the top level and adds isCustom; the other fields stay as they are.
 */
export const toJudge = (food: TriedFood): FoodToJudge & { id: string } => ({
  ...food,
  id: food.sys.id,
  isCustom: isOwnFoods(food),
})

/**
 * Keeps the order of the stages, and a stage without foods stays in as an empty group.
 */
export const stagesOfFoods = ({ foodsByStages }: FoodsTried): Stage<TriedFood>[] =>
  foodsByStages.map(({ title, foods }) => ({ title, items: foods }))

/** The foods behind "Allergens Introduced". */
export const allergenFoods = ({ foodsByStages }: FoodsTried): TriedFood[] =>
  foodsByStages.flatMap(({ foods }) => foods.filter(hasAllergen))

/**
 * For foods other than the parent's own, as isCustom is fixed to false. One picture fills both
 * sizes, and both are undefined without one.
 */
export function openFood({ sys, title, featureImage, categories, attributes }: TriedFood) {
  const url = featureImage?.image?.url
  navigate(Routes.food, {
    screen: Routes.foodDetails,
    params: {
      id: sys.id,
      title,
      image: { sizes: { lg: url, xl: url } },
      categories,
      attributes,
      isCustom: false,
    },
  })
}
