/*
 * Shows one baby as a button, in a column for the carousel or in a row for a vertical list. It is
 * given only an id, reads the record through the query, and hands the whole record to `onPress`,
 * so there is nothing to press until the record has come. Being offline disables the press, and
 * the active baby is marked through `chosen`.
 */
import { StyleSheet, View } from 'react-native'
import { useGetBabyQuery } from '@/core/rest'
import { useAppSelector } from '@/core/store'
import { getFormattedDate, isISODate, translate, useLanguage } from '@/i18n'
import type { BabyRecord } from '@/model/babies'
import { chosen, growth, Loading, spacing, Text, TouchableOpacity } from '@/ui'
import { BabyItemIcon } from './BabyItemIcon'

interface BabyItemProps {
  babyId: string
  onPress: (baby: BabyRecord) => void
  /** A row across the list instead of a column. */
  isVerticalList?: boolean
}

export const BabyItem = ({ babyId, onPress, isVerticalList = false }: BabyItemProps) => {
  // `currentData` is empty while a new id loads, whereas `data` would go on showing the baby
  // before it.
  const { currentData: baby } = useGetBabyQuery(babyId)
  const isOffline = useAppSelector((state) => state.ui.isOffline)
  // Compared inside the selector, so that a change of the active baby redraws through it only the
  // items whose answer flips.
  const isActive = useAppSelector((state) => state.babies.activeBabyId === babyId)
  useLanguage()
  if (!baby) return <Loading size="large" />
  // In a row this is `false`, which a style array skips.
  const centred = !isVerticalList && styles.centred

  return (
    <TouchableOpacity
      accessibilityRole="button"
      {...chosen(isActive)}
      disabled={isOffline}
      onPress={() => onPress(baby)}
      style={[styles.cell, isVerticalList ? styles.row : styles.column]}
    >
      <BabyItemIcon icon={baby.icon} colour={baby.colour} size={60} borderWidth={3} />
      <View style={isVerticalList ? styles.beside : styles.below}>
        <Text variant="bodyEmphasized" numberOfLines={1} style={centred}>
          {baby.name || translate('common.emptyBabyName')}
        </Text>
        <Text variant="footnote" maxFontSizeMultiplier={growth.mark} style={[styles.date, centred]}>
          {isISODate(baby.dob) ? getFormattedDate(baby.dob) : ''}
        </Text>
      </View>
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  cell: { flex: 1, alignItems: 'center', paddingVertical: spacing.extraSmall },
  row: { flexDirection: 'row', paddingHorizontal: spacing.large, gap: spacing.medium },
  column: { justifyContent: 'center' },
  beside: { flex: 1 },
  below: { alignSelf: 'stretch' },
  centred: { textAlign: 'center' },
  date: { marginBottom: spacing.tiny },
})
