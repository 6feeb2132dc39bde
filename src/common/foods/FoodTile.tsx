/*
 * Draws a food as one of two tiles side by side, with its picture, reaction badge, title and some
 * lines of text. A press hands the whole food back to the caller, while the heart is a
 * `LikeButton` that looks after itself. Foods that a parent typed in, and the entry for adding
 * one, take paths of their own. The tile is memoized, so it depends on callers passing the same
 * `food` object and the same `onPress` from one drawing to the next.
 */
import { memo } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { ReactionBadge } from '@/common/babies'
import { useLanguage } from '@/i18n'
import { isOwnFood, OTHER_FOOD_ID_CONTENTFUL, type PickedFood } from '@/model/foods'
import { colors, Image, imageRegistry, Text } from '@/ui'
import { useFrameWidth } from '@/ui/hooks/useFrameWidth'
import { LikeButton } from './LikeButton'

interface FoodTileProps {
  food: PickedFood
  /** One function for all tiles of a list, so that none is drawn again in vain. */
  onPress: (food: PickedFood) => void
  /**
   * Shown unless set to false. The entry for adding one's own food ignores this and shows its
   * invitation instead of a category.
   */
  showCategory?: boolean
  /** Further lines below the texts. */
  accentedLabel?: string
  /**
   * Comes after `accentedLabel`; an empty text leaves out the line in both cases.
   */
  primaryLabel?: string
  /** Width over height of the picture. */
  imageAspectRatio?: number
}

/** A food in a list of two columns. What a parent typed in has neither a picture nor a heart. */
export const FoodTile = memo(function FoodTile(props: FoodTileProps) {
  const { food, onPress, showCategory = true, imageAspectRatio = 1.5 } = props
  const { accentedLabel, primaryLabel } = props
  // Half the frame less 24, which leaves 48 across both columns for margins and the gap. A frame
  // of 390 gives a tile of 171 and, at the default ratio of 1.5, a picture 114 high.
  const width = useFrameWidth() / 2 - 24
  // Decides two things: no picture address is passed, so the placeholder stands in, and the heart
  // is left out.
  const isOwn = isOwnFood(food)
  const picture = isOwn ? undefined : food.image?.sizes?.lg
  // `memo` holds back drawings that come from the parent with unchanged props, so the tile has to
  // follow the language itself.
  useLanguage()
  return (
    <View style={{ width }}>
      <Pressable
        accessibilityRole="button"
        onPress={() => onPress(food)}
        style={({ pressed }) => pressed && styles.pressed}
      >
        <View style={[styles.picture, { height: width / imageAspectRatio }]}>
          <Image
            uri={picture}
            source={imageRegistry.foodIconPlaceholder}
            recyclingKey={food.id}
            style={StyleSheet.absoluteFill}
          />
          <View style={styles.mark}>
            <ReactionBadge food={food} />
          </View>
        </View>
        <Text variant="bodyBold" text={food.title} style={styles.title} />
        {food.id === OTHER_FOOD_ID_CONTENTFUL ? (
          <Text variant="footnote" tx="common.addYourOwn" />
        ) : (
          showCategory && <Text variant="footnote" text={food.categories?.[0]?.name ?? ''} style={styles.category} />
        )}
        {accentedLabel ? <Text variant="footnote" text={accentedLabel} /> : null}
        {primaryLabel ? <Text variant="footnote" text={primaryLabel} /> : null}
      </Pressable>
      {!isOwn && (
        <View style={styles.heart}>
          <LikeButton food={food} buttonSize={22} iconSize={14} />
        </View>
      )}
    </View>
  )
})

/**
 * The heart lies over the picture but outside the tile's `Pressable`, hence the position relative
 * to the whole tile.
 */
const styles = StyleSheet.create({
  pressed: { opacity: 0.7 },
  picture: { borderRadius: 4, overflow: 'hidden', backgroundColor: colors.palette.neutral200 },
  mark: { position: 'absolute', left: 8, bottom: 8 },
  title: { marginTop: 6 },
  category: { color: colors.palette.slate11 },
  heart: { position: 'absolute', top: 8, right: 8 },
})
