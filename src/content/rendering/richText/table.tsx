import type { NodeRenderer } from '@contentful/rich-text-react-renderer'
import { BLOCKS, type Block, helpers, type Inline, type Text } from '@contentful/rich-text-types'
import { Children, createContext, type ReactNode, use } from 'react'
import { ScrollView, View } from 'react-native'
import { columnShares, columnStyle, tableStyles, tableWidth } from '../tables'

type Node = Block | Inline | Text

const partsOf = (node: Node): readonly Node[] => (helpers.isText(node) ? [] : node.content)
const lengthOf = (node: Node): number =>
  helpers.isText(node) ? node.value.length : partsOf(node).reduce((length, part) => length + lengthOf(part), 0)

const Shares = createContext<readonly number[]>([])

const Row = ({ children }: { children: ReactNode }) => {
  const shares = use(Shares)
  return (
    <View style={tableStyles.row}>
      {Children.map(children, (cell, column) => (
        <View style={columnStyle(shares[column])}>{cell}</View>
      ))}
    </View>
  )
}

const table: NodeRenderer = (node, children) => {
  const shares = columnShares(node.content.map((row) => partsOf(row).map(lengthOf)))
  return (
    <Shares value={shares}>
      <ScrollView horizontal style={tableStyles.frame}>
        <View style={{ width: tableWidth(shares.length) }}>
          {Children.map(children, (row, index) => (
            <View style={index > 0 && tableStyles.line}>{row}</View>
          ))}
        </View>
      </ScrollView>
    </Shares>
  )
}

const cell =
  (isHead: boolean): NodeRenderer =>
  (_, children) => <View style={[tableStyles.cell, isHead && tableStyles.head, { flexGrow: 1 }]}>{children}</View>

export const tableNodes = {
  [BLOCKS.TABLE]: table,
  [BLOCKS.TABLE_ROW]: ((_, children) => <Row>{children}</Row>) satisfies NodeRenderer,
  [BLOCKS.TABLE_CELL]: cell(false),
  [BLOCKS.TABLE_HEADER_CELL]: cell(true),
}
