import { AllergicMark } from '@/common/babies'
import { useReactions } from '@/common/reactions/answer'
import { type FoodToJudge, type MealToJudge, possibleAllergensIn } from '@/model/allergens'
import { AeroStatusBadgeComponent } from '@/ui'

type ProposalMarkProps = { food: FoodToJudge; meal?: undefined } | { meal: MealToJudge; food?: undefined }

/** For what stays on the home although it may have caused a reaction: a tap on it leads back to the same food. */
export function ProposalMark(props: ProposalMarkProps) {
  const { food, meal } = props
  const contained = food ? possibleAllergensIn(food) : (meal.allergens ?? [])
  const isSuspected = useReactions().answerFor(contained) === 'suspected'
  return isSuspected ? <AeroStatusBadgeComponent status="suspected" withText /> : <AllergicMark {...props} />
}
