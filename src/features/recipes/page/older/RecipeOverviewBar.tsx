/*
 * Lays out the known facts of a recipe as a row of equal cells, with the yield on a line of its
 * own below. Facts that are missing or empty take no room, so the remaining cells grow to fill the
 * row.
 */
import { StyleSheet, View } from 'react-native'
import { translate } from '@/i18n'
import type { RecipeContent } from '@/model/records'
import { colors, growth, Text, typography } from '@/ui'

type Facts = Partial<Pick<RecipeContent, 'age' | 'meal' | 'cookTime' | 'skillLevel' | 'recipeYield'>>

/**
 * This order is the order on the screen. The names are also the keys of the labels under common,
 * so a new cell needs a translation of the same name.
 */
const cells = ['age', 'meal', 'cookTime', 'skillLevel'] as const

/** For whom, when, how long, how hard; and how much it makes. Only what is known. */
export function RecipeOverviewBar({ recipeYield, ...facts }: Facts) {
  // With only age and cookTime given, this yields two cells, each half the width. The page spreads
  // the whole content into the props, but nothing beyond the names in cells is picked from facts.
  const given = cells.flatMap((name) => (facts[name] ? [{ name, value: facts[name] }] : []))
  return (
    <>
      <View style={styles.cells}>
        {given.map(({ name, value }) => (
          <View key={name} style={[styles.cell, name !== 'skillLevel' && styles.divided]}>
            <Text maxFontSizeMultiplier={growth.mark} tx={`common.${name}`} style={styles.label} />
            <Text maxFontSizeMultiplier={growth.mark} text={value} style={styles.value} />
          </View>
        ))}
      </View>
      {recipeYield ? (
        <View style={styles.yield}>
          <Text style={styles.value}>
            <Text text={`${translate('common.yield')}: `} style={styles.label} />
            {recipeYield}
          </Text>
        </View>
      ) : null}
    </>
  )
}

/**
 * One colour for all the lines, so that the borders of the row, the cells and the yield match.
 */
const line = colors.palette.neutral500

const styles = StyleSheet.create({
  cells: { flexDirection: 'row', borderTopWidth: 1, borderColor: line },
  cell: { flex: 1, paddingVertical: 4, paddingHorizontal: 4 },
  divided: { borderRightWidth: 1, borderColor: line },
  label: {
    fontFamily: typography.primary.bold,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    color: colors.palette.tertiary100,
  },
  value: {
    fontFamily: typography.primary.medium,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    color: colors.palette.primary100,
  },
  yield: { paddingVertical: 12, paddingHorizontal: 24, borderTopWidth: 1, borderBottomWidth: 1, borderColor: line },
})
