/*
 * Lists age, cooking time and yield as rows of label and value, leaving out those without a value.
 */
import { StyleSheet, View } from 'react-native'
import type { RecipeContent } from '@/model/records'
import { aeroTheme, Text } from '@/ui'

const { colors, text } = aeroTheme

type RecipeOverviewV3Props = Partial<Pick<RecipeContent, 'age' | 'cookTime' | 'recipeYield'>>

/** For whom, how long, how much; only what is known. */
export function RecipeOverviewV3({ age, cookTime, recipeYield }: RecipeOverviewV3Props) {
  const rows = [
    ['common.age', age],
    ['common.cookTime', cookTime],
    ['common.yield', recipeYield],
  ] as const
  // A missing or empty value gives an empty array, which flatMap drops, and what is left has its
  // value typed as present.
  const given = rows.flatMap(([label, value]) => (value ? [{ label, value }] : []))
  return (
    <View style={styles.rows}>
      {given.map(({ label, value }) => (
        <View key={label} style={styles.row}>
          <Text tx={label} style={styles.label} />
          <Text text={value} style={styles.value} />
        </View>
      ))}
    </View>
  )
}

/**
 * The line height feeds the minimum height of the rows: three lines of 18 and two gaps of 4 make
 * 62.
 */
const size = { fontSize: 13, lineHeight: 18 }

const styles = StyleSheet.create({
  // Keeps what follows in place until the rows are known.
  rows: { minHeight: 62, gap: 4 },
  row: { flexDirection: 'row', gap: 8 },
  label: { ...text.semibold.xs, ...size, flex: 1, color: colors.brandPrimary },
  value: { ...text.regular.xs, ...size, flex: 1, color: colors.textLighter },
})
