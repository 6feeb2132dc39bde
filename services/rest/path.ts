/*
 * Answers where a baby stands on the path of skills and what a skill can be built from, and takes
 * the writes that build, trim and finish skills or change the standing of an allergen. Readings
 * are worked out per request from the stored skills, the allergen statuses and what was eaten,
 * then shaped by the helpers of records. Writes check their ids first and then change the baby in
 * place or through the functions under changes. Whoever needs a skill's standing after a write
 * must derive it again, as stateOf and the handler for cooked meals do.
 */
import { z } from 'zod'
import {
  catalogue,
  embeddedById,
  type Food,
  foodById,
  type PathSkill,
  type Recipe,
  recipeById,
  serieById,
  skillById,
} from '../catalogue'
import { allergenOf, reportAllergen } from '../changes/allergens'
import { logFood, logWholeMeal } from '../changes/logs'
import { settle } from '../changes/settle'
import { buildSkill, removeItem } from '../changes/skills'
import { suits } from '../derived/age'
import {
  allergenId,
  allergies,
  allergyGroups,
  foodContains,
  isAllergen,
  recipeContains,
  shownAllergens,
} from '../derived/allergens'
import { pickOfTheDay } from '../derived/daily'
import { eatenBy } from '../derived/eaten'
import { openItems, pathState, type SkillState, skillState } from '../derived/skills'
import { dayOf, secondsOf } from '../state/days'
import { type Baby, Moment } from '../state/types'
import { pictureUrl, type View } from '../view'
import { foodOption, introVideos, leftoverRecord, mealRecord, serieRecord, skillHead, skillRecord } from './records'
import { anyBody, HttpError, lookUp, notFound, type Routes } from './routes'

/**
 * Limits only the meals found by food. Those fixed by a series or the rotation come on top.
 */
const MOST_MEALS = 10

/**
 * Gives null when the id picked for the day leads to no entry of the type Quote.
 */
const quoteOfTheDay = (view: View) => {
  const [id = ''] = pickOfTheDay(catalogue.quoteIds, view.now)
  const quote = embeddedById.get(id)
  if (quote?.type !== 'Quote') return null
  return {
    sys: { id },
    text: quote.text[view.language],
    authorName: quote.authorName,
    authorTitle: quote.authorTitle[view.language],
    authorAvatar: { url: pictureUrl(quote.avatar, view) },
  }
}

const currentSkills = (baby: Baby, view: View) => {
  const { active, completeSkills, previousSkill, nextSkill, hasMoreSkills, leftovers } = pathState(baby)
  // The rest of the answer is built around the next skill, so a catalogue that yields none ends
  // the request here.
  if (!nextSkill) throw new HttpError(404, 'The catalogue holds no path.')
  // The next skill has no progress of its own to report, so its head is filled with these fixed
  // values.
  const standing = { completedCount: 0, progress: 0, status: 'not_started' as const }
  // The first allergen introduction is judged by whether any status is stored at all. An allergen
  // set back to 'not-started' still has its entry, so it no longer counts as the first.
  return {
    currentOrvantaItemIndex: catalogue.skills.indexOf(nextSkill),
    hasNextOrvantaItem: hasMoreSkills,
    isFirstAllergenIntroduction: Object.keys(baby.allergenStatus).length === 0,
    activeSkills: active.map((state) => skillRecord(state, view)),
    hasMultipleSkills: active.length > 1,
    totalActiveSkills: active.length,
    totalPendingItems: active.flatMap(openItems).length,
    completeSkills,
    nextSkill: {
      ...skillHead(nextSkill, standing, view),
      introSkillCardCta: nextSkill.texts.introSkillCtaCard?.[view.language],
      introSkillBottomSheetVideosCollection: introVideos(nextSkill, view),
      hasMoreSkills,
    },
    previousSkill: previousSkill && skillRecord(previousSkill, view),
    uncompletedRecipesFromCompletedSkills: leftovers.flatMap((leftover) => leftoverRecord(leftover, view)),
    babyAllergens: shownAllergens(baby),
    quote: quoteOfTheDay(view),
  }
}

const foodsAndSeries = (baby: Baby, skill: PathSkill, view: View) => {
  const avoided = allergies(baby)
  const isSafe = (food: Food) => !avoided.some((id) => foodContains(food, id))
  // Keeps the order of the ids and drops those the catalogue does not hold as well as foods with
  // an allergen the baby reacts to.
  const offered = (ids: string[]) =>
    ids
      .flatMap((id) => foodById.get(id) ?? [])
      .filter(isSafe)
      .map((food) => foodOption(food, view))
  const stored = baby.skills.find(({ skillId }) => skillId === skill.id)
  // Finds the first series of the built skill that is not completed. It is undefined if the skill
  // was not built, has no series or has completed them all, and seriesId is then null.
  const running = stored && skillState(stored, eatenBy(baby))?.series.find(({ status }) => status !== 'completed')
  // Serves as the key into the small table below, which renames 'series' to 'serie' and gives null
  // for ingredients and mixed.
  const { completionType } = skill
  // The two totals count ids before any are dropped. Twelve recommended ids with two avoided foods
  // give ten foods and a total of twelve.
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
 * Empty pieces are dropped, so 'a,,b' gives a and b, and a missing or empty value gives an empty
 * list.
 */
const listOf = (text: string | undefined) => text?.split(',').filter(Boolean) ?? []

/** Meals for the foods that were chosen, after those of the series to begin and of the allergens to keep up. */
const mealsForFoods = (baby: Baby, skill: PathSkill, query: Record<string, string | undefined>, view: View) => {
  const foodIds = [...listOf(query.foodIds), ...listOf(query.noSkillFoodIds)]
  const serie = query.seriesId ? lookUp(serieById, 'series', query.seriesId) : undefined
  // An unknown series id fails the request, whereas a recipe id unknown to the catalogue is just
  // passed over further down.
  const rotation = listOf(query.seriesIdAllergensRotation).map((id) => lookUp(serieById, 'series', id))
  const avoided = allergies(baby)
  const isSafe = (recipe: Recipe) => !avoided.some((id) => recipeContains(recipe, id))
  // Counts how many of the chosen foods a recipe uses. The count decides both whether a recipe is
  // found and how high it ranks.
  const chosenIn = (recipe: Recipe) => foodIds.filter((id) => recipe.foods.includes(id)).length

  // Takes every recipe of the series to begin, but only the pick of the day from each series in
  // the rotation.
  const fixed = [
    ...(serie?.recipes ?? []),
    ...rotation.flatMap(({ recipes }) => pickOfTheDay(recipes, view.now)),
  ].flatMap((id) => recipeById.get(id) ?? [])
  const ofSkill = new Set(skill.recipes)
  // Recipes with more of the chosen foods come first, and on a tie those of the skill. For avocado
  // and egg, a recipe with both beats one with avocado alone. Sorting is stable, so further ties
  // keep the order of the catalogue.
  const found = catalogue.recipes
    .filter(
      (recipe) => chosenIn(recipe) > 0 && suits(recipe, baby, view.now) && isSafe(recipe) && !fixed.includes(recipe),
    )
    .toSorted((a, b) => chosenIn(b) - chosenIn(a) || Number(ofSkill.has(b.id)) - Number(ofSkill.has(a.id)))
  // The set drops a recipe that the series and the rotation both brought in, comparing the objects
  // themselves. Three fixed meals and fourteen found ones make thirteen.
  const meals = [...new Set([...fixed, ...found.slice(0, MOST_MEALS)])]

  // Judged by the final list, so a food whose only recipes fell beyond the limit is reported as
  // one without meals.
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
        const recipe = recipeById.get(id)
        return recipe ? [{ sys: { id }, title: recipe.title[view.language] }] : []
      }),
    })),
    mealScreenTitle: skill.texts.mealScreenTitle?.[view.language] ?? '',
    mealScreenDescription: skill.texts.mealScreenDescription?.[view.language] ?? '',
  }
}

const Chosen = z.object({ id: z.string(), isFromSkill: z.boolean().default(false) })
const SkillBody = z.object({
  skillId: z.string(),
  recipes: z.array(Chosen).default([]),
  foods: z.array(Chosen).default([]),
  seriesId: z.string().optional(),
})
const RemovalBody = z.object({
  action: z.literal('remove'),
  type: z.enum(['food', 'recipe', 'serie']),
  items: z.array(z.object({ id: z.string() })).min(1),
})
const CompletionBody = z.object({
  itemId: z.string(),
  itemType: z.enum(['food', 'recipe', 'serie']),
  logItem: z.boolean().default(true),
})
/**
 * The name is normalised while the body is parsed, so handlers compare and store the id. Whether
 * such an allergen exists is checked later, by each handler.
 */
const AllergenBody = z.object({ allergen: z.string().transform(allergenId) })

const success = { success: true, message: 'Done.' }

/**
 * Finds finished skills as well as active ones, since completedAt is not looked at.
 */
const builtSkill = (baby: Baby, skillId: string) => {
  const skill = baby.skills.find((stored) => stored.skillId === skillId)
  if (!skill) throw notFound('skill', skillId)
  return skill
}

/**
 * Fails in two cases: the baby has no such skill, or no state can be derived from the stored one.
 * The state reflects what was eaten up to the call, so call it after a write and not before.
 */
const stateOf = (baby: Baby, skillId: string): SkillState => {
  const state = skillState(builtSkill(baby, skillId), eatenBy(baby))
  if (!state) throw notFound('skill', skillId)
  return state
}

export const path = ({ forBaby }: Routes) => {
  forBaby.get('/v3/orvanta/:babyId/current', ({ baby, view }) => currentSkills(baby, view))

  forBaby.get('/v3/orvanta/:babyId/skills/:skillId', ({ baby, params, view }) =>
    skillRecord(stateOf(baby, params.skillId), view),
  )

  forBaby.get('/v3/orvanta/:babyId/foods-and-series/:skillId', ({ baby, params, view }) =>
    foodsAndSeries(baby, lookUp(skillById, 'skill', params.skillId), view),
  )

  forBaby.get('/v3/orvanta/:babyId/meals/:skillId', ({ baby, params, query, view }) =>
    mealsForFoods(baby, lookUp(skillById, 'skill', params.skillId), query, view),
  )

  // A skill that was just built is never finished by that alone.
  forBaby.write(
    'POST',
    '/v3/orvanta/:babyId/skills',
    SkillBody,
    ({ baby, body, now, timeZone, newId }) => {
      // Every id is checked before buildSkill runs, so an unknown one leaves the baby's skills as
      // they were.
      lookUp(skillById, 'skill', body.skillId)
      for (const { id } of body.foods) lookUp(foodById, 'food', id)
      for (const { id } of body.recipes) lookUp(recipeById, 'recipe', id)
      if (body.seriesId) lookUp(serieById, 'series', body.seriesId)
      buildSkill(baby, { now, timeZone, newId }, { ...body, serieId: body.seriesId })
      // Read after building, so the counts cover the whole skill. Foods added to a skill that
      // exists already are counted together with its earlier items.
      const { skill, stored, foods, recipes, series } = stateOf(baby, body.skillId)
      return {
        success: true,
        skill: {
          skillId: skill.id,
          status: 'in_progress',
          createdAt: stored.createdAt,
          recipesCount: recipes.length,
          foodsCount: foods.length,
          seriesCount: series.length,
          totalItems: stored.items.length,
        },
      }
    },
    { settles: false },
  )

  forBaby.write('PUT', '/v3/orvanta/:babyId/skills/:skillId/content', RemovalBody, ({ baby, params, body, ...at }) => {
    const skill = builtSkill(baby, params.skillId)
    for (const { id } of body.items) {
      // Type and id must both match an item of this skill. Being in the catalogue is not enough.
      if (!skill.items.some((item) => item.type === body.type && item.id === id)) throw notFound(body.type, id)
      removeItem(baby, skill, { type: body.type, id }, at)
    }
    return success
  })

  forBaby.write(
    'POST',
    '/v3/orvanta/:babyId/skills/:skillId/complete-item',
    CompletionBody,
    ({ baby, params, body: { itemId, itemType, logItem }, ...at }) => {
      const skill = builtSkill(baby, params.skillId)
      // A series is completed through its meals, which are stored as items of the type recipe. For
      // a series with three meals all those in the skill are marked, and if there are none the
      // request fails as not found.
      const meals = itemType === 'serie' ? (serieById.get(itemId)?.recipes ?? []) : [itemId]
      const type = itemType === 'food' ? 'food' : 'recipe'
      const items = skill.items.filter((item) => item.type === type && meals.includes(item.id))
      if (items.length === 0) throw notFound(itemType, itemId)
      for (const item of items) {
        // The mark is set whether or not a log is wanted. With logItem false the item is done
        // without any food or meal being logged.
        item.done = true
        if (!logItem) continue
        if (type === 'food') logFood(baby, at, { foodId: item.id })
        else logWholeMeal(baby, at, lookUp(recipeById, 'recipe', item.id))
      }
      return success
    },
  )

  forBaby.write(
    'POST',
    '/v3/orvanta/:babyId/skills/:skillId/done-recipe',
    z.object({ recipeId: z.string(), completedAt: Moment }),
    ({ baby, params, body: { recipeId, completedAt }, ...at }) => {
      lookUp(skillById, 'skill', params.skillId)
      // Taken before anything is logged, because settle below may finish the skill and the two
      // moments are compared afterwards.
      const before = baby.skills.find(({ skillId }) => skillId === params.skillId)?.completedAt
      const eatenAt = new Date(completedAt)
      // The log gets the time of eating from the body, not that of the request. The day depends on
      // the time zone: 23:30 UTC on 1 March is already 2 March two hours further east.
      logWholeMeal(baby, at, lookUp(recipeById, 'recipe', recipeId), {
        ts: secondsOf(eatenAt),
        calendarKey: dayOf(eatenAt, at.timeZone),
      })
      // Has to come after the meal is logged and before the skill is read again, otherwise the
      // answer would miss that this very meal finished it.
      settle(baby, at)
      const stored = baby.skills.find(({ skillId }) => skillId === params.skillId)
      const state = stored && skillState(stored, eatenBy(baby))
      // True only if this request set the moment: null before and a time after. A skill finished
      // earlier has the same value twice, and one that was never built has no stored entry, so
      // both give false.
      const finishedNow = stored !== undefined && stored.completedAt !== before
      // A meal may be cooked for a skill that the baby has not built. It is logged all the same,
      // and the progress is answered as zeros.
      return {
        ...success,
        recipeId,
        skillId: params.skillId,
        completedAt,
        skillCompleted: finishedNow,
        recipesCompletedSkill: finishedNow,
        skillProgress: {
          completedCount: state?.completedCount ?? 0,
          totalCount: skillById.get(params.skillId)?.completionQuantity ?? 0,
          progress: state?.progress ?? 0,
        },
      }
    },
  )

  forBaby.write(
    'POST',
    '/v3/orvanta/:babyId/skills/:skillId/report-allergen',
    z.object({ serieId: z.string() }),
    ({ baby, params, body: { serieId }, ...at }) => {
      // The skill is only checked to exist. What gets reported follows from the series alone.
      lookUp(skillById, 'skill', params.skillId)
      lookUp(serieById, 'series', serieId)
      reportAllergen(baby, allergenOf(serieId), at)
      return { ...success, serieId }
    },
  )

  // Throws a 400 for an unknown name, so that no status is stored under a key that is no allergen.
  const knownAllergen = (id: string) => {
    if (!isAllergen(id)) throw new HttpError(400, `There is no allergen ${id}.`)
  }

  forBaby.write(
    'POST',
    '/v3/orvanta/:babyId/mark-allergen-reported',
    AllergenBody,
    ({ baby, body: { allergen }, ...at }) => {
      knownAllergen(allergen)
      reportAllergen(baby, allergen, at)
      return { ...success, allergen }
    },
  )

  forBaby.write('POST', '/v3/orvanta/:babyId/mark-allergen-tolerated', AllergenBody, ({ baby, body: { allergen } }) => {
    knownAllergen(allergen)
    // Sets the status directly, without asking how many meals of the series were eaten.
    baby.allergenStatus[allergen] = 'done'
    return { ...success, allergen }
  })

  // Both versions of the address share one handler and so cannot drift apart.
  for (const version of ['v1', 'v3'] as const) {
    forBaby.write(
      'POST',
      `/${version}/orvanta/:babyId/retry-allergen`,
      AllergenBody,
      ({ baby, body: { allergen } }) => {
        // Unlike the two routes above, an unknown allergen is no error here but an ordinary answer
        // with success set to false.
        if (!isAllergen(allergen)) return { success: false, message: `There is no allergen ${allergen}.`, allergen }
        baby.allergenStatus[allergen] = 'not-started'
        return { ...success, allergen }
      },
    )
  }

  forBaby.write('POST', '/v3/orvanta/:babyId/complete-first-skill-from-onboarding', anyBody, ({ baby, now, view }) => {
    const [first] = catalogue.skills
    if (!first) throw new HttpError(404, 'The catalogue holds no path.')
    const answer = { skillId: first.id, skillTitle: first.title[view.language] }
    // A skill that is finished already keeps its moment of completion, so a repeated call changes
    // nothing.
    if (baby.skills.some(({ skillId, completedAt }) => skillId === first.id && completedAt !== null)) {
      return { success: false, ...answer, error: 'The skill is finished already.' }
    }
    // One moment serves all the dates, so a skill first stored here has the same creation, update
    // and completion time.
    const moment = now.toISOString()
    const built = baby.skills.find(({ skillId }) => skillId === first.id)
    const finished = { active: false, updatedAt: moment, completedAt: moment }
    // A skill that was built before keeps its items and its creation date and is only closed.
    // Otherwise an entry without items is stored, which is enough for the path to count it as
    // finished.
    if (built) Object.assign(built, finished)
    else baby.skills.push({ skillId: first.id, createdAt: moment, items: [], ...finished })
    return { success: true, ...answer }
  })
}
