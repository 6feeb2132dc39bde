/*
 * Answers how far a baby has come: the foods and meals tried so far, grouped by the stages of the
 * path, and the milestones. Each call derives its answer from the baby's record and changes
 * nothing. The ids from the derived modules are grouped first and only then turned into catalogue
 * entries, worded in the language of the view. Foods and meals take the same route through the
 * code, so a change to the shape of one answer usually has a twin in the other.
 */
import { catalogue, type Food, foodById, type Recipe, recipeById } from '../catalogue'
import { worded } from '../content-index/documents'
import type { Context } from '../context'
import { babyAllergies } from '../derived/allergens'
import { pathStages } from '../derived/path'
import { groupByStages, stageOfFood, stageOfRecipe } from '../derived/stages'
import { milestones, triedFoods, triedRecipes } from '../derived/tried'
import { pictureUrl, type View } from '../view'
import { foodPicture, recipePicture, typeNames } from './records'
import type { Routes } from './routes'

const OTHER_FOODS = { en: 'Other foods', es: 'Otros alimentos' }
const OTHER_MEALS = { en: 'Other meals', es: 'Otras comidas' }

/**
 * Gives the id of the first series that passes the test, or null, so the field is present in the
 * answer even when no series matches.
 */
const serieWith = (holds: (serie: { foodId: string; recipes: string[] }) => boolean) =>
  catalogue.series.find(holds)?.id ?? null

/**
 * The types go out twice: foodType in the reader's language, categories in English whatever the
 * language, so the latter can be compared as fixed names.
 */
const triedFood = (food: Food, view: View) => ({
  sys: { id: food.id },
  title: food.title[view.language],
  attributes: { allergenFree: food.allergenFree ?? [] },
  featureImage: { image: { url: pictureUrl(foodPicture(food), view) } },
  foodType: typeNames(food, view.language),
  categories: typeNames(food, 'en').map((name) => ({ name })),
  series: serieWith(({ foodId }) => foodId === food.id),
})

const triedMeal = (recipe: Recipe, view: View) => ({
  sys: { id: recipe.id },
  title: recipe.title[view.language],
  subtitle: worded(recipe.meal, view),
  series: serieWith(({ recipes }) => recipes.includes(recipe.id)),
  featureImage: { image: { url: pictureUrl(recipePicture(recipe), view) } },
})

export const progress = ({ forBaby }: Routes, context: Context) => {
  forBaby.get('/v3/progress/:babyId', ({ baby, view }) => {
    const triedFoodIds = triedFoods(baby)
    const triedRecipeIds = triedRecipes(baby)
    // The counts are the lengths of the id lists sent along with them. In each stage, whatever
    // pathStages reports besides the skill is spread in last and would win over a field of the
    // same name.
    return {
      foodsTried: triedFoodIds.length,
      mealsCooked: triedRecipeIds.length,
      stages: pathStages(baby).map(({ skill, ...counts }) => ({
        id: skill.id,
        title: skill.title[view.language],
        shortDescription: skill.shortDescription[view.language],
        isOnlyAllergen: skill.isOnlyAllergen,
        ...counts,
      })),
      triedFoodIds,
      triedRecipeIds,
    }
  })

  forBaby.get('/v3/foods-tried/:babyId', ({ baby, view }) => {
    const foodsTriedIds = triedFoods(baby)
    const { groups, others } = groupByStages(foodsTriedIds, stageOfFood)
    // An id the catalogue does not know yields nothing here but still counts in foodsTriedCount,
    // so the count can exceed the number of foods shown.
    const foodsOf = (ids: string[]) => ids.flatMap((id) => foodById.get(id) ?? []).map((food) => triedFood(food, view))
    // Ids that belong to no stage follow in a last group, which is left out when there are none.
    return {
      foodsByStages: [
        ...groups.map(({ skill, ids }) => ({ title: skill.title[view.language], foods: foodsOf(ids) })),
        ...(others.length > 0 ? [{ title: OTHER_FOODS[view.language], foods: foodsOf(others) }] : []),
      ],
      foods: { foodsTriedCount: foodsTriedIds.length, foodsTriedIds },
      babyAllergies: babyAllergies(baby),
    }
  })

  forBaby.get('/v3/meals-tried/:babyId', ({ baby, view }) => {
    const recipesTriedIds = triedRecipes(baby)
    const { groups, others } = groupByStages(recipesTriedIds, stageOfRecipe)
    // Works as foodsOf does above: unknown ids are skipped in the groups but stay in
    // recipesTriedIds and its count.
    const recipesOf = (ids: string[]) =>
      ids.flatMap((id) => recipeById.get(id) ?? []).map((recipe) => triedMeal(recipe, view))
    return {
      mealsByStages: [
        ...groups.map(({ skill, ids }) => ({ title: skill.title[view.language], recipes: recipesOf(ids) })),
        ...(others.length > 0 ? [{ title: OTHER_MEALS[view.language], recipes: recipesOf(others) }] : []),
      ],
      meals: { recipesTriedCount: recipesTriedIds.length, recipesTriedIds },
      babyAllergies: babyAllergies(baby),
    }
  })

  // The record that laggingBaby holds for this id goes first; the current one is used only when
  // there is none.
  forBaby.get('/v2/babies/:babyId/milestones', ({ baby }) => milestones(context.laggingBaby(baby.id) ?? baby))
}
