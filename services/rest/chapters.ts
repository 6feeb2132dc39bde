/*
 * Serves the path made of chapters: what is open now, what comes next, and the steps that move the
 * baby along. The state is baby.chapter, with its index, its discarded meals, its skipped series
 * and at most one running series. Reads derive their answer from it through chapterState and
 * related functions, then turn recipes into records for the view. Writes change it directly or
 * through the allergen and meal functions, so a step shows up in the next read of the current
 * chapter.
 */
import { z } from 'zod'
import { articleById, catalogue, type Recipe, recipeById, type Serie, serieById } from '../catalogue'
import { allergenOfSerie } from '../catalogue/allergens'
import { beginAllergen, leaveChapterSerie, markAllergen, reportAllergen } from '../changes/allergens'
import { chapterState, newFoodsInChapter, nextChapter, openSeries, recentMeals } from '../derived/chapter'
import { pickOfTheDay } from '../derived/daily'
import type { Baby } from '../state/types'
import { pictureUrl, type View } from '../view'
import { refuseAllergic } from './allergens'
import { eatMeal } from './mealLogs'
import { allergenImage, contentPicture, mealRecord, quoteOfTheDay } from './records'
import { anyBody, HttpError, lookUp, type Routes } from './routes'

/**
 * Keeps the order of the ids and drops those that the catalogue lacks: a, x, b becomes the recipes
 * of a and b when x is unknown.
 */
const recipesOf = (ids: string[]): Recipe[] => ids.flatMap((id) => recipeById.get(id) ?? [])

/** The meal that opens a series, with what its card tells about the series. */
const seriesOffer = (serie: Serie, view: View) => {
  const meals = recipesOf(serie.recipes).map((recipe) => mealRecord(recipe, view))
  // Gives a list of one card or none, so the caller can spread it and a series without known
  // recipes adds nothing. The first meal is also part of allRecipes.
  return meals.slice(0, 1).map((first) => ({
    ...first,
    isFromSerie: true,
    serieId: serie.id,
    serieAllergen: serie.allergen,
    allergenImage: { url: allergenImage(serie, view) },
    allRecipes: meals,
  }))
}

const currentChapter = (baby: Baby, view: View) => {
  const state = chapterState(baby)
  // Without a chapter state the answer is an empty object, not an error.
  if (!state) return {}
  // Running and offered are separate: a running series gets its own currentSerie block with a done
  // mark per meal, while an offered one is a single card after the open meals.
  const { chapter, cooked, isCompleted, openMeals, running, offered } = state
  return {
    sys: { id: chapter.id },
    title: chapter.title[view.language],
    shortDescription: chapter.shortDescription[view.language],
    completed: cooked.length,
    completionQuantity: chapter.completionQuantity,
    isCompleted,
    isFirstItem: baby.chapter.index === 0,
    introductionRead: baby.chapter.introductionRead,
    ...(chapter.introductoryContent && { introductoryContent: { sys: { id: chapter.introductoryContent } } }),
    completedTitle: chapter.completedTitle?.[view.language],
    completedDescription: chapter.completedDescription?.[view.language],
    recipes: [
      ...recipesOf(openMeals).map((recipe) => mealRecord(recipe, view)),
      ...(offered ? seriesOffer(offered, view) : []),
    ],
    ...(running && {
      currentSerie: {
        id: running.id,
        allergen: running.serie.allergen,
        allergenImage: allergenImage(running.serie, view),
        recipes: running.recipes.flatMap(({ id, isDone }) =>
          recipesOf([id]).map((recipe) => ({ ...mealRecord(recipe, view), isDone })),
        ),
      },
    }),
  }
}

/**
 * What the picks depend on besides the lists is view.now, not the baby. Quote and tip are left out
 * when there is none.
 */
const daily = (view: View) => {
  const articles = pickOfTheDay(
    catalogue.articles.filter(({ showInApp, picture }) => showInApp && picture),
    view.now,
    4,
  )
  // Some guides have no isCourse field, so its presence is tested first. Guides and courses are
  // split by this one test, so no entry can be in both lists.
  const isCourse = (guide: (typeof catalogue.guides)[number]) => 'isCourse' in guide && guide.isCourse
  const guides = pickOfTheDay(
    catalogue.guides.filter((guide) => !isCourse(guide)),
    view.now,
    3,
  )
  const courses = pickOfTheDay(catalogue.guides.filter(isCourse), view.now)
  const quote = quoteOfTheDay(view)
  const [tip] = pickOfTheDay(catalogue.dailyTips, view.now)
  const inLanguage = view.language
  // A course without a feature picture falls back to its cover. A tip links to its related article
  // only if the catalogue holds that article, so the app gets no link that leads nowhere.
  return {
    articles: articles.map(({ id, title, picture }) => ({
      sys: { id },
      title: title[inLanguage],
      featureImage: picture && contentPicture(picture, view),
    })),
    guides: guides.map(({ type, id, title, cover }) => ({
      __typename: type,
      sys: { id },
      title: title[inLanguage],
      coverImage: { url: pictureUrl(cover, view) },
    })),
    courses: courses.map(({ type, id, title, cover, feature }) => ({
      __typename: type,
      sys: { id },
      title: title[inLanguage],
      featureImage: { url: pictureUrl(feature ?? cover, view) },
    })),
    ...(quote && { quote }),
    ...(tip && {
      tip: {
        title: tip.title[inLanguage],
        text: tip.text[inLanguage],
        image: { url: pictureUrl(tip.image, view) },
        ...(articleById.has(tip.relatedArticle ?? '') && { relatedArticle: { sys: { id: tip.relatedArticle } } }),
      },
    }),
  }
}

const SerieBody = z.object({ serieId: z.string() })

/** The older path: chapters of meals, with an allergen series at times. */
export const chapters = ({ forBaby }: Routes) => {
  forBaby.get('/v1/orvanta/:babyId/current', ({ baby, view }) => currentChapter(baby, view))

  forBaby.get('/v1/orvanta/:babyId/recent-meals', ({ baby, view }) =>
    recipesOf(recentMeals(baby)).map((recipe) => mealRecord(recipe, view)),
  )

  // Recipes count as 0 when the baby has no chapter state.
  forBaby.get('/v1/orvanta/:babyId/stats', ({ baby }) => ({
    foodsDone: newFoodsInChapter(baby),
    recipesDone: chapterState(baby)?.cooked.length ?? 0,
  }))

  forBaby.get('/v1/orvanta/:babyId/next-item', ({ baby, view }) => {
    const next = nextChapter(baby)
    return next && { title: next.title[view.language], shortDescription: next.shortDescription[view.language] }
  })

  forBaby.get('/v1/orvanta/:babyId/daily', ({ view }) => daily(view))

  forBaby.write('POST', '/v1/orvanta/:babyId/next-item', anyBody, ({ baby, now }) => {
    // On the last chapter this does nothing, otherwise the index would run past the end.
    if (!nextChapter(baby)) return
    const { index, serie } = baby.chapter
    // The chapter is replaced as a whole, so discards, skips and the read introduction do not
    // carry over. The running series is the exception: it goes on in the next chapter with its own
    // start time.
    baby.chapter = {
      index: index + 1,
      startedAt: now.toISOString(),
      introductionRead: false,
      discarded: [],
      skippedSeries: [],
      serie,
    }
  })

  forBaby.write('POST', '/v1/orvanta/:babyId/read-intro', anyBody, ({ baby }) => {
    baby.chapter.introductionRead = true
  })

  forBaby.write(
    'POST',
    '/v1/orvanta/:babyId/done-recipe',
    z.object({ recipeId: z.string() }),
    ({ baby, body: { recipeId }, view, ...at }) => eatMeal(baby, at, recipeId, view),
  )

  forBaby.write(
    'POST',
    '/v1/orvanta/:babyId/discard-recipe',
    z.object({ recipeId: z.string() }),
    ({ baby, body: { recipeId } }) => {
      const { id } = lookUp(recipeById, 'recipe', recipeId)
      // Discarding the same meal twice leaves one entry.
      if (!baby.chapter.discarded.includes(id)) baby.chapter.discarded.push(id)
    },
  )

  forBaby.write('POST', '/v1/orvanta/:babyId/start-serie', SerieBody, ({ baby, body: { serieId }, now }) => {
    lookUp(serieById, 'series', serieId)
    // Starting the series that already runs is a no-op, so a repeated call does not reset its
    // start time or its allergen.
    if (baby.chapter.serie?.id === serieId) return
    // The refusal must come before the running series is left, or a refused start would already
    // have ended it.
    refuseAllergic(baby, 'serie', [serieId])
    // The old series has to be left while it is still stored on the chapter, because the
    // assignment below overwrites it.
    leaveChapterSerie(baby)
    // Whatever beginAllergen returns is kept with the series as "earlier", and the field is absent
    // when there is nothing to keep.
    const earlier = beginAllergen(baby, serieId)
    baby.chapter.serie = { id: serieId, startedAt: now.toISOString(), ...(earlier && { earlier }) }
  })

  forBaby.write('POST', '/v1/orvanta/:babyId/skip-serie', SerieBody, ({ baby, body: { serieId } }) => {
    lookUp(serieById, 'series', serieId)
    // A skip is recorded only if another series is open. With A and B open, skipping A is stored
    // and B is offered; skipping B then finds no other, so B stays on offer.
    if (!openSeries(baby).some(({ id }) => id !== serieId)) return { reason: 'NO_MORE_SERIES' }
    baby.chapter.skippedSeries.push(serieId)
    return { reason: 'SKIPPED' }
  })

  // The last meal may have ended the series already: then there is nothing left to do.
  forBaby.write('POST', '/v1/orvanta/:babyId/complete-serie', anyBody, ({ baby }) => {
    if (!baby.chapter.serie) return
    // The allergen is found through the running series, so it must be marked before the series is
    // cleared.
    markAllergen(baby, allergenOfSerie(baby.chapter.serie.id), 'done')
    baby.chapter.serie = null
  })

  forBaby.write('POST', '/v1/orvanta/:babyId/report-allergen', anyBody, ({ baby, ...at }) => {
    // The request names no allergen, so the running series is the only way to tell which one is
    // meant.
    if (!baby.chapter.serie)
      throw new HttpError(409, 'No series is running, so it is not known which allergen is meant.')
    reportAllergen(baby, allergenOfSerie(baby.chapter.serie.id), at)
  })
}
