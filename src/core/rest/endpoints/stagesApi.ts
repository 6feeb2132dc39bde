/*
 * Talks to the service about a baby's guided path: reads its skills, the foods and meals on offer
 * and the flags, and sends the changes a parent makes. Queries are injected first, because the
 * mutations need the `getCurrentSkills` endpoint to change its cached answer. A write typically
 * goes through the same stages: the request, a way to settle a lost answer (`ifLost`), a change of
 * the cached skills, and tags that make the affected queries fetch again. Most answers pass
 * through `readAnswer` under the name of their endpoint.
 */
import { POSTHOG_EVENTS, trackPostHog } from '@/core/reports'
import type { MealLogs } from '@/model/logs'
import { apiSlice } from '../apiSlice'
import { foundIn } from '../lost-answers/ifLost'
import { showOnceSaved } from '../optimistic/showAtOnce'
import { path } from '../path'
import { allergenTags, onceSaved, planTags, type Tag, TRACKED_TAGS } from '../tags'
import { type BabyChanges, babyBody } from './babyBody'
import { findWholeMeal } from './mealLogs'
import { type Localised, showPlannedMealEaten } from './mealPlanApi'
import { withNewAllergenFoods } from './newAllergenFoods'
import { leaveSkill, markEaten, markReported } from './pathChanges'
import { type AnswerOf, readAnswer } from './readAnswer'

type OfBaby = { babyId: string }
type OfSkill = OfBaby & { skillId: string }

type SkillItem = { id: string; isFromSkill: boolean }
/**
 * The type of `series` admits only an empty list; a series is named by `seriesId`.
 */
export type NewSkill = { skillId: string; recipes: SkillItem[]; foods: SkillItem[]; series: []; seriesId?: string }
export type SkillRemoval = { action: 'remove'; type: 'food' | 'recipe' | 'serie'; items: SkillItem[] }
export type MealsRequest = OfSkill &
  Localised & {
    foodIds: string[]
    noSkillFoodIds?: string[]
    seriesIdAllergensRotation?: string[]
    seriesId?: string
  }

/**
 * Set once, when this module loads. `getFlags` compares the age of its cached answer with it.
 */
const startedAt = Date.now()

/** What is offered for a skill is found by that skill and by the baby as a whole. */
const offeredTags = (type: 'StagesFoods' | 'StagesMeals', { babyId, skillId }: OfSkill): Tag[] => [
  { type, id: `${babyId}-${skillId}` },
  { type, id: babyId },
]

/**
 * For baby 'mia' and skill 's1' the offers are tagged 'mia-s1', so a change of that skill leaves
 * the offers for other skills alone. `offeredTags` also gives them the tag 'mia', by which all
 * offers for the baby can be reached together.
 */
const skillTags = ({ babyId, skillId }: OfSkill): Tag[] => [
  { type: 'StagesSkills', id: babyId },
  { type: 'StagesFoods', id: `${babyId}-${skillId}` },
  { type: 'StagesMeals', id: `${babyId}-${skillId}` },
]

/**
 * Builds the query string for `getMeals`. Foods 'egg' and 'oat' without a locale give
 * `locale=en-US&foodIds=egg%2Coat`, as `URLSearchParams` encodes the comma.
 */
const mealsQuery = ({ locale, foodIds, noSkillFoodIds, seriesIdAllergensRotation, seriesId }: MealsRequest) => {
  const query = new URLSearchParams({ locale: locale ?? 'en-US' })
  const lists = { foodIds, noSkillFoodIds, seriesIdAllergensRotation }
  for (const [name, ids] of Object.entries(lists)) {
    // A missing list and an empty one are both left out, so no parameter goes out with an empty
    // value.
    if (ids?.length) query.set(name, ids.join(','))
  }
  if (seriesId) query.set('seriesId', seriesId)
  return query.toString()
}

/** Waits for a write; its failure reaches the caller and needs nothing here. */
const reportAllergy = (saved: Promise<unknown>, allergenName: string) =>
  saved.then(
    () => trackPostHog(POSTHOG_EVENTS.userHasAllergyFlagSet, { allergenName }),
    () => undefined,
  )

/**
 * Kept apart from the mutations so that these can refer to a finished, typed endpoint.
 */
const queries = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getCurrentSkills: build.query<AnswerOf<'getCurrentSkills'>, OfBaby>({
      query: ({ babyId }) => path`/v3/orvanta/${babyId}/current`,
      transformResponse: readAnswer('getCurrentSkills'),
      // Eating completes items of a skill.
      providesTags: (_answer, _error, { babyId }) => [{ type: 'StagesSkills', id: babyId }, 'Tracked'],
    }),
    getSkill: build.query<AnswerOf<'getSkill'>, OfSkill>({
      query: ({ babyId, skillId }) => path`/v3/orvanta/${babyId}/skills/${skillId}`,
      transformResponse: readAnswer('getSkill'),
    }),
    getFoodsAndSeries: build.query<AnswerOf<'getFoodsAndSeries'>, OfSkill & Localised>({
      query: ({ babyId, skillId, locale = 'en-US' }) =>
        path`/v3/orvanta/${babyId}/foods-and-series/${skillId}?locale=${locale}`,
      transformResponse: readAnswer('getFoodsAndSeries', withNewAllergenFoods),
      providesTags: (_answer, _error, skill) => offeredTags('StagesFoods', skill),
    }),
    getMeals: build.query<AnswerOf<'getMeals'>, MealsRequest>({
      // The query string is joined outside the `path` template, since `mealsQuery` has encoded it
      // already.
      query: (request) => `${path`/v3/orvanta/${request.babyId}/meals/${request.skillId}`}?${mealsQuery(request)}`,
      transformResponse: readAnswer('getMeals'),
      providesTags: (_answer, _error, skill) => offeredTags('StagesMeals', skill),
    }),
    getFlags: build.query<AnswerOf<'getFlags'>, string>({
      // The argument is the id itself, so each baby has its own cached flags. `merge` runs only
      // once there is an earlier answer; the first is stored as it comes, even without an
      // `orvantaVersion`.
      query: (babyId) => path`/v3/flags/${babyId}`,
      transformResponse: readAnswer('getFlags'),
      // One that names no experience moves nobody to the other.
      merge: (before, now) => (now.orvantaVersion ? now : before),
      providesTags: (_answer, _error, babyId) => [{ type: 'StagesFlags', id: babyId }],
      // Half the app chooses its form by them, so they stay at hand; the server may have moved the baby since the last start.
      keepUnusedDataFor: Number.POSITIVE_INFINITY,
      // An answer older than this start is fetched again when a component asks for it, and one
      // from this start is reused. With a start at 2000, an answer from 1000 is fetched again and
      // one from 2500 is not. Without a time it counts as 0, thus as old.
      forceRefetch: ({ endpointState }) => (endpointState?.fulfilledTimeStamp ?? 0) < startedAt,
    }),
  }),
})

const { getCurrentSkills } = queries.endpoints

/** The guided path of the current experience, and the flags of a baby. */
export const stagesApi = queries.injectEndpoints({
  endpoints: (build) => ({
    createBabyV3: build.mutation<{ id?: string }, BabyChanges>({
      // When the answer is lost, the baby is looked for in the list of babies. Both name and `dob`
      // have to be equal to what was sent; a name alone could belong to another child.
      query: (baby) => ({
        url: '/v3/babies',
        method: 'POST',
        body: babyBody(baby),
        ifLost: foundIn(
          '/v2/babies/data',
          (babies: BabyChanges[]) => babies.find(({ name, dob }) => name === baby.name && dob === baby.dob),
          ({ id }: { id?: string }) => Boolean(id),
        ),
      }),
      invalidatesTags: onceSaved(['Babies', 'MigrationEligibility']),
    }),
    createSkill: build.mutation<AnswerOf<'createSkill'>, OfBaby & NewSkill>({
      // Only `babyId` is taken out for the address; whatever else the caller passes goes into the
      // body.
      query: ({ babyId, ...body }) => ({
        url: path`/v3/orvanta/${babyId}/skills`,
        method: 'POST',
        body,
        ifLost: 'repeat',
      }),
      transformResponse: readAnswer('createSkill'),
      invalidatesTags: onceSaved(({ babyId }) => [{ type: 'StagesSkills', id: babyId }]),
    }),
    updateSkillContent: build.mutation<AnswerOf<'updateSkillContent'>, OfSkill & SkillRemoval>({
      query: ({ babyId, skillId, ...body }) => ({
        url: path`/v3/orvanta/${babyId}/skills/${skillId}/content`,
        method: 'PUT',
        body,
        ifLost: 'remove',
      }),
      transformResponse: readAnswer('updateSkillContent'),
      // The items are reduced to their ids, which is what `leaveSkill` gets to take them out of
      // the cached skills. The tags below then bring the service's own version.
      onQueryStarted({ babyId, skillId, type, items }, write) {
        const removal = { skillId, type, ids: items.map(({ id }) => id) }
        showOnceSaved(write, getCurrentSkills, babyId, (skills) => leaveSkill(skills, removal))
      },
      invalidatesTags: onceSaved((skill) => [...skillTags(skill), ...planTags(skill)]),
    }),
    markItemAsCompleted: build.mutation<unknown, OfSkill & { itemId: string; itemType: string; logItem?: boolean }>({
      // `logItem` is true unless the caller says otherwise. The tracked tags are invalidated in
      // both cases.
      query: ({ babyId, skillId, itemId, itemType, logItem = true }) => ({
        url: path`/v3/orvanta/${babyId}/skills/${skillId}/complete-item`,
        method: 'POST',
        body: { itemId, itemType, logItem },
      }),
      invalidatesTags: onceSaved((skill) => [...skillTags(skill), ...TRACKED_TAGS]),
    }),
    markRecipeAsDoneV3: build.mutation<
      AnswerOf<'markRecipeAsDoneV3'>,
      OfSkill & { recipeId: string; completedAt: string }
    >({
      query: ({ babyId, skillId, ...body }) => ({
        url: path`/v3/orvanta/${babyId}/skills/${skillId}/done-recipe`,
        method: 'POST',
        body,
        ifLost: foundIn(path`/v3/recipes/${babyId}/all-logs`, (logs: MealLogs) => {
          // `Date.parse` gives milliseconds and the search takes whole seconds, rounded down:
          // 10900 becomes 10.
          const ts = Math.floor(Date.parse(body.completedAt) / 1000)
          // If no log matches, the falsy result of the search is passed on. Otherwise an answer is
          // put together, with an empty `message` because `doneRecipeSchema` requires one.
          return findWholeMeal(logs, { ...body, ts }) && { success: true, message: '', skillId, ...body }
        }),
      }),
      transformResponse: readAnswer('markRecipeAsDoneV3'),
      // The meal shows up in two cached places, the current skills and the meal plan, and both are
      // changed.
      onQueryStarted({ babyId, recipeId }, write) {
        showOnceSaved(write, getCurrentSkills, babyId, (skills) => markEaten(skills, recipeId))
        showPlannedMealEaten(write, babyId, recipeId)
      },
      invalidatesTags: onceSaved((skill) => [...skillTags(skill), ...TRACKED_TAGS]),
    }),
    /** `allergen` is for a series that isn't part of the skill yet. */
    reportAllergenV3: build.mutation<AnswerOf<'reportAllergenV3'>, OfSkill & { serieId: string; allergen?: string }>({
      // `allergen` is not sent; only the change of the cached skills below uses it.
      query: ({ babyId, skillId, serieId }) => ({
        url: path`/v3/orvanta/${babyId}/skills/${skillId}/report-allergen`,
        method: 'POST',
        body: { serieId },
        ifLost: 'repeat',
      }),
      transformResponse: readAnswer('reportAllergenV3'),
      onQueryStarted({ babyId, skillId, serieId, allergen }, write) {
        showOnceSaved(write, getCurrentSkills, babyId, (skills) => {
          // The series are searched before `leaveSkill` runs, because after it the reported one
          // can no longer be found there.
          const series = skills.activeSkills.flatMap((skill) => skill.series)
          // The caller's `allergen` comes first, then that of the series with this id in an active
          // skill. If neither exists, nothing is marked as reported, but the removal below still
          // runs.
          const reported = allergen ?? series.find(({ id }) => id === serieId)?.allergen
          if (reported) markReported(skills, reported)
          leaveSkill(skills, { skillId, type: 'serie', ids: [serieId] })
        })
        return reportAllergy(write.queryFulfilled, serieId)
      },
      invalidatesTags: onceSaved(allergenTags),
    }),
    retryAllergenV3: build.mutation<AnswerOf<'retryAllergenV3'>, OfBaby & { allergen: string }>({
      // The name is sent in lower case: 'Egg' goes out as 'egg'.
      query: ({ babyId, allergen }) => ({
        url: path`/v3/orvanta/${babyId}/retry-allergen`,
        method: 'POST',
        body: { allergen: allergen.toLowerCase() },
        ifLost: 'repeat',
      }),
      transformResponse: readAnswer('retryAllergenV3'),
      invalidatesTags: onceSaved(allergenTags),
    }),
    markAllergenTolerated: build.mutation<AnswerOf<'markAllergenTolerated'>, OfBaby & { allergen: string }>({
      query: ({ babyId, allergen }) => ({
        url: path`/v3/orvanta/${babyId}/mark-allergen-tolerated`,
        method: 'POST',
        body: { allergen },
        ifLost: 'repeat',
      }),
      transformResponse: readAnswer('markAllergenTolerated'),
      invalidatesTags: onceSaved(allergenTags),
    }),
    markAllergenReported: build.mutation<AnswerOf<'markAllergenReported'>, OfBaby & { allergen: string }>({
      query: ({ babyId, allergen }) => ({
        url: path`/v3/orvanta/${babyId}/mark-allergen-reported`,
        method: 'POST',
        body: { allergen: allergen.toLowerCase() },
        ifLost: 'repeat',
      }),
      transformResponse: readAnswer('markAllergenReported'),
      onQueryStarted({ babyId, allergen }, write) {
        // The cached skills are marked with the name as the caller gave it, not in the lower case
        // of the request.
        showOnceSaved(write, getCurrentSkills, babyId, (skills) => markReported(skills, allergen))
        // The event is sent only after the service has accepted the write. A failure ends here as
        // `undefined`, so the returned promise doesn't reject.
        return reportAllergy(write.queryFulfilled, allergen)
      },
      invalidatesTags: onceSaved(allergenTags),
    }),
    completeFirstSkillFromOnboarding: build.mutation<AnswerOf<'completeFirstSkillFromOnboarding'>, OfBaby>({
      // Sends no body. After a lost answer, a `previousSkill` among the current skills is taken as
      // proof that the first one was completed, and its id and title make up the answer. Null or a
      // missing one counts as not found.
      query: ({ babyId }) => ({
        url: path`/v3/orvanta/${babyId}/complete-first-skill-from-onboarding`,
        method: 'POST',
        ifLost: foundIn(path`/v3/orvanta/${babyId}/current`, ({ previousSkill }: AnswerOf<'getCurrentSkills'>) =>
          previousSkill
            ? { success: true, skillId: previousSkill.skillId, skillTitle: previousSkill.title }
            : undefined,
        ),
      }),
      transformResponse: readAnswer('completeFirstSkillFromOnboarding'),
      invalidatesTags: onceSaved(({ babyId }) => [{ type: 'StagesSkills', id: babyId }]),
    }),
  }),
})

/**
 * Endpoints without a hook in this list are still reachable through `stagesApi.endpoints`.
 */
export const {
  useGetCurrentSkillsQuery,
  useGetFoodsAndSeriesQuery,
  useGetMealsQuery,
  useGetFlagsQuery,
  useCreateBabyV3Mutation,
  useCompleteFirstSkillFromOnboardingMutation,
} = stagesApi
