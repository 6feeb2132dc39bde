/*
 * Lists three kinds of facts, each with a label and an explanation, in a sheet that can be closed.
 * It holds no open state: its owner passes a ref and presents the sheet through it.
 */
import type { RefObject } from 'react'
import { StyleSheet, View } from 'react-native'
import { translate, useLanguage } from '@/i18n'
import { type SheetHandle, Text } from '@/ui'
import { ClosableSheet } from '../../ClosableSheet'

/**
 * Each name makes two text keys: `ironRich` leads to `foodInfoSheet.ironRich` and
 * `foodInfoSheet.ironRichDesc`. A name added here needs both.
 */
const facts = ['ageSuggestion', 'ironRich', 'commonAllergen'] as const

/** Explains what stands in the box of a food's facts. */
export function FoodInfoSheet({ ref }: { ref: RefObject<SheetHandle | null> }) {
  useLanguage()
  return (
    <ClosableSheet ref={ref} accessibilityLabel={translate('tastara.foodDetailsScreen.foodInfo.title')}>
      <View style={styles.rows}>
        {facts.map((fact) => (
          <View key={fact} style={styles.row}>
            <Text weight="medium" tx={`foodInfoSheet.${fact}`} style={styles.label} />
            <Text variant="footnote" tx={`foodInfoSheet.${fact}Desc`} style={styles.text} />
          </View>
        ))}
      </View>
    </ClosableSheet>
  )
}

const styles = StyleSheet.create({
  rows: { gap: 16, paddingTop: 12 },
  row: { flexDirection: 'row', gap: 8 },
  label: { width: '30%' },
  text: { flex: 1 },
})
