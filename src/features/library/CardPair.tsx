/*
 * Turns a list of pages into rows of two and draws such a row. The row's id and kind let a list
 * tell it from other rows.
 */
import { StyleSheet, View } from 'react-native'
import { LibraryCard } from '@/common/library'
import type { LibraryPage } from '@/content'

export type PairRow = { id: string; kind: 'pair'; pair: readonly LibraryPage[] }

/** Pages two by two; those of a kind that the app doesn't know are left out. */
export function inPairs(pages: readonly LibraryPage[], name: string): PairRow[] {
  const shown = pages.filter((page) => page.sys?.id)
  // Each even index opens a row: five pages give rows from 0, 2 and 4, the last with one page. The
  // row's id comes from its first page.
  return shown.flatMap((page, index) =>
    index % 2 ? [] : [{ id: `${name}/${page.sys.id}`, kind: 'pair' as const, pair: shown.slice(index, index + 2) }],
  )
}

/**
 * An empty half beside a lone card keeps it from stretching across the row.
 */
export const CardPair = ({ pair }: { pair: readonly LibraryPage[] }) => (
  <View style={styles.row}>
    {pair.map((page) => (
      <View key={page.sys.id} style={styles.half}>
        <LibraryCard page={page} width="100%" />
      </View>
    ))}
    {pair.length === 1 && <View style={styles.half} />}
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, paddingHorizontal: 16, paddingBottom: 12 },
  half: { flex: 1 },
})
