/*
 * Draws a carrot beside the number of foods and the word for them, read out as one element.
 */
import { StyleSheet, View } from 'react-native'
import { translate, useLanguage } from '@/i18n'
import { aeroTheme, foodDrawings, growth, Text } from '@/ui'

/** How many foods a meal is made of; without a number where that isn't known. */
export function FoodCount({ count }: { count: number | undefined }) {
  // Ties the row to the language, as `translate` is a plain call.
  useLanguage()
  // A count of 0 still shows its number; only undefined leaves the word alone.
  const word = translate('orvanta.foods')
  return (
    <View accessible style={styles.row}>
      <foodDrawings.carrot width={18} height={18} color={colors.textLighter} />
      <Text
        maxFontSizeMultiplier={growth.mark}
        text={count === undefined ? word : `${count} ${word}`}
        style={styles.text}
      />
    </View>
  )
}

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { ...text.regular.sm, color: colors.textLighter },
})
