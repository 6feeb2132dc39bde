/*
 * Lays out the rows that useFactRows makes of a food's facts, each with its label beside its
 * value. The age row also carries a help button, which presents the info sheet through a ref held
 * here.
 */
import CircleAlert from 'lucide-react-native/icons/circle-alert'
import type { ReactNode } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { type TranslationKey, translate } from '@/i18n'
import { aeroTheme, Text, useBottomSheetModalRef } from '@/ui'
import { FoodInfoBottomSheet } from './FoodInfoBottomSheet'
import { type FoodFacts, useFactRows } from './facts'

const { colors, text } = aeroTheme

/** From what age a food may be offered, and what parents ask first about it. */
export function FoodAttributesV3(facts: FoodFacts) {
  const infoSheet = useBottomSheetModalRef()
  // Relies on useFactRows putting the age first. An empty age drops its row and the help button
  // with it, while the other rows and the sheet stay.
  const [age, ...others] = useFactRows(facts)
  return (
    <View style={styles.rows}>
      {age.value ? (
        <Row {...age}>
          <Pressable
            accessibilityRole="button"
            aria-label={translate('spoken.help')}
            hitSlop={13}
            onPress={() => infoSheet.current?.present()}
          >
            <CircleAlert size={18} color={colors.brandPrimary} />
          </Pressable>
        </Row>
      ) : null}
      {others.map((row) => (
        <Row key={row.label} {...row} />
      ))}
      <FoodInfoBottomSheet sheet={infoSheet} />
    </View>
  )
}

/**
 * children stands at the end of the row. The help button uses it: an icon of 18 with a hitSlop of
 * 13 on either side gives 44 to press.
 */
type RowProps = { label: TranslationKey; value: string; children?: ReactNode }

const Row = ({ label, value, children }: RowProps) => (
  <View style={styles.row}>
    <Text tx={label} style={styles.label} />
    <Text text={value} style={styles.value} />
    {children}
  </View>
)

/**
 * Spread after the theme's text styles, so these numbers win over theirs.
 */
const size = { fontSize: 13, lineHeight: 18 }

const styles = StyleSheet.create({
  rows: { gap: 4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  label: { ...text.semibold.xs, ...size, color: colors.brandPrimary },
  value: { ...text.regular.xs, ...size, flex: 1, color: colors.textLighter },
})
