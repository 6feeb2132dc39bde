/*
 * Shows one food with a wide picture, its name and category, a badge for reactions and a heart.
 * The texts, the picture and the action of a tap come from the caller, while the heart reads and
 * changes the favourites by itself through the food.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { ReactionBadge } from '@/common/babies'
import { useFoodFavourites } from '@/common/favourites'
import { tellIfRefused } from '@/common/tellIfRefused'
import type { KnownFood } from '@/model/foods'
import { aeroTheme, Image, Text } from '@/ui'
import { FavouriteButton } from '@/ui/cards/cardButtons'

interface FoodItemProps {
  food: KnownFood
  title: string
  category: string
  image: string
  onPress: () => void
}

/** A food as large as the page is wide. */
export function FoodItem({ food, title, category, image, onPress }: FoodItemProps) {
  const { isFavourite, apiToggleFavourite } = useFoodFavourites({ food })
  // The toggle's result is awaited and handed to tellIfRefused, together with a label that names
  // the food by its id.
  const toggle = async () => {
    tellIfRefused(await apiToggleFavourite(), `heart ${food.id}`)
  }
  // The heart lies beside the Pressable, not in it: a tap on it doesn't open the food, and a
  // screen reader finds two separate buttons. The badge lies inside, so a tap there opens the
  // food.
  return (
    <View>
      <Pressable accessibilityRole="button" onPress={onPress} style={({ pressed }) => pressed && styles.pressed}>
        <View style={styles.picture}>
          <Image uri={image} style={StyleSheet.absoluteFill} />
        </View>
        <Text numberOfLines={2} text={title} style={styles.title} />
        <Text text={category} style={styles.category} />
        <View style={styles.mark}>
          <ReactionBadge food={food} />
        </View>
      </Pressable>
      <View style={styles.heart}>
        <FavouriteButton title={title} isFavourite={isFavourite} onPress={toggle} />
      </View>
    </View>
  )
}

const { colors, text } = aeroTheme

/**
 * The picture's height follows from its width: 320 wide makes 200 high. Badge and heart are laid
 * over its upper corners, which works because the picture comes first in both of their parents.
 */
const styles = StyleSheet.create({
  pressed: { opacity: 0.85 },
  picture: {
    width: '100%',
    aspectRatio: 1.6,
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: colors.backgroundTertiary,
  },
  title: { ...text.bold.lg, marginTop: 12, color: colors.brandPrimary },
  category: { ...text.regular.base, color: colors.textLighter },
  mark: { position: 'absolute', top: 12, left: 12 },
  heart: { position: 'absolute', top: 12, right: 12 },
})
