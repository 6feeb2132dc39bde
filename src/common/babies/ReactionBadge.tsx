import { useMemo } from 'react'
import { View } from 'react-native'
import { selectReactions } from '@/common/reactions/answer/knowledge'
import { babiesApi, sharedByTiles, stagesApi, useShared } from '@/core/rest'
import { allergensOfMeal, answerFor, isContentKnown, type MealToJudge, possibleAllergensIn } from '@/model/allergens'
import { isOwnFood } from '@/model/foods'
import { AeroStatusBadgeComponent, type ReactionMark } from '@/ui'
import { type FoodToMark, useFoodContents } from './useFoodContents'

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
  const contentOf = useFoodContents()
  return useMemo(() => {
    const markOf = (contained: readonly string[] | undefined): ReactionMark | undefined =>
      MARKS[answerFor(contained, reactions, true)]
    return {
      markOfFood: (food: FoodToMark): ReactionMark | undefined => {
        const told = reactions.avoided.size > 0 && contentOf(food)
        if (!told) return undefined
        // It may hold anything.
        if (!isContentKnown(told) && !isOwnFood(told)) return 'allergen'
        return markOf(possibleAllergensIn(told))
      },
      markOfMeal: (meal: MealToJudge) => markOf(allergensOfMeal(meal)),
    }
  }, [reactions, contentOf])
}

type ReactionBadgeProps = { food: FoodToMark; meal?: undefined } | { meal: MealToJudge; food?: undefined }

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
