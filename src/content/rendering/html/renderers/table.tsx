/*
 * Draws an HTML table as native views that scroll sideways. The tree is reduced to rows of cells,
 * the plain text of the cells determines the columns, and each cell takes its column's style while
 * the engine still draws its content.
 */
import { type CustomBlockRenderer, type TNode, TNodeChildrenRenderer } from '@native-html/render'
import { StyleSheet, View } from 'react-native'
import { SightRow } from '@/ui'
import { columnStyle, columnsOf, tableStyle, tableStyles } from '../../tables'

/**
 * Looks through wrappers such as `tbody` but not into a match, so the rows of a table nested in a
 * cell stay part of that cell.
 */
const withTag = (node: TNode, tags: readonly string[]): TNode[] =>
  node.children.flatMap((child) => (tags.includes(child.tagName ?? '') ? [child] : withTag(child, tags)))

/**
 * Joined by spaces, so neighbouring pieces `2` and `cups` are measured as two words.
 */
const textOf = (node: TNode): string => (node.type === 'text' ? node.data : node.children.map(textOf).join(' '))

export const table: CustomBlockRenderer = ({ tnode }) => {
  const rows = withTag(tnode, ['tr']).map((row) => withTag(row, ['td', 'th']))
  const columns = columnsOf(rows.map((cells) => cells.map(textOf)))
  if (columns.length === 0) return null
  return (
    <SightRow
      showsHorizontalScrollIndicator
      style={[tableStyles.frame, styles.spaced]}
      contentContainerStyle={tableStyle(columns)}
    >
      {rows.map((cells, row) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the rows of a text never move
        <View key={row} style={[tableStyles.row, row > 0 && tableStyles.line]}>
          {cells.map((cell, column) => (
            <View
              // biome-ignore lint/suspicious/noArrayIndexKey: nor do its cells
              key={column}
              style={[
                tableStyles.cell,
                columnStyle(columns[column]),
                cell.tagName === 'th' && tableStyles.head,
                cell.children.some(({ tagName }) => tagName === 'p') && styles.spacedByText,
              ]}
            >
              <TNodeChildrenRenderer tnode={cell} />
            </View>
          ))}
        </View>
      ))}
    </SightRow>
  )
}

/**
 * Paragraphs can bring their own margin below, so a cell directly holding one gets no bottom
 * padding.
 */
const styles = StyleSheet.create({ spaced: { marginBottom: 16 }, spacedByText: { paddingBottom: 0 } })
