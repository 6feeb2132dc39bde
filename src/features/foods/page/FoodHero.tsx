/*
 * Lays badges over the upper left of a food's picture and an actions button over the upper right.
 * The badges join three sources: the baby's progress, the reaction marks and the food's own
 * allergens. The button appears when a handler is passed.
 */
import { StyleSheet, View } from 'react-native'
import { ActionsButton } from '@/common/actions/ActionsButton'
import { useReactionMarks } from '@/common/babies'
import { useGetProgressQuery } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { containsAllergen } from '@/model/allergens'
import { AeroStatusBadgeComponent } from '@/ui'
import { FoodPicture } from './FoodPicture'
import type { Food } from './useFood'

/** The food's picture with what the baby has to do with it. */
export const FoodHero = ({ food, onActionsPress }: { food: Food; onActionsPress?: () => void }) => (
  <View>
    <FoodPicture picture={food.picture} isKnown={food.isPictureKnown} aspectRatio={3 / 2} />
    <Badges food={food} />
    {onActionsPress && (
      <View style={styles.actions}>
        <ActionsButton onPress={onActionsPress} />
      </View>
    )}
  </View>
)

function Badges({ food }: { food: Food }) {
  const babyId = useAppSelector(selectActiveBabyId)
  // In RTK Query currentData is undefined while a new babyId loads, where data would still hold
  // the foods of the former baby.
  const { currentData: progress } = useGetProgressQuery({ babyId })
  const { markOfFood } = useReactionMarks()
  // Stays undefined without progress, so no tried badge is drawn then.
  const isTried = progress?.triedFoodIds?.includes(food.id)
  const reaction = markOfFood(food)
  // A reaction takes the place of the allergen badge, so at most two badges show. The tried badge
  // keeps its text only when it stands alone.
  const isAllergen = !reaction && containsAllergen(food)
  return (
    <View style={styles.badges}>
      {isTried && <AeroStatusBadgeComponent status="tried" withText={!isAllergen && !reaction} />}
      {isAllergen && <AeroStatusBadgeComponent status="allergen" withText />}
      {reaction && <AeroStatusBadgeComponent status={reaction} withText />}
    </View>
  )
}

/**
 * With pointerEvents none, touches on the badges go through to what lies beneath.
 */
const styles = StyleSheet.create({
  badges: { position: 'absolute', top: 20, left: 20, flexDirection: 'row', gap: 4, pointerEvents: 'none' },
  actions: { position: 'absolute', top: 20, right: 20 },
})
