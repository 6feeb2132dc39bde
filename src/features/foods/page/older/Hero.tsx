import { StyleSheet, View } from 'react-native'
import { ReactionBadge } from '@/common/babies'
import { LikeButton } from '@/common/foods'
import { TourStep } from '@/common/tours'
import { isOwnFood, type PickedFood } from '@/model/foods'
import { FoodPicture } from '../FoodPicture'
import { ShareButton } from './ShareButton'

interface HeroProps {
  food: PickedFood
  picture?: string
  isPictureKnown?: boolean
  /** The food's page on the web. */
  url?: string
}

/** The food's picture, with the ways to share it and to keep it. What the parent typed in has neither. */
export function Hero({ food, picture, isPictureKnown, url }: HeroProps) {
  const isOwn = isOwnFood(food)
  return (
    <View>
      <FoodPicture picture={picture} isKnown={isPictureKnown} aspectRatio={4 / 3} />
      <View style={styles.mark}>
        <ReactionBadge food={food} />
      </View>
      {url && !isOwn && (
        <View style={styles.share}>
          <ShareButton item={{ title: food.title, url }} buttonSize={28} iconSize={17} />
        </View>
      )}
      {!isOwn && (
        <View style={styles.heart}>
          <Heart food={food} />
        </View>
      )}
    </View>
  )
}

/** With the second step of the page's tour. */
function Heart({ food }: { food: PickedFood }) {
  return (
    <TourStep step={2} total={3} text="walkthrough.food_details.fav">
      <LikeButton food={food} buttonSize={28} iconSize={17} />
    </TourStep>
  )
}

const styles = StyleSheet.create({
  // Above the food's warning.
  mark: { position: 'absolute', left: 20, bottom: 60, pointerEvents: 'none' },
  share: { position: 'absolute', top: 20, left: 20 },
  heart: { position: 'absolute', top: 20, right: 20 },
})
