import { StyleSheet } from 'react-native'
import { getScreenWidth } from '@/platform'
import { aeroTheme } from '@/ui'

const NARROWEST_COLUMN = 96

/** Tables fill the page; one with many columns scrolls sideways. */
export const tableWidth = (columns: number): number => Math.max(getScreenWidth() - 34, columns * NARROWEST_COLUMN)

/** How columns share the width, from the lengths of the texts in each row. */
export const columnShares = (rows: readonly (readonly number[])[]): number[] =>
  Array.from({ length: Math.max(0, ...rows.map((row) => row.length)) }, (_, column) =>
    Math.min(40, Math.max(12, ...rows.map((row) => row[column] ?? 0))),
  )

/** Room for a short word, and a share of what is left. */
export const columnStyle = (share: number | undefined) => ({ flexBasis: 72, flexGrow: share })

const { borderPrimary, backgroundSecondary } = aeroTheme.colors

export const tableStyles = StyleSheet.create({
  frame: { borderWidth: 1, borderColor: borderPrimary, borderRadius: 8 },
  row: { flexDirection: 'row' },
  line: { borderTopWidth: 1, borderColor: borderPrimary },
  cell: { paddingHorizontal: 12, paddingVertical: 8 },
  head: { backgroundColor: backgroundSecondary },
})
