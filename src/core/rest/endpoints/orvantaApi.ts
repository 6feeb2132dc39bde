import { BRAZE_EVENTS, logCustomEvent, MIXPANEL_EVENTS, trackMixpanel } from '@/core/reports'
import type { PictureSource } from '@/model/records'
import { mealTitle, readingTitle } from '@/model/records/titles'
import { apiSlice } from '../apiSlice'
import { asGiven, fields, identity, list, optional, type Read, sys, text } from '../gaps'
import { foundIn } from '../lost-answers/ifLost'
import { inside, showAtOnce, showOnceSaved, takeOut } from '../optimistic/showAtOnce'
import { path } from '../path'
import { onceSaved, type Tag, TRACKED_TAGS } from '../tags'
import { foodsOfNewMeal } from './mealLogs'
import { type AnsweredFood, readAnsweredFoods } from './trackerApi'

type OfBaby = { babyId: string }
type OfAllergen = OfBaby & { allergen: string }
type OfSerie = OfBaby & { serieId: string }
type OfRecipe = OfBaby & { recipeId: string }

/** A meal as chapters, series and the recent meals hold it. */
export type OrvantaRecipe = {
  sys: { id: string }
  title: string
  cookTime?: string
  /** Content names of what it contains. */
  allergens?: string[]
  featureImage?: PictureSource
  foodsCollection?: { items: unknown[] }
  /** In a series: it was cooked. */
  isDone?: boolean
}

/** The first meal of a series that can be begun, among the meals of the chapter. */
export type OfferedSerie = OrvantaRecipe & {
  isFromSerie: true
  serieId: string
  serieAllergen?: string
  allergenImage?: PictureSource
  /** A meal for each day. */
  allRecipes: OrvantaRecipe[]
}

export type ChapterMeal = (OrvantaRecipe & { isFromSerie?: false }) | OfferedSerie

/** The series under way. */
export type OrvantaSerie = { allergen?: string; allergenImage?: string; recipes?: OrvantaRecipe[] }

/** The chapter that a baby is in. */
export type OrvantaItem = {
  sys: { id: string }
  title: string
  shortDescription?: string
  /** Meals cooked so far, and how many the chapter asks for. */
  completed?: number
  completionQuantity?: number
  isCompleted?: boolean
  isFirstItem?: boolean
  introductionRead?: boolean
  introductoryContent?: { sys: { id: string } }
  recipes?: ChapterMeal[]
  currentSerie?: OrvantaSerie
  completedTitle?: string
  completedDescription?: string
}

export type OrvantaNextChapter = { title: string; shortDescription?: string }

type OrvantaChapterStats = { foodsDone?: number; recipesDone?: number }

/** What is absent has no section. */
export type OrvantaDailyFeed = {
  articles?: { sys: { id: string }; title: string; appFeatureImage?: PictureSource; featureImage?: PictureSource }[]
  guides?: DailyGuide[]
  courses?: DailyGuide[]
  quote?: { text: string; authorName: string; authorTitle?: string; authorAvatar?: PictureSource }
  tip?: { title?: string; text?: string; image?: PictureSource; relatedArticle?: { sys: { id: string } } }
}

export type DailyGuide = {
  sys: { id: string }
  title: string
  coverImage?: PictureSource
  featureImage?: PictureSource
  __typename?: string
}

type CookedMeal = OfRecipe & {
  logRecipe: true
  /** The meal's logs from before the first try: an equal one among them is another meal. */
  earlierLogIds: readonly string[]
}

const TEN_MINUTES = 600

const chapterTag = (babyId: string): Tag => ({ type: 'OrvantaCurrentItem', id: babyId })

/** Eating counts for the chapter, also when it was logged elsewhere; so does a reaction, which ends a series. */
const chapterTags = (babyId: string): Tag[] => [chapterTag(babyId), 'Tracked']

/** A series changes how far its allergen is. */
const serieTags = onceSaved<OfBaby>(({ babyId }) => [chapterTag(babyId), { type: 'StagesSkills', id: babyId }, 'Baby'])

const ofMeal = { sys, title: mealTitle, foodsCollection: optional(fields({ items: list(asGiven) })) }
const meal = fields(ofMeal)
const offeredSerie = fields({ ...ofMeal, serieId: identity, allRecipes: list(meal) })
const isSerie = (given: unknown) => (given as ChapterMeal).isFromSerie

const chapter = fields({
  sys: fields({ id: text }),
  title: text,
  introductoryContent: optional(fields({ sys })),
  recipes: optional(list((given) => (isSerie(given) ? offeredSerie : meal)(given))),
  currentSerie: optional(fields({ recipes: optional(list(meal)) })),
}) as Read<OrvantaItem>

const pages = optional(list(fields({ sys, title: readingTitle })))

const daily = fields({
  articles: pages,
  guides: pages,
  courses: pages,
  quote: optional(fields({ text, authorName: text })),
  tip: optional(fields({ relatedArticle: optional(fields({ sys })) })),
})

/** Past the last chapter, and of a baby without one, the service answers an empty record. */
const orNull =
  <Answer>(read: Read<Answer>) =>
  (answer: object | null): Answer | null =>
    answer && Object.keys(answer).length > 0 ? read(answer) : null

const queries = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    /** Null once the path is at its end. */
    getCurrentOrvantaItem: build.query<OrvantaItem | null, OfBaby>({
      query: ({ babyId }) => path`/v1/orvanta/${babyId}/current`,
      transformResponse: orNull(chapter),
      providesTags: (_answer, _error, { babyId }) => chapterTags(babyId),
    }),
    getChapterStats: build.query<OrvantaChapterStats, string>({
      query: (babyId) => path`/v1/orvanta/${babyId}/stats`,
      transformResponse: fields({}),
      providesTags: (_answer, _error, babyId) => chapterTags(babyId),
    }),
    getRecentMeals: build.query<OrvantaRecipe[], string>({
      query: (babyId) => path`/v1/orvanta/${babyId}/recent-meals`,
      transformResponse: list(meal),
      providesTags: (_answer, _error, babyId) => [{ type: 'OrvantaRecentMeals', id: babyId }, 'Tracked'],
    }),
    /** Null when the baby is in the last chapter. */
    getNextChapterInfo: build.query<OrvantaNextChapter | null, string>({
      query: (babyId) => path`/v1/orvanta/${babyId}/next-item`,
      transformResponse: orNull(fields({ title: text })),
      providesTags: (_answer, _error, babyId) => [{ type: 'OrvantaNextItem', id: babyId }],
    }),
    getDaily: build.query<OrvantaDailyFeed, OfBaby>({
      query: ({ babyId }) => path`/v1/orvanta/${babyId}/daily`,
      transformResponse: daily,
      providesTags: (_answer, _error, { babyId }) => [{ type: 'OrvantaDaily', id: babyId }],
      keepUnusedDataFor: TEN_MINUTES,
    }),
  }),
})

type ChapterWrite = { getState: () => unknown }

const { getCurrentOrvantaItem } = queries.endpoints
const { select: selectChapter } = getCurrentOrvantaItem

const titleInChapter = ({ babyId, recipeId }: OfRecipe, { getState }: ChapterWrite): string => {
  const { data } = selectChapter({ babyId })(getState() as Parameters<ReturnType<typeof selectChapter>>[0])
  return data?.recipes?.find(({ sys }) => sys.id === recipeId)?.title ?? ''
}

/** Whoever asked hears of a refusal. */
const onceDone = ({ queryFulfilled }: { queryFulfilled: Promise<unknown> }, tell: () => void) =>
  queryFulfilled.then(tell, () => undefined)

const isPlainMeal = (recipeId: string) => (meal: ChapterMeal) => meal.sys.id === recipeId && !meal.isFromSerie

/** The guided path of the older experience. */
export const orvantaApi = queries.injectEndpoints({
  endpoints: (build) => ({
    /** Answers the foods that were logged. */
    markRecipeAsDone: build.mutation<AnsweredFood[], CookedMeal>({
      query: ({ babyId, recipeId, logRecipe, earlierLogIds }) => ({
        url: path`/v1/orvanta/${babyId}/done-recipe`,
        method: 'POST',
        body: { recipeId, logRecipe },
        ifLost: foodsOfNewMeal(babyId, recipeId, earlierLogIds),
      }),
      transformResponse: readAnsweredFoods,
      onQueryStarted(meal, write) {
        const recipe = titleInChapter(meal, write)
        trackMixpanel(MIXPANEL_EVENTS.OrvantaMarkRecipeAsDone, { recipe })
        logCustomEvent(BRAZE_EVENTS.OrvantaMarkRecipeAsDone, { recipe })
        const { babyId, recipeId } = meal
        showOnceSaved(write, getCurrentOrvantaItem, babyId, ({ recipes, currentSerie }) => {
          if (recipes) takeOut(recipes, isPlainMeal(recipeId))
          const cooked = currentSerie?.recipes?.find(({ sys }) => sys.id === recipeId)
          if (cooked) cooked.isDone = true
        })
      },
      invalidatesTags: onceSaved<CookedMeal>(({ babyId }) => [
        chapterTag(babyId),
        { type: 'OrvantaRecentMeals', id: babyId },
        { type: 'MealPlanRecipesForHome', id: babyId },
        'RecipeLogs',
        ...TRACKED_TAGS,
      ]),
    }),
    discardRecipe: build.mutation<unknown, OfRecipe>({
      query: ({ babyId, recipeId }) => ({
        url: path`/v1/orvanta/${babyId}/discard-recipe`,
        method: 'POST',
        body: { recipeId },
        ifLost: 'repeat',
      }),
      onQueryStarted(meal, write) {
        trackMixpanel(MIXPANEL_EVENTS.OrvantaDiscardRecipe, { recipe: titleInChapter(meal, write) })
        const leave = (recipes: ChapterMeal[]) => takeOut(recipes, isPlainMeal(meal.recipeId))
        showAtOnce(write, getCurrentOrvantaItem, meal.babyId, inside('recipes', leave))
      },
      invalidatesTags: onceSaved<OfRecipe>(({ babyId }) => [chapterTag(babyId)]),
    }),
    /** Leaves `chapterId`. Sent twice it would skip a whole chapter. */
    startNextChapter: build.mutation<unknown, OfBaby & { chapterId: string }>({
      query: ({ babyId, chapterId }) => ({
        url: path`/v1/orvanta/${babyId}/next-item`,
        method: 'POST',
        ifLost: foundIn(path`/v1/orvanta/${babyId}/current`, ({ sys }: Partial<OrvantaItem>) =>
          sys?.id === chapterId ? undefined : {},
        ),
      }),
      invalidatesTags: onceSaved(({ babyId }) => [
        chapterTag(babyId),
        { type: 'OrvantaRecentMeals', id: babyId },
        { type: 'OrvantaNextItem', id: babyId },
        { type: 'OrvantaDaily', id: babyId },
      ]),
    }),
    /** The article that introduces the baby's chapter. */
    markIntroAsRead: build.mutation<unknown, string>({
      query: (babyId) => ({ url: path`/v1/orvanta/${babyId}/read-intro`, method: 'POST', ifLost: 'repeat' }),
      onQueryStarted: (babyId, write) =>
        showAtOnce(write, getCurrentOrvantaItem, babyId, (chapter) => {
          if (chapter.introductionRead) return undefined
          chapter.introductionRead = true
          return (now) => {
            now.introductionRead = false
          }
        }),
      invalidatesTags: onceSaved<string>((babyId) => [chapterTag(babyId)]),
    }),
    /** Refused when the baby is allergic to what the series introduces. */
    startSerie: build.mutation<unknown, OfSerie>({
      query: ({ babyId, serieId }) => ({
        url: path`/v1/orvanta/${babyId}/start-serie`,
        method: 'POST',
        body: { serieId },
        ifLost: 'repeat',
      }),
      onQueryStarted: ({ serieId }, write) =>
        onceDone(write, () => trackMixpanel(MIXPANEL_EVENTS.OrvantaStartSerie, { serieId })),
      invalidatesTags: serieTags,
    }),
    /** The last meal of a series ends it as well. */
    completeSerie: build.mutation<unknown, OfBaby>({
      query: ({ babyId }) => ({ url: path`/v1/orvanta/${babyId}/complete-serie`, method: 'POST', ifLost: 'repeat' }),
      onQueryStarted: ({ babyId }, write) =>
        onceDone(write, () => trackMixpanel(MIXPANEL_EVENTS.OrvantaCompleteSerie, { babyId })),
      invalidatesTags: serieTags,
    }),
    /** Puts off a series that is on offer. "NO_MORE_SERIES": no other one can take its place. */
    skipSerie: build.mutation<{ reason?: string }, OfSerie>({
      query: ({ babyId, serieId }) => ({
        url: path`/v1/orvanta/${babyId}/skip-serie`,
        method: 'POST',
        body: { serieId },
        ifLost: 'repeat',
      }),
      onQueryStarted: (skipped, write) =>
        onceDone(write, () => trackMixpanel(MIXPANEL_EVENTS.OrvantaSkipSerie, skipped)),
      invalidatesTags: serieTags,
    }),
    /** Stops whichever series runs by then: a reaction to an allergen that the parent has read is reported by its name. */
    reportAllergen: build.mutation<unknown, OfBaby>({
      query: ({ babyId }) => ({
        url: path`/v1/orvanta/${babyId}/report-allergen`,
        method: 'POST',
        ifLost: foundIn(path`/v1/orvanta/${babyId}/current`, ({ currentSerie }: Partial<OrvantaItem>) =>
          currentSerie ? undefined : {},
        ),
      }),
      onQueryStarted: ({ babyId }, write) =>
        onceDone(write, () => trackMixpanel(MIXPANEL_EVENTS.OrvantaReportAllergen, { babyId })),
      invalidatesTags: serieTags,
    }),
    /** `allergen` as babies' records name it: "tree nut - pecan". */
    retryAllergen: build.mutation<unknown, OfAllergen>({
      query: ({ babyId, allergen }) => ({
        url: path`/v1/orvanta/${babyId}/retry-allergen`,
        method: 'POST',
        body: { allergen },
        ifLost: 'repeat',
      }),
      onQueryStarted: (retried, write) =>
        onceDone(write, () => trackMixpanel(MIXPANEL_EVENTS.OrvantaRetryAllergen, retried)),
      invalidatesTags: serieTags,
    }),
  }),
})

export const {
  useGetCurrentOrvantaItemQuery,
  useGetChapterStatsQuery,
  useGetRecentMealsQuery,
  useGetNextChapterInfoQuery,
  useGetDailyQuery,
  useMarkIntroAsReadMutation,
} = orvantaApi
