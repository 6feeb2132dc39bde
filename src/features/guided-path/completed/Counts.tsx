/*
 * Shows two figures side by side, foods and meals, each with an icon and a label that the caller
 * chooses. A figure that isn't known yet is replaced by a loading sign, each on its own, so one
 * can appear before the other.
 */
import CookingPot from 'lucide-react-native/icons/cooking-pot'
import { StyleSheet, View } from 'react-native'
import type { TranslationKey } from '@/i18n'
import { aeroTheme, type Drawing, foodDrawings, Loading, Text } from '@/ui'

/** Undefined as long as it isn't known. */
type Value = number | string | undefined

interface CountsProps {
  foods: Value
  meals: Value
  labels: { foods: TranslationKey; meals: TranslationKey }
}

/** What the baby has tried in the stage that ends. */
export const Counts = ({ foods, meals, labels }: CountsProps) => (
  <View style={styles.counts}>
    <Count Icon={foodDrawings.carrot} value={foods} label={labels.foods} />
    <Count Icon={CookingPot} value={meals} label={labels.meals} />
  </View>
)

/**
 * Compares with undefined and not by truthiness, so a count of 0 is shown as "0" and doesn't load
 * forever.
 */
const Count = ({ Icon, value, label }: { Icon: Drawing; value: Value; label: TranslationKey }) => (
  <View accessible style={styles.count}>
    <View style={styles.number}>
      <Icon width={32} height={32} color={colors.brandPrimary} />
      {value === undefined ? <Loading /> : <Text text={String(value)} style={styles.figure} />}
    </View>
    <Text tx={label} style={styles.label} />
  </View>
)

/**
 * Declared below its use, which works because the components read it only when they render, after
 * the module has run.
 */
const { colors, text } = aeroTheme

/**
 * Each count grows to 180 at most, so on wide screens the pair stays within 360 in the centre.
 */
const styles = StyleSheet.create({
  counts: { flexDirection: 'row', alignSelf: 'stretch', justifyContent: 'center' },
  count: { flex: 1, maxWidth: 180, alignItems: 'center', gap: 4, paddingHorizontal: 8 },
  number: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 6 },
  figure: { ...text.bold['5xl'], color: colors.brandPrimary },
  label: { ...text.regular.base, textAlign: 'center', color: colors.textLighter },
})
