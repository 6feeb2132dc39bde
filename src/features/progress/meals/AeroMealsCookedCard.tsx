/*
 * Draws one meal as a full-width card: a pressable picture with badges laid over it, and the title
 * below. It holds no state and fetches nothing, so the parent decides through `wentWell` and
 * `allergens` which badges have something to show.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { ReactionBadge } from '@/common/babies'
import { AeroStatusBadgeComponent, aeroTheme, Image, imageRegistry, Text } from '@/ui'

interface AeroMealsCookedCardProps {
  title: string
  image?: { url?: string; alt?: string }
  /** Undefined as long as they aren't known. */
  allergens: readonly string[] | undefined
  wentWell: boolean
  onPress: () => void
}

/**
 * Only the picture reacts to a press, since the title stands outside the `Pressable`. Its spoken
 * label falls back to the title when there is no image or no `alt`.
 */
export const AeroMealsCookedCard = ({ title, image, allergens, wentWell, onPress }: AeroMealsCookedCardProps) => (
  <View style={styles.card}>
    <Pressable
      accessibilityRole="button"
      aria-label={image?.alt ?? title}
      onPress={onPress}
      style={({ pressed }) => pressed && styles.pressed}
    >
      <Image uri={image?.url} source={imageRegistry.foodIconPlaceholder} style={styles.picture} />
      <View style={styles.badges}>
        {wentWell && <AeroStatusBadgeComponent status="tried" withText />}
        <ReactionBadge meal={{ allergens }} />
      </View>
    </Pressable>
    <Text text={title} style={styles.title} />
  </View>
)

const { colors, text } = aeroTheme

/**
 * `overflow: 'hidden'` clips the square picture to the card's rounded corners. The picture's
 * height of 164 is also the height of the placeholders in `ListPage`, so keep the two alike.
 */
const styles = StyleSheet.create({
  card: {
    width: '100%',
    borderWidth: 0.5,
    borderRadius: 16,
    borderColor: colors.borderSecondary,
    backgroundColor: colors.backgroundSecondary,
    overflow: 'hidden',
  },
  pressed: { opacity: 0.85 },
  picture: { width: '100%', height: 164, backgroundColor: colors.backgroundTertiary },
  badges: { position: 'absolute', top: 14, left: 14, flexDirection: 'row', gap: 4 },
  title: { ...text.semibold.lg, paddingHorizontal: 16, paddingVertical: 24, color: colors.textDarker },
})
