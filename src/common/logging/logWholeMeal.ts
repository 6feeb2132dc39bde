import { forBaby } from '@/common/babies'
import type { WatchBadges } from '@/common/milestones'
import { openTracker } from '@/core/navigation'
import type { AnsweredFood } from '@/core/rest'
import { whileBusy } from '@/core/store/whileBusy'
import { translate } from '@/i18n'
import { CustomToast } from '@/ui'
import { sendMealLog } from './sendMealLog'

type Send = Parameters<typeof sendMealLog<readonly AnsweredFood[]>>[2]

/**
 * Logs a meal with all its foods, shows the way to the tracker and looks for badges. Answers whether it is stored; the
 * caller tells of a refusal. `isBrief` leaves out that the meal can be noted on there.
 */
export async function logWholeMeal(
  babyId: string,
  recipeId: string,
  watchBadges: WatchBadges,
  send: Send,
  isBrief = false,
): Promise<boolean> {
  const showBadges = watchBadges()
  const foods = await whileBusy(() => sendMealLog(babyId, recipeId, send))
  if (!foods) return false
  showBadges(foods)
  const details = translate('common.ingredientsTracked.description')
  const count = translate('common.ingredientsTracked.title', { ingredients: foods.length })
  // The service may not have said which foods they are.
  const [text1, text2] = foods.length === 0 ? [details] : isBrief ? [count] : [count, details]
  CustomToast.show({
    type: 'logRecipe',
    about: 'logged meal',
    text1,
    text2,
    action: { text: translate('common.ingredientsTracked.cta'), onPress: forBaby(babyId, openTracker) },
  })
  return true
}
