/*
 * Shows a meal as a wide picture with an optional pill, a title, and up to two marks facing a row
 * of buttons. Unlike the food card it can hold several buttons at once, so it counts them and
 * keeps that much space free of marks. The card and each button have callbacks of their own, and
 * the buttons lie outside the card's pressable area. Nothing is stored here: selection, favourite
 * and loading states all come from the parent.
 */
import { memo } from 'react'
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { translate } from '@/i18n'
import { AeroStatusBadgeComponent, type ReactionMark } from '../badges/AeroStatusBadgeComponent'
import { Image } from '../pictures/Image'
import { Text } from '../text/Text'
import { aeroTheme } from '../tokens/aero'
import { CARD_BUTTON, FavouriteButton, RemoveButton, SelectionMark, WORD_AND_BUTTON } from './cardButtons'

const { colors, text } = aeroTheme
/** Of badges and buttons from the card's edge, and between the buttons. */
const EDGE = 12
const GAP = 8
/**
 * Only the full width is a string; the others are points and can be compared with the room that
 * words need.
 */
const widths = { 'full-width': '100%', lg: 390, md: 370, sm: 300 } as const

export interface AeroMealCardProps {
  size?: keyof typeof widths
  /** In place of a size. */
  width?: number
  /** Less high a picture. */
  square?: boolean
  /** The picture's address; without one the picture's place stays empty. */
  src?: string | null
  title: string
  isTried?: boolean
  /** Accepted for the lists that know it; a meal bears no mark for it. */
  isAllergen?: boolean
  /** Undefined as long as it isn't known. Never left out, so that no list forgets the mark. */
  reaction: ReactionMark | undefined
  /**
   * Shows the checkbox. Pressing it calls `selectionButtonOnPress`, while a press on the card
   * still calls `onPress`.
   */
  selectionMode?: boolean
  /**
   * Also colours the card's border, whether or not the selection mode is on.
   */
  isSelected?: boolean
  /** The card can't be pressed meanwhile. */
  selectionModeLoading?: boolean
  selectionButtonOnPress?: () => void
  showFavouriteButton?: boolean
  isFavourite?: boolean
  onFavouritePress?: () => void
  closeButton?: boolean
  /**
   * Puts a spinner in the remove button and disables it, but leaves the card itself pressable.
   */
  closeButtonLoading?: boolean
  closeButtonOnPress?: () => void
  /** A pill over the lower edge of the picture. */
  badgeText?: string
  onPress?: () => void
  /**
   * Comes last in the style array, so it can override even the width and the border of a selected
   * card.
   */
  style?: StyleProp<ViewStyle>
}

export const AeroMealCard = memo(function AeroMealCard(props: AeroMealCardProps) {
  // The defaults are worked out from top to bottom: `size` has to stand before `width`, whose
  // default reads it. A `width` that is passed in wins over any size, and a size that isn't in the
  // table ends up at the full width.
  const {
    size = 'full-width',
    width = widths[size] ?? '100%',
    square = false,
    src,
    title,
    isTried,
    reaction,
    badgeText,
    onPress,
    style,
  } = props
  const { selectionMode, isSelected = false, selectionModeLoading = false, closeButtonLoading = false } = props
  // A number and not just a yes or no, as it sets the right edge of the marks. Two buttons give 12
  // + 2 * (28 + 8) = 84: the buttons reach 76 points in from the edge, and 8 remain as a gap.
  // Without buttons the marks keep the plain 12.
  const buttons = [selectionMode, props.showFavouriteButton, props.closeButton].filter(Boolean).length
  // A width in percent can't be compared with points, so it is taken to be wide enough. Both marks
  // follow this one answer and show their words together or not at all.
  const hasRoom = !buttons || typeof width === 'string' || width >= WORD_AND_BUTTON
  // While the selection is loading only the large area is disabled. The checkbox announces that it
  // is busy but still passes its presses on, so it is up to the parent to ignore a second one.
  return (
    <View style={[styles.card, { width }, isSelected && styles.selected, style]}>
      <Pressable
        accessibilityRole={onPress ? 'button' : undefined}
        disabled={!onPress || selectionModeLoading}
        onPress={onPress}
        style={({ pressed }) => pressed && styles.pressed}
      >
        <View style={[styles.picture, { height: square ? 124 : 164 }]}>
          <Image uri={src} recyclingKey={src} style={StyleSheet.absoluteFill} />
          {badgeText ? (
            <View style={styles.pill}>
              <View style={styles.innerPill}>
                <Text text={badgeText} style={styles.pillText} />
              </View>
            </View>
          ) : null}
        </View>
        <View style={[styles.titleArea, square ? styles.squareTitleArea : null]}>
          <Text numberOfLines={2} text={title} style={[text.semibold[square ? 'base' : 'xl'], styles.title]} />
        </View>
        {isTried || reaction ? (
          <View style={[styles.badges, { right: EDGE + buttons * (CARD_BUTTON + GAP) }]}>
            {isTried && <AeroStatusBadgeComponent status="tried" withText={hasRoom} />}
            {reaction && <AeroStatusBadgeComponent status={reaction} withText={hasRoom} />}
          </View>
        ) : null}
      </Pressable>
      <View style={styles.buttons}>
        {selectionMode && (
          <Pressable
            accessibilityRole="checkbox"
            aria-label={translate('spoken.select', { name: title })}
            aria-checked={isSelected}
            aria-busy={selectionModeLoading}
            hitSlop={16}
            onPress={props.selectionButtonOnPress}
          >
            <SelectionMark isSelected={isSelected} isLoading={selectionModeLoading} />
          </Pressable>
        )}
        {props.showFavouriteButton && (
          <FavouriteButton title={title} isFavourite={props.isFavourite} onPress={props.onFavouritePress} />
        )}
        {props.closeButton && (
          <RemoveButton
            title={title}
            color={colors.brandPrimary}
            isLoading={closeButtonLoading}
            disabled={closeButtonLoading}
            onPress={props.closeButtonOnPress}
          />
        )}
      </View>
    </View>
  )
})

/**
 * The row of buttons is 'box-none': its buttons take touches, the gaps between them let the card
 * have them. The pill hangs 8 points below the picture, which therefore must not clip its content;
 * the larger top padding of `squareTitleArea` keeps a title clear of it. The marks reuse `EDGE`,
 * so they line up with the buttons.
 */
const styles = StyleSheet.create({
  card: {
    borderWidth: 1,
    borderRadius: 16,
    borderColor: colors.borderSecondary,
    backgroundColor: colors.backgroundSecondary,
    overflow: 'hidden',
  },
  selected: { borderColor: colors.brandPrimary },
  pressed: { opacity: 0.85 },
  picture: { backgroundColor: colors.backgroundTertiary },
  titleArea: { minHeight: 76, justifyContent: 'center', paddingHorizontal: 16, paddingVertical: 8 },
  squareTitleArea: { minHeight: 86, paddingTop: 16 },
  title: { color: colors.brandPrimary },
  badges: { position: 'absolute', top: EDGE, left: EDGE, flexDirection: 'row', flexWrap: 'wrap', gap: 4 },
  buttons: {
    position: 'absolute',
    top: EDGE,
    right: EDGE,
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: GAP,
    pointerEvents: 'box-none',
  },
  pill: {
    position: 'absolute',
    // No further down, where a title of two lines begins.
    bottom: -8,
    left: 8,
    minHeight: 48,
    padding: 8,
    borderRadius: 24,
    backgroundColor: colors.backgroundSecondary,
  },
  innerPill: {
    flex: 1,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: colors.warningPrimary,
    backgroundColor: colors.warningTertiary,
  },
  pillText: { ...text.regular.sm, color: colors.brandPrimary },
})
