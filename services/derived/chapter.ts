/*
 * Works out where a baby stands in its current chapter, from the stored chapter and the logs.
 * chapterState builds one lookup with eatenBy and hands it to both the cooked meals and the
 * running series, so that the logs are indexed once for the two. Cooked meals count from the start
 * of the chapter, those of a running series from the start of that series. Nothing here changes
 * the baby.
 */
import { type Chapter, catalogue, type Serie, serieById } from '../catalogue'
import { allergenOfSerie } from '../catalogue/allergens'
import type { Baby } from '../state/types'
import { allergensProgress, allergicTo, mayPropose } from './allergens'
import { type Eaten, eatenBy } from './eaten'

export type RunningSerie = { id: string; serie: Serie; recipes: { id: string; isDone: boolean }[] }

/**
 * Null stands both for no running series and for an id that the catalogue does not know.
 */
export const runningSerie = (baby: Baby, eaten = eatenBy(baby)): RunningSerie | null => {
  const running = baby.chapter.serie
  const serie = serieById.get(running?.id ?? '')
  if (!running || !serie) return null
  // A meal cooked only before the series began stays open until it is logged again.
  const recipes = serie.recipes.map((id) => ({ id, isDone: eaten.recipe(id, running.startedAt) }))
  return { id: serie.id, serie, recipes }
}

/** The older path ends with its last chapter, which then stays. */
const chapterOf = (baby: Baby): Chapter | undefined => catalogue.chapters[baby.chapter.index]

export const nextChapter = (baby: Baby): Chapter | undefined => catalogue.chapters[baby.chapter.index + 1]

const seriesOf = (chapter: Chapter | undefined): Serie[] =>
  (chapter?.series ?? []).flatMap((id) => serieById.get(id) ?? [])

/** Series that may still be begun, the one on offer first. */
export const openSeries = (baby: Baby): Serie[] => {
  const progress = allergensProgress(baby)
  const isAllergic = allergicTo(baby)
  return seriesOf(chapterOf(baby)).filter(
    ({ id }) =>
      progress[allergenOfSerie(id)] !== 'done' && !isAllergic.serie(id) && !baby.chapter.skippedSeries.includes(id),
  )
}

const cookedMeals = (baby: Baby, chapter: Chapter, eaten: Eaten): string[] => {
  // A set, because a meal listed by the chapter and also by one of its series must count once
  // towards completion.
  const meals = new Set([...chapter.recipes, ...seriesOf(chapter).flatMap(({ recipes }) => recipes)])
  return [...meals].filter((id) => eaten.recipe(id, baby.chapter.startedAt))
}

export const chapterState = (baby: Baby) => {
  const chapter = chapterOf(baby)
  if (!chapter) return null
  const eaten = eatenBy(baby)
  const cooked = cookedMeals(baby, chapter, eaten)
  const running = runningSerie(baby, eaten)
  const isProposed = mayPropose(baby)
  return {
    chapter,
    cooked,
    isCompleted: cooked.length >= chapter.completionQuantity,
    openMeals: chapter.recipes.filter(
      (id) => !cooked.includes(id) && !baby.chapter.discarded.includes(id) && isProposed(id),
    ),
    running,
    offered: running ? undefined : openSeries(baby)[0],
  }
}

/** Foods that the baby first tasted in this chapter. */
export const newFoodsInChapter = (baby: Baby): number => {
  const first = new Map<string, string>()
  for (const { foodId, createdAt } of baby.foodLogs) {
    const earlier = first.get(foodId)
    // A food logged before the chapter and again during it keeps the earlier moment, so it does
    // not count as new.
    if (!earlier || createdAt < earlier) first.set(foodId, createdAt)
  }
  return [...first.values()].filter((createdAt) => createdAt >= baby.chapter.startedAt).length
}

/** The three meals cooked last, newest first. */
export const recentMeals = (baby: Baby): string[] => {
  const newestFirst = baby.mealLogs.toSorted((a, b) => b.createdAt.localeCompare(a.createdAt))
  // Repeats go before the cut: logs of A, A, B, C give A, B, C rather than A, B.
  return [...new Set(newestFirst.map(({ recipeId }) => recipeId))].slice(0, 3)
}
