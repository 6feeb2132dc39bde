/*
 * Shows the picture, title and first category of a food, centred on a band. It can be pressed only
 * when a handler is given, and only then has the role of a button, so one component serves both as
 * a plain heading and as a link. The badge for reactions appears only for foods that have
 * attributes.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { ReactionBadge } from '@/common/babies'
import type { PickedFood } from '@/model/foods'
import { aeroTheme, Image, imageRegistry, Text } from '@/ui'

/** The food that is being logged, and the way to its page where there is one. */
export const FoodBand = ({ food, onPress }: { food: PickedFood; onPress?: () => void }) => (
  <Pressable
    accessibilityRole={onPress && 'button'}
    disabled={!onPress}
    onPress={onPress}
    style={({ pressed }) => [styles.band, pressed && styles.pressed]}
  >
    <Image uri={food.image?.sizes?.md} source={imageRegistry.foodIconPlaceholder} style={styles.picture} />
    <Text accessibilityRole="header" text={food.title} style={styles.title} />
    {food.categories?.[0]?.name ? <Text text={food.categories[0].name} style={styles.category} /> : null}
    {food.attributes && (
      <View style={styles.mark}>
        <ReactionBadge food={food} />
      </View>
    )}
  </Pressable>
)

/**
 * Stands below the component that uses the styles, which works because they are read only at
 * rendering, when the whole module has been run.
 */
const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  band: { alignItems: 'center', padding: 16, backgroundColor: colors.brandPrimary },
  pressed: { opacity: 0.9 },
  picture: {
    width: 100,
    height: 100,
    borderRadius: 50,
    borderWidth: 3,
    borderColor: '#FFFFFF',
    backgroundColor: colors.backgroundTertiary,
  },
  title: { ...text.bold.xl, marginTop: 8, textAlign: 'center', color: '#FFFFFF' },
  category: { ...text.regular.sm, color: '#FFFFFF' },
  mark: { position: 'absolute', top: 12, left: 12 },
})
