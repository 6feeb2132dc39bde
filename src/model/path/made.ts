import { allergensOfMeal, type BabyAllergies, type MealToJudge, mealHolds, type ReactionKnowledge } from '../allergens'
import { isAllergenFood, mayBeOffered, type OfferedFood } from './choice'

/** What a skill is to be made of. */
export type Made<Food extends OfferedFood, Meal> = {
  selectedFoods: readonly Food[]
  /** None or one: the food whose series begins. */
  selectedAllergenFoods: readonly Food[]
  /** What that series introduces. */
  allergenOfSerie?: string
  meals: readonly Meal[]
}

type MadeMeal = MealToJudge & { title: string; isFromSerie?: boolean | null }

export const holdsAllergen = <Food extends OfferedFood>({
  selectedFoods,
  selectedAllergenFoods,
  meals,
}: Made<Food, MadeMeal>): boolean =>
  selectedAllergenFoods.length > 0 ||
  selectedFoods.some(isAllergenFood) ||
  meals.some((meal) => allergensOfMeal(meal)?.length !== 0)

/**
 * What is left of it after a reaction: an allergen goes with its series, and with every food and meal that holds it. Foods
 * without a meal, and meals without a food, are no skill.
 */
export function leftOfMade<Food extends OfferedFood, Meal extends MadeMeal>(
  { selectedFoods, selectedAllergenFoods, allergenOfSerie, meals }: Made<Food, Meal>,
  { allergic, suspected, avoided }: ReactionKnowledge & { avoided: BabyAllergies },
) {
  const known = {
    allergies: allergic,
    suspects: suspected,
    allergenOfSerie: (id: string) => (id ? allergenOfSerie : undefined),
  }
  const isFine = (food: Food) => mayBeOffered(food, known)
  const foods = selectedFoods.filter(isFine)
  const series = selectedAllergenFoods.filter(isFine)
  const hasLostSerie = series.length < selectedAllergenFoods.length
  const isLeft = (meal: Meal) => !mealHolds(meal, avoided) && !(hasLostSerie && meal.isFromSerie)

  const foodsLeftOut: { title: string }[] = [...selectedAllergenFoods, ...selectedFoods].filter((food) => !isFine(food))
  return {
    foods,
    series,
    meals: foods.length + series.length > 0 ? meals.filter(isLeft) : [],
    /** By what a parent knows it: the foods that they have chosen, else the meals that were made of them. */
    leftOut: foodsLeftOut.length > 0 ? foodsLeftOut : meals.filter((meal) => !isLeft(meal)),
  }
}
