/*
 * Draws the tables of a rich text as React Native views. The table node works out its columns from
 * the plain text of all cells and hands them down through the Columns context, because a row knows
 * only its own cells. Rows match cells to columns by position, which is what lines the cells up
 * from row to row.
 */
import type { NodeRenderer } from '@contentful/rich-text-react-renderer'
import { BLOCKS, type Block, helpers, type Inline, type Text } from '@contentful/rich-text-types'
import { Children, createContext, type ReactNode, use } from 'react'
import { View } from 'react-native'
import { SightRow } from '@/ui'
import { type Column, columnStyle, columnsOf, tableStyle, tableStyles } from '../tables'

type Node = Block | Inline | Text

const partsOf = (node: Node): readonly Node[] => (helpers.isText(node) ? [] : node.content)
/**
 * The space keeps the last word of one paragraph from joining the first of the next, which would
 * make the longest word of a column too long.
 */
const textOf = (node: Node): string => (helpers.isText(node) ? node.value : partsOf(node).map(textOf).join(' '))

/** Those of the table around, if there is one. */
export const Columns = createContext<readonly Column[] | undefined>(undefined)

const Row = ({ children }: { children: ReactNode }) => {
  // Undefined outside a table. columnStyle takes that, and sets neither a basis nor a share.
  const columns = use(Columns)
  return (
    <View style={tableStyles.row}>
      {Children.map(children, (cell, column) => (
        <View style={columnStyle(columns?.[column])}>{cell}</View>
      ))}
    </View>
  )
}

const table: NodeRenderer = (node, children) => {
  const columns = columnsOf(node.content.map((row) => partsOf(row).map(textOf)))
  return (
    <Columns value={columns}>
      <SightRow showsHorizontalScrollIndicator style={tableStyles.frame} contentContainerStyle={tableStyle(columns)}>
        {Children.map(children, (row, index) => (
          <View style={index > 0 && tableStyles.line}>{row}</View>
        ))}
      </SightRow>
    </Columns>
  )
}

/**
 * Growing lets a cell fill the height of its row, so the background of a short head cell reaches
 * as far down as its taller neighbour.
 */
const cell =
  (isHead: boolean): NodeRenderer =>
  (_, children) => <View style={[tableStyles.cell, isHead && tableStyles.head, { flexGrow: 1 }]}>{children}</View>

export const tableNodes = {
  [BLOCKS.TABLE]: table,
  [BLOCKS.TABLE_ROW]: ((_, children) => <Row>{children}</Row>) satisfies NodeRenderer,
  [BLOCKS.TABLE_CELL]: cell(false),
  [BLOCKS.TABLE_HEADER_CELL]: cell(true),
}
