import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { useMarkAsTried } from '@/common/path'
import { POSTHOG_EVENTS, trackPostHog } from '@/core/reports'
import { whileBusy } from '@/core/store/whileBusy'
import { MarkButton } from './MarkButton'

interface MarkAsDoneButtonV3Props {
  recipeId: string
  recipeTitle: string
  skillId: string
  foodsLength: number
  isFromCompletedSkill?: boolean
}

/** For a meal of the path: it is logged, and counts for its skill. */
export function MarkAsDoneButtonV3({ recipeTitle, foodsLength, ...meal }: MarkAsDoneButtonV3Props) {
  const navigation = useNavigation()
  const markAsTried = useMarkAsTried()
  const [isDone, setIsDone] = useState(false)

  async function mark() {
    trackPostHog(POSTHOG_EVENTS.mealLogged, { source: 'meal-screen', recipeName: recipeTitle })
    const outcome = await whileBusy(() => markAsTried({ ...meal, foodsCount: foodsLength }))
    if (outcome === 'refused') return
    setIsDone(true)
    if (outcome === 'celebrated') return
    // By then the parent may be somewhere else.
    setTimeout(() => navigation.isFocused() && navigation.goBack(), 1500)
  }

  return <MarkButton label="tastara.recipeDetailsScreen.markAsTried" isDone={isDone} onPress={mark} />
}
