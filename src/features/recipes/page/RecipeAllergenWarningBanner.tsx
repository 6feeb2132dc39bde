/*
 * Puts the allergen warning of a recipe into words and shows them on a strip of one line. The
 * wording is a function apart, because the sheet with the full warning builds its text with it
 * too, and both then say the same.
 */
import CircleAlert from 'lucide-react-native/icons/circle-alert'
import { Pressable, StyleSheet } from 'react-native'
import { translate, useLanguage } from '@/i18n'
import { namesOfAllergens } from '@/model/allergens'
import { aeroTheme, Text } from '@/ui'

const { colors, text } = aeroTheme

export interface AllergenWarning {
  allergens: readonly string[]
  /** The editors' own words. */
  warningContent?: string | null
}

export function warningText({ allergens, warningContent }: AllergenWarning): string {
  const words = (key: 'Prefix' | 'PrefixPlural' | 'Suffix') =>
    translate(`tastara.recipeDetailsScreen.allergenBottomSheet.description${key}`)
  // One allergen takes the singular beginning, two or more the plural; an empty list also reads as
  // singular.
  const beginning = words(allergens.length > 1 ? 'PrefixPlural' : 'Prefix')
  // Null, undefined and an empty string all fall back to the built sentence. The suffix is joined
  // without a space, so its translation has to bring its own punctuation or gap.
  return warningContent || `${beginning} ${namesOfAllergens(allergens).toLowerCase()}${words('Suffix')}`
}

/** The beginning of a recipe's warning in one line; a press opens all of it. */
export function RecipeAllergenWarningBanner({ onPress, ...warning }: AllergenWarning & { onPress: () => void }) {
  useLanguage()
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [styles.strip, pressed && styles.pressed]}
    >
      <CircleAlert size={16} color={colors.brandPrimary} />
      <Text numberOfLines={1} text={warningText(warning)} style={styles.text} />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  strip: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    backgroundColor: colors.warningTertiary,
  },
  pressed: { opacity: 0.8 },
  text: { ...text.semibold.xs, flex: 1, fontSize: 13, lineHeight: 18, color: colors.brandPrimary },
})
