import { serieById } from '../catalogue'
import { allergenId } from '../derived/allergens'
import { runningSerie } from '../derived/chapter'
import { eatenBy } from '../derived/eaten'
import { hasReachedItsEnd, skillStates } from '../derived/skills'
import type { Baby, Occasion } from '../state/types'

const introduced = (baby: Baby, serieId: string) => {
  const id = allergenId(serieById.get(serieId)?.allergen ?? '')
  if (baby.allergenStatus[id] !== 'reported') baby.allergenStatus[id] = 'done'
}

/** What follows from any change by itself: skills that are finished, and the older chapter's series. */
export const settle = (baby: Baby, { now }: Occasion) => {
  const eaten = eatenBy(baby)
  for (const state of skillStates(baby, eaten)) {
    if (!hasReachedItsEnd(state)) continue
    state.stored.active = false
    state.stored.completedAt = now.toISOString()
    for (const { id } of state.series) introduced(baby, id)
  }

  const serie = runningSerie(baby, eaten)
  if (serie?.recipes.every(({ isDone }) => isDone)) {
    baby.chapter.serie = null
    introduced(baby, serie.id)
  }
}
