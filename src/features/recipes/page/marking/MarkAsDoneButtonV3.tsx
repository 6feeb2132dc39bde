/*
 * Marks a meal as tried for a skill and leaves the screen shortly after. A press reports the meal
 * to analytics if it has a title, hides earlier failure toasts and then waits for markAsTried.
 * Only a truthy answer turns the button to done; otherwise it stays ready for another press.
 */
import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { useMarkAsTried } from '@/common/path'
import { POSTHOG_EVENTS, trackPostHog } from '@/core/reports'
import { whileBusy } from '@/core/store/whileBusy'
import type { TranslationKey } from '@/i18n'
import { CustomToast } from '@/ui'
import { MarkButton } from './MarkButton'

export interface MarkAsDoneButtonV3Props {
  recipeId: string
  /** For analytics, which hear nothing without it. */
  recipeTitle?: string
  label?: TranslationKey
  showsMessage?: boolean
  skillId: string
  foodsLength: number
  isFromCompletedSkill?: boolean
}

const doneTx = 'tastara.recipeDetailsScreen.actions.markAsDoneSuccess'

/** For a meal of the path: it is logged, and counts for its skill. */
export function MarkAsDoneButtonV3(props: MarkAsDoneButtonV3Props) {
  // What is left in meal, showsMessage included, is handed to markAsTried as it is; foodsLength is
  // taken out because it travels as foodsCount.
  const { recipeTitle, label = 'tastara.recipeDetailsScreen.markAsTried', foodsLength, ...meal } = props
  const navigation = useNavigation()
  const markAsTried = useMarkAsTried()
  const [isDone, setIsDone] = useState(false)

  async function mark() {
    if (recipeTitle !== undefined) {
      trackPostHog(POSTHOG_EVENTS.mealLogged, { source: 'meal-screen', recipeName: recipeTitle })
    }
    CustomToast.hideFailures()
    if (!(await whileBusy(() => markAsTried({ ...meal, doneTx, foodsCount: foodsLength })))) return
    setIsDone(true)
    // By then the parent may be somewhere else.
    setTimeout(() => navigation.isFocused() && navigation.goBack(), 1500)
  }

  // The flag showsMessage also decides the shape: with it the button is round.
  return <MarkButton label={label} isRound={meal.showsMessage} isDone={isDone} onPress={mark} />
}
