/*
 * Draws a food as a narrow tile: picture, title and an optional line of text, which together form
 * one button, with small buttons for notes and the heart on top. It fetches nothing and keeps no
 * state; the reaction, the heart's state and all handlers come from the caller. Leaving out a
 * handler for notes or the heart removes that button, whereas the tile itself stays pressable in
 * form even without `onPress`.
 */
import BookText from 'lucide-react-native/icons/book-text'
import { Pressable, StyleSheet, View } from 'react-native'
import { translate, useLanguage } from '@/i18n'
import type { ImageSizes } from '@/model/records'
import { AeroStatusBadgeComponent, colors, Icon, Image, imageRegistry, type ReactionMark, Text, typography } from '@/ui'

interface FoodIconProps {
  /**
   * Each level may be missing. Without a large size the tile has no address to load and relies on
   * the placeholder.
   */
  image?: { sizes?: Partial<ImageSizes> }
  title?: string
  /** Below the title. */
  text?: string
  onPress?: () => void
  /**
   * Sets the height as well: the tile is at least one and a half times as high as wide, so the
   * default of 110 gives 165.
   */
  tileWidth?: number
  /** Width over height of the picture. */
  aspectRatio?: number
  /** Without it there is no button for notes. */
  onNotesPress?: () => void
  /**
   * Only chooses the icon and the spoken label; it has no effect without `onFavoritePress`.
   */
  isFavorite?: boolean
  /** Without it there is no heart. */
  onFavoritePress?: () => void
  /** Follows the title when there are several. */
  occurrences?: number
  /** Undefined as long as it isn't known. Never left out, so that no list forgets the mark. */
  reaction: ReactionMark | undefined
}

/** A food as a small tile in a row that scrolls sideways. */
export function FoodIcon(props: FoodIconProps) {
  // The picture's height is width over ratio: 110 at the default ratio of 1, but 55 at a ratio of
  // 2. An `occurrences` of 1 adds nothing to the title, while 3 makes it "Egg (3)".
  const { image, title, text, onPress, tileWidth: width = 110, aspectRatio = 1, occurrences = 1 } = props
  const { onNotesPress, isFavorite = false, onFavoritePress, reaction } = props
  // Stands in for the picture's address as recycling key when there is none, so that a reused
  // image view can tell one food from the next. When empty, the title line is left out.
  const name = title ?? ''
  // Called for its effect alone: `translate` is a plain function and couldn't make the tile draw
  // again after a change of language.
  useLanguage()
  // The small buttons are siblings of the large `Pressable`, not its children. A pressable is a
  // single element to a screen reader, so buttons nested in it could be out of reach. They come
  // after it in order to lie on top.
  return (
    <View style={[styles.tile, { width, minHeight: 1.5 * width }]}>
      <Pressable accessibilityRole="button" onPress={onPress} style={({ pressed }) => pressed && styles.pressed}>
        <View style={[styles.picture, { height: width / aspectRatio }]}>
          <Image
            uri={image?.sizes?.lg}
            source={imageRegistry.foodIconPlaceholder}
            recyclingKey={image?.sizes?.lg ?? name}
            style={StyleSheet.absoluteFill}
          />
          {reaction && (
            <View style={styles.mark}>
              <AeroStatusBadgeComponent status={reaction} withText />
            </View>
          )}
        </View>
        {name !== '' && (
          <Text numberOfLines={2} text={occurrences > 1 ? `${name} (${occurrences})` : name} style={styles.title} />
        )}
        {text ? <Text numberOfLines={1} variant="footnote" text={text} style={styles.text} /> : null}
      </Pressable>
      <View style={styles.buttons}>
        {onNotesPress && (
          <Pressable
            accessibilityRole="button"
            aria-label={`${translate('common.yourNotes')}: ${name}`}
            hitSlop={8}
            onPress={onNotesPress}
            style={({ pressed }) => [styles.button, pressed && styles.pressed]}
          >
            <BookText size={12} color={colors.palette.black} />
          </Pressable>
        )}
        {onFavoritePress && (
          <Pressable
            accessibilityRole="button"
            aria-label={translate(`spoken.${isFavorite ? 'removeFavorite' : 'addFavorite'}`, { name })}
            hitSlop={8}
            onPress={onFavoritePress}
            style={({ pressed }) => [styles.button, pressed && styles.pressed]}
          >
            <Icon icon={isFavorite ? 'heartFill' : 'heart'} size={12} color={colors.palette.primary100} />
          </Pressable>
        )}
      </View>
    </View>
  )
}

/**
 * Badge and buttons are positioned absolutely, so showing or hiding them never shifts the title. A
 * button of 28 with a `hitSlop` of 8 on each side reacts over 44.
 */
const styles = StyleSheet.create({
  tile: { marginBottom: 8, marginRight: 12 },
  pressed: { opacity: 0.7 },
  picture: { borderRadius: 12, overflow: 'hidden', backgroundColor: colors.palette.neutral200 },
  mark: { position: 'absolute', left: 4, bottom: 4 },
  title: { marginTop: 6, fontFamily: typography.primary.bold, fontSize: 14, lineHeight: 18, color: colors.text },
  text: { color: colors.palette.slate11 },
  buttons: { position: 'absolute', top: 4, right: 4, flexDirection: 'row', gap: 4 },
  button: {
    width: 28,
    height: 28,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.palette.white,
    boxShadow: '0 1px 3px rgba(0, 0, 0, 0.2)',
  },
})
