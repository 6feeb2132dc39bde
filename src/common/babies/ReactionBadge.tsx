import { useMemo } from 'react'
import { View } from 'react-native'
import { selectReactions } from '@/common/reactions/answer/knowledge'
import { babiesApi, sharedByTiles, stagesApi, useShared } from '@/core/rest'
import { allergensOfMeal, answerFor, type FoodToJudge, type MealToJudge, possibleAllergensIn } from '@/model/allergens'
import { AeroStatusBadgeComponent, type ReactionMark } from '@/ui'

const { getCurrentSkills } = stagesApi.endpoints
const { getBaby } = babiesApi.endpoints

const reactionsOfActive = sharedByTiles(
  {
    getCurrentSkills: (babyId) => getCurrentSkills.initiate({ babyId }),
    getBaby: (babyId) => getBaby.initiate(babyId),
  },
  selectReactions,
)

const MARKS = { allergic: 'babyAllergic', suspected: 'suspected', fine: undefined, notKnown: undefined } as const

/** The mark of a food or a meal that the active baby reacts to, for lists whose cards bear it themselves. */
export function useReactionMarks() {
  const reactions = useShared(reactionsOfActive, (all) => all)
  return useMemo(() => {
    const markOf = (contained: readonly string[] | undefined): ReactionMark | undefined =>
      MARKS[answerFor(contained, reactions, true)]
    return {
      markOfFood: (food: FoodToJudge) => markOf(possibleAllergensIn(food)),
      markOfMeal: (meal: MealToJudge) => markOf(allergensOfMeal(meal)),
    }
  }, [reactions])
}

type ReactionBadgeProps = { food: FoodToJudge; meal?: undefined } | { meal: MealToJudge; food?: undefined }

/** The same as a badge, for every tile that the kit's cards don't draw. */
export function ReactionBadge({ food, meal }: ReactionBadgeProps) {
  const { markOfFood, markOfMeal } = useReactionMarks()
  const mark = food ? markOfFood(food) : markOfMeal(meal)
  if (!mark) return null
  // The badge stands at the upper edge of a row by itself.
  return (
    <View>
      <AeroStatusBadgeComponent status={mark} withText />
    </View>
  )
}
