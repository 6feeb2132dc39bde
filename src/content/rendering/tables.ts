import { PixelRatio, StyleSheet } from 'react-native'
import { aeroTheme, growth } from '@/ui'

/** Smaller than the text around it: three columns of Spanish words have to fit on a narrow phone. */
export const tableText = { fontSize: 15, lineHeight: 22 } as const

const GAP = 6
const NARROWEST_COLUMN = 72

const NARROW = /[fijlrtí.,;:()'-]/
const WIDE = /[mwMW]/

/** A little more than the word needs: a phone breaks a word that finds no room, wherever that may be. */
const widthOf = (word: string): number =>
  tableText.fontSize *
  Math.min(PixelRatio.getFontScale(), growth.reading) *
  [...word].reduce((width, letter) => width + (NARROW.test(letter) ? 0.34 : WIDE.test(letter) ? 0.88 : 0.58), 0)

export interface Column {
  /** Of the width that is left. */
  share: number
  /** Room for the longest word. */
  least: number
}

/** How columns share the width, from the texts in each row. */
export const columnsOf = (rows: readonly (readonly string[])[]): Column[] =>
  Array.from({ length: Math.max(0, ...rows.map((row) => row.length)) }, (_, column) => {
    const texts = rows.map((row) => row[column] ?? '')
    const words = texts.flatMap((text) => text.split(/\s+/))
    return {
      share: Math.min(40, Math.max(12, ...texts.map((text) => text.length))),
      least: Math.max(NARROWEST_COLUMN, 2 * GAP + Math.ceil(Math.max(...words.map(widthOf)))),
    }
  })

/** Tables fill the page; one that needs more scrolls sideways. */
export const tableStyle = (columns: readonly Column[]) =>
  ({
    flexDirection: 'column',
    width: '100%',
    minWidth: columns.reduce((width, { least }) => width + least, 0),
  }) as const

export const columnStyle = (column: Column | undefined) => ({ flexBasis: column?.least, flexGrow: column?.share })

const { borderPrimary, backgroundSecondary } = aeroTheme.colors

export const tableStyles = StyleSheet.create({
  frame: { borderWidth: 1, borderColor: borderPrimary, borderRadius: 8 },
  row: { flexDirection: 'row' },
  line: { borderTopWidth: 1, borderColor: borderPrimary },
  cell: { paddingHorizontal: GAP, paddingVertical: 8 },
  head: { backgroundColor: backgroundSecondary },
})
