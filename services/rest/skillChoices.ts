/*
 * Offers what a parent can pick for a skill: first foods and series, then meals for the foods
 * picked. Both calls are reads that combine the catalogue with the baby's allergies, and keep no
 * choice themselves: the second gets the chosen ids back in its query. Series to begin and
 * allergens to keep up come before meals found by food. The records module shapes the entries.
 */
import {
  catalogue,
  type Food,
  foodById,
  type PathSkill,
  type Recipe,
  recipeById,
  serieById,
  skillById,
} from '../catalogue'
import { allergenOfSerie, allergensOfFood } from '../catalogue/allergens'
import { suits } from '../derived/age'
import { allergicTo, allergyGroups, mayPropose } from '../derived/allergens'
import { pickOfTheDay } from '../derived/daily'
import { eatenBy } from '../derived/eaten'
import { skillState } from '../derived/skills'
import type { Baby } from '../state/types'
import type { View } from '../view'
import { foodOption, mealRecord, serieRecord } from './records'
import { lookUp, type Routes } from './routes'

/**
 * Limits only the meals found by food; fixed meals come on top, so three of those allow up to 13
 * in all.
 */
const MOST_MEALS = 10

const foodsOf = (ids: string[]): Food[] => ids.flatMap((id) => foodById.get(id) ?? [])

const foodsAndSeries = (baby: Baby, skill: PathSkill, view: View) => {
  const isAllergic = allergicTo(baby)
  // Takes out what the baby is allergic to before the foods are looked up. The two totals further
  // down count the skill's ids before this step, so they can be higher than the foods shown.
  const offered = (ids: string[]) =>
    foodsOf(ids.filter((id) => !isAllergic.food(id))).map((food) => foodOption(food, view))
  const stored = baby.skills.find(({ skillId }) => skillId === skill.id)
  // The first series not yet completed. A skill the baby has no record of has none, and seriesId
  // is then null.
  const running = stored && skillState(stored, eatenBy(baby))?.series.find(({ status }) => status !== 'completed')
  // Translated below for the answer: series becomes "serie", while ingredients and mixed have no
  // counterpart and become null.
  const { completionType } = skill
  return {
    skillId: skill.id,
    recommendedFoods: offered(skill.recommendedFoods),
    similarFoodOptions: offered(skill.similarFoods),
    series: skill.series.flatMap((id) => {
      const serie = serieById.get(id)
      if (!serie) return []
      const recipes = serie.recipes.flatMap((recipe) => recipeById.get(recipe) ?? [])
      const recipesCollection = { items: recipes.map((recipe) => mealRecord(recipe, view)) }
      return [{ sys: { id }, ...serieRecord(serie, view), recipesCollection }]
    }),
    seriesId: running?.id ?? null,
    babyAllergens: allergyGroups(baby),
    totalRecommendedBeforeFiltering: skill.recommendedFoods.length,
    totalSimilarBeforeFiltering: skill.similarFoods.length,
    skillMetadata: {
      title: skill.title[view.language],
      shortDescription: skill.shortDescription[view.language],
      completionQuantity: skill.completionQuantity,
      completionType: { foods: 'foods', recipes: 'recipes', series: 'serie', ingredients: null, mixed: null }[
        completionType
      ],
      isOnlyAllergen: skill.isOnlyAllergen,
      foodScreenTitle: skill.texts.foodScreenTitle?.[view.language] ?? '',
      foodScreenDescription: skill.texts.foodScreenDescription?.[view.language] ?? '',
    },
  }
}

/**
 * Splits a comma-separated query value and drops empty pieces: "a,,b" gives a and b, and a missing
 * value gives an empty list.
 */
const listOf = (text: string | undefined) => text?.split(',').filter(Boolean) ?? []

/** Meals for the foods that were chosen, after those of the series to begin and of the allergens to keep up. */
const mealsForFoods = (baby: Baby, skill: PathSkill, query: Record<string, string | undefined>, view: View) => {
  const foodIds = [...listOf(query.foodIds), ...listOf(query.noSkillFoodIds)]
  // Unknown series are refused with 404, here and in the rotation. Unknown food ids are not: they
  // match no recipe and end up among the foods without meals.
  const serie = query.seriesId ? lookUp(serieById, 'series', query.seriesId) : undefined
  const rotation = listOf(query.seriesIdAllergensRotation).map((id) => lookUp(serieById, 'series', id))
  // Told the allergens of the series to begin and of the chosen foods, but not those of the
  // rotation. The same test then filters all three sources of meals.
  const isProposed = mayPropose(baby, [
    ...(serie ? [allergenOfSerie(serie.id)] : []),
    ...foodIds.flatMap(allergensOfFood),
  ])
  const chosenIn = (recipe: Recipe) => foodIds.filter((id) => recipe.foods.includes(id)).length

  // All permitted recipes of the series to begin, but for each rotation series only the day's
  // pick. Filtering comes before the pick, so a recipe that may not be proposed cannot use up the
  // day's choice. Unlike the meals found below, these are not checked with suits.
  const fixed = [
    ...(serie?.recipes ?? []).filter(isProposed),
    ...rotation.flatMap(({ recipes }) => pickOfTheDay(recipes.filter(isProposed), view.now)),
  ].flatMap((id) => recipeById.get(id) ?? [])
  const ofSkill = new Set(skill.recipes)
  // Sorted by how many chosen foods a recipe uses, then by whether it belongs to the skill. With
  // pear and oats chosen, a recipe with both comes before a skill recipe with pear alone.
  // Remaining ties keep the catalogue's order, as the sort is stable.
  const found = catalogue.recipes
    .filter(
      (recipe) =>
        chosenIn(recipe) > 0 && suits(recipe, baby, view.now) && isProposed(recipe.id) && !fixed.includes(recipe),
    )
    .toSorted((a, b) => chosenIn(b) - chosenIn(a) || Number(ofSkill.has(b.id)) - Number(ofSkill.has(a.id)))
  // The set is needed because a recipe can come from both the series and the rotation; fixed meals
  // stay in front.
  const meals = [...new Set([...fixed, ...found.slice(0, MOST_MEALS)])]

  // Judged by the meals actually sent, so a food whose recipes all fell past the limit is reported
  // as without meals.
  const withMeals = foodIds.filter((id) => meals.some(({ foods }) => foods.includes(id)))
  return {
    babyId: baby.id,
    skillId: skill.id,
    recipes: meals.map((recipe) => ({
      ...mealRecord(recipe, view),
      isFromSerie: Boolean(serie?.recipes.includes(recipe.id)),
    })),
    totalFound: meals.length,
    searchedFoodIds: foodIds,
    recipesInSkill: meals.filter(({ id }) => ofSkill.has(id)).length,
    totalRecipesInSkill: skill.recipes.length,
    foodsWithMeals: withMeals,
    foodsWithoutMeals: foodIds.filter((id) => !withMeals.includes(id)),
    series: (serie ? [serie] : []).map((one) => ({
      id: one.id,
      ...serieRecord(one, view),
      recipes: one.recipes.flatMap((id) => {
        // A recipe that is not in the catalogue is left out of the series here, though its id
        // still stands in the series.
        const recipe = recipeById.get(id)
        return recipe ? [{ sys: { id }, title: recipe.title[view.language] }] : []
      }),
    })),
    mealScreenTitle: skill.texts.mealScreenTitle?.[view.language] ?? '',
    mealScreenDescription: skill.texts.mealScreenDescription?.[view.language] ?? '',
  }
}

/** What a parent can choose for a skill. */
export const skillChoices = ({ forBaby }: Routes) => {
  // An unknown skill is refused with 404 before any choices are worked out.
  forBaby.get('/v3/orvanta/:babyId/foods-and-series/:skillId', ({ baby, params, view }) =>
    foodsAndSeries(baby, lookUp(skillById, 'skill', params.skillId), view),
  )

  forBaby.get('/v3/orvanta/:babyId/meals/:skillId', ({ baby, params, query, view }) =>
    mealsForFoods(baby, lookUp(skillById, 'skill', params.skillId), query, view),
  )
}
