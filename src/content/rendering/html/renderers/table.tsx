import { type CustomBlockRenderer, type TNode, TNodeChildrenRenderer } from '@native-html/render'
import { ScrollView, StyleSheet, View } from 'react-native'
import { getScreenWidth } from '@/platform'
import { aeroTheme } from '@/ui'

const withTag = (node: TNode, tags: readonly string[]): TNode[] =>
  node.children.flatMap((child) => (tags.includes(child.tagName ?? '') ? [child] : withTag(child, tags)))

const lengthOf = (node: TNode): number =>
  node.type === 'text' ? node.data.length : node.children.reduce((length, child) => length + lengthOf(child), 0)

const NARROWEST = 96

/** Columns share the width by the length of their texts; a table with many of them scrolls sideways. */
const columnShares = (rows: TNode[][]): number[] =>
  Array.from({ length: Math.max(...rows.map((row) => row.length)) }, (_, column) =>
    Math.min(40, Math.max(12, ...rows.map((row) => (row[column] ? lengthOf(row[column]) : 0)))),
  )

export const table: CustomBlockRenderer = ({ tnode }) => {
  const rows = withTag(tnode, ['tr']).map((row) => withTag(row, ['td', 'th']))
  if (rows.length === 0) return null
  const shares = columnShares(rows)
  const width = Math.max(getScreenWidth() - 32, shares.length * NARROWEST)
  return (
    <ScrollView horizontal style={styles.frame} showsHorizontalScrollIndicator={width > getScreenWidth()}>
      <View style={{ width }}>
        {rows.map((cells, row) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the rows of a text never move
          <View key={row} style={[styles.row, row > 0 && styles.line]}>
            {cells.map((cell, column) => (
              <View
                // biome-ignore lint/suspicious/noArrayIndexKey: nor do its cells
                key={column}
                style={[styles.cell, { flexGrow: shares[column] }, cell.tagName === 'th' && styles.head]}
              >
                <TNodeChildrenRenderer tnode={cell} />
              </View>
            ))}
          </View>
        ))}
      </View>
    </ScrollView>
  )
}

const { borderPrimary, backgroundSecondary } = aeroTheme.colors

const styles = StyleSheet.create({
  frame: { marginBottom: 16, borderWidth: 1, borderColor: borderPrimary, borderRadius: 8 },
  row: { flexDirection: 'row' },
  line: { borderTopWidth: 1, borderColor: borderPrimary },
  cell: { flexBasis: 0, paddingHorizontal: 12, paddingVertical: 8 },
  head: { backgroundColor: backgroundSecondary },
})
