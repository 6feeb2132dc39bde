import { storedFoodLogs } from '@/common/logging/storedFoodLogs'
import { store } from '@/core/store'
import { translate } from '@/i18n'
import { type FoodLog, readFoodLogs } from '@/model/logs'
import type { Outcome } from '@/ui'
import { reactionsNow } from '../answer/reactionsNow'
import { untilJudged } from './askAboutReactions'

/**
 * For logs that are to go: with them would go a reaction that nobody has judged yet, and its allergen would count as one
 * without any. So the parent is asked first, also about what the other one has logged a moment ago. True when the logs can
 * go; otherwise why not, or false when nobody can tell.
 */
export async function judgedFirst(
  babyId: string,
  isMeant: (log: FoodLog) => boolean,
  judged: readonly string[] = [],
): Promise<Outcome> {
  const { foods } = await storedFoodLogs(babyId)
  if (!foods) return false
  const reacted = readFoodLogs(foods).filter(
    (log) => log.reactions.length > 0 && log.customTitle === undefined && isMeant(log),
  )
  if (reacted.length === 0) return true
  if (!(await reactionsNow(babyId))) return false
  const open = store.getState().openReactions.byBaby[babyId]?.open ?? []
  const unjudged = open.filter(
    ({ name }) => !judged.includes(name) && reacted.some(({ id }) => name.startsWith(`${id} `)),
  )
  if (unjudged.length === 0) return true
  if (!(await untilJudged(babyId, unjudged))) {
    return translate('tastara.recipesDisplayAllergenSeriesActions.judgeFirst')
  }
  // The other parent may have told of another one while the question stood open.
  return judgedFirst(babyId, isMeant, [...judged, ...unjudged.map(({ name }) => name)])
}
