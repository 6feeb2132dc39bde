/*
 * Shows a food as a picture with its title, type and marks, and at most a small control in the
 * upper right corner. `badgesOf` decides from the props which marks apply and which of them
 * deserve their word; the card then drops the words if its width leaves no room beside a button.
 * The controls lie next to the pressable area and not inside it, so pressing one of them doesn't
 * press the card too.
 */
import { memo } from 'react'
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { capitalizeFirstLetter } from '@/model/texts'
import { AeroStatusBadgeComponent, type ReactionMark } from '../badges/AeroStatusBadgeComponent'
import { Image } from '../pictures/Image'
import { imageRegistry } from '../pictures/imageRegistry'
import { chosen } from '../selection/chosen'
import { Text } from '../text/Text'
import { aeroTheme } from '../tokens/aero'
import { FavouriteButton, RemoveButton, SelectionMark, WORD_AND_BUTTON } from './cardButtons'

const { colors, text } = aeroTheme

export interface AeroFoodCardProps {
  /** An address or a picture of the registry; without one the placeholder shows. */
  src?: string | number | null
  /**
   * In points, 100 by default. The picture's height follows from it, 88 for a width of 100, and so
   * does the decision whether words fit.
   */
  width?: number
  title: string
  titleLines?: number
  foodType?: string
  isTried?: boolean
  isAllergen?: boolean
  isHighRisk?: boolean
  /** Undefined as long as it isn't known. Never left out, so that no list forgets the mark. */
  reaction: ReactionMark | undefined
  /** Writes out the "tried" mark beside others. */
  expandBadges?: boolean
  /**
   * This control, the selection mark and the remove button share one corner, so a card has a place
   * for only one of them at a time.
   */
  showFavouriteButton?: boolean
  isFavourite?: boolean
  onFavouritePress?: () => void
  /** Shows whether the card is selected; pressing the card is to change it. */
  selectionMode?: boolean
  isSelected?: boolean
  /**
   * Its presence is what shows the remove button; it also costs the allergen mark its word.
   */
  onDeletePress?: () => void
  isDeleting?: boolean
  /**
   * Without it the card is disabled and isn't announced as a button.
   */
  onPress?: () => void
  style?: StyleProp<ViewStyle>
}

/** Which marks a food bears, and whether each has the room for its word. */
function badgesOf(props: AeroFoodCardProps) {
  const { isTried, isAllergen, isHighRisk, reaction, expandBadges, onDeletePress } = props
  // Leaves `isTried` out on purpose of the one use it has: it tells whether the "tried" mark would
  // stand without company.
  const isAlone = !isAllergen && !isHighRisk && !reaction
  // The order here is the order on screen. A reaction replaces the allergen mark instead of
  // joining it. A food that is tried and an allergen gets two marks without words; with
  // `expandBadges` the first one gets its word back. Props left out give false or undefined, which
  // the filter removes.
  return [
    isTried && ({ status: 'tried', withText: expandBadges || isAlone } as const),
    isAllergen && !reaction && ({ status: 'allergen', withText: !onDeletePress && !isTried } as const),
    isHighRisk && ({ status: 'highRisk', withText: !isTried && !reaction } as const),
    reaction && ({ status: reaction, withText: !isTried && !isHighRisk } as const),
  ].filter((badge) => badge !== false && badge !== undefined)
}

/**
 * `memo` compares the props shallowly: a list that passes a new callback or style object in every
 * render draws all its cards again.
 */
export const AeroFoodCard = memo(function AeroFoodCard(props: AeroFoodCardProps) {
  const {
    src,
    width = 100,
    title,
    titleLines = 1,
    foodType,
    showFavouriteButton,
    isFavourite,
    onFavouritePress,
  } = props
  const { selectionMode, isSelected = false, onDeletePress, isDeleting, onPress, style } = props
  // With `||` an empty address falls back to the placeholder just as null does. The result is a
  // string for an address or else a picture of the registry, and the two go to different props of
  // `Image`.
  const picture = src || imageRegistry.foodIconPlaceholder
  const badges = badgesOf(props)
  const hasButton = Boolean(showFavouriteButton || selectionMode || onDeletePress)
  // `WORD_AND_BUTTON` is 144, or 164 with large text. A card of 150 with a button therefore shows
  // words only at normal text size; without a button any width will do.
  const hasRoom = !hasButton || width >= WORD_AND_BUTTON
  return (
    <View style={[{ width }, style]}>
      <Pressable
        accessibilityRole={onPress ? 'button' : undefined}
        {...chosen(selectionMode ? isSelected : undefined)}
        disabled={!onPress}
        onPress={onPress}
        style={({ pressed }) => pressed && styles.pressed}
      >
        <View style={[styles.picture, { height: 0.88 * width }]}>
          <Image
            {...(typeof picture === 'string' ? { uri: picture } : { source: picture })}
            recyclingKey={typeof picture === 'string' ? picture : title}
            style={StyleSheet.absoluteFill}
          />
        </View>
        <Text numberOfLines={titleLines} text={title} style={styles.title} />
        {foodType ? <Text numberOfLines={1} text={capitalizeFirstLetter(foodType)} style={styles.type} /> : null}
        {badges.length > 0 && (
          <View style={[styles.badges, hasButton && styles.besideButton]}>
            {badges.map((badge) => (
              <AeroStatusBadgeComponent
                key={badge.status}
                status={badge.status}
                withText={badge.withText && hasRoom}
                size="sm"
              />
            ))}
          </View>
        )}
      </Pressable>
      {showFavouriteButton && (
        <View style={styles.corner}>
          <FavouriteButton title={title} isFavourite={isFavourite} onPress={onFavouritePress} />
        </View>
      )}
      {selectionMode && (
        <View style={[styles.corner, styles.mark]}>
          <SelectionMark isSelected={isSelected} />
        </View>
      )}
      {onDeletePress && (
        <View style={styles.corner}>
          <RemoveButton title={title} isLoading={isDeleting} onPress={onDeletePress} />
        </View>
      )}
    </View>
  )
})

/**
 * The 40 in `besideButton` is the corner's offset of 12 plus the 28 of `CARD_BUTTON`: marks wrap
 * before they run under the control. The selection mark takes no touches, so a press on it goes to
 * the card below.
 */
const styles = StyleSheet.create({
  pressed: { opacity: 0.8 },
  picture: { borderRadius: 16, overflow: 'hidden', backgroundColor: colors.backgroundSecondary },
  title: { ...text.semibold.base, color: colors.brandPrimary, marginTop: 8 },
  type: { ...text.regular.sm, color: colors.textLighter },
  badges: { position: 'absolute', top: 12, left: 12, right: 0, flexDirection: 'row', flexWrap: 'wrap', gap: 4 },
  besideButton: { right: 40 },
  corner: { position: 'absolute', top: 12, right: 12 },
  mark: { pointerEvents: 'none' },
})
