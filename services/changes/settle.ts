/*
 * Closes the skills and the chapter series that the baby's eaten foods and meals complete, and
 * settles their allergens accordingly.
 */
import { runningSerie } from '../derived/chapter'
import { eatenBy } from '../derived/eaten'
import { hasReachedItsEnd, skillStates } from '../derived/skills'
import type { Baby, Occasion } from '../state/types'
import { finishAllergen, forgetUneaten } from './allergens'

/** What follows from any change by itself: skills that are finished, and the older chapter's series. */
export const settle = (baby: Baby, { now }: Occasion) => {
  const eaten = eatenBy(baby)
  for (const state of skillStates(baby, eaten)) {
    if (!hasReachedItsEnd(state)) continue
    state.stored.active = false
    state.stored.completedAt = now.toISOString()
    for (const item of state.stored.items) if (item.type === 'serie') finishAllergen(baby, item)
  }

  const { serie } = baby.chapter
  // With no result from `runningSerie` the series stays open.
  if (serie && runningSerie(baby, eaten)?.recipes.every(({ isDone }) => isDone)) {
    finishAllergen(baby, serie)
    baby.chapter.serie = null
  }
  // Comes last, so that allergens which `finishAllergen` has just put into `cookedAllergens` are
  // checked too.
  forgetUneaten(baby)
}
