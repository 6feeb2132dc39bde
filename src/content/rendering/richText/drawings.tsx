/*
 * Turns rich-text documents into native views. `drawingsOf` makes the drawing functions of a look,
 * and `useRichText` lays the caller's options over them and runs through the document. Two
 * contexts carry what a node can't know by itself: `Kinds` has the headings of the document around
 * it, and `Columns` tells a paragraph that it stands in a table. The result is remembered by the
 * identity of these functions, so drawings should be made once per look.
 */
import { documentToReactComponents, type NodeRenderer, type Options } from '@contentful/rich-text-react-renderer'
import { BLOCKS, type Document, helpers, INLINES, MARKS } from '@contentful/rich-text-types'
import { Children, createContext, type ReactNode, use, useMemo } from 'react'
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native'
import type { Maybe } from '@/model/records/maybe'
import { openLink } from '@/platform'
import { asHeading, Text, tw } from '@/ui'
import { tableText } from '../tables'
import type { RichTextLook } from './looks'
import { Columns, tableNodes } from './table'

export type RichTextOptions = Options
export type RichTextProps = { value?: Maybe<Document>; options?: RichTextOptions }

/**
 * Nodes drawn with this vanish, a link's text included, unless the caller's `options` replace the
 * drawing.
 */
const nothing = () => null

const inText =
  (style: StyleProp<TextStyle>) =>
  (children: ReactNode): ReactNode => <Text style={style}>{children}</Text>

/**
 * The position equals the digit, so `shifted` turns `12` into `¹²`. Text such as `1a`, or text
 * already wrapped by another mark, becomes small text instead.
 */
const RAISED = [...'⁰¹²³⁴⁵⁶⁷⁸⁹']
const LOWERED = [...'₀₁₂₃₄₅₆₇₈₉']

/** Phones can't move a run of text off its line, but fonts have digits that stand there. All else is only small. */
const shifted =
  (digits: readonly string[], small: StyleProp<TextStyle>) =>
  (children: ReactNode): ReactNode =>
    typeof children === 'string' && /^\d+$/.test(children)
      ? children.replace(/\d/g, (digit) => digits[Number(digit)] ?? digit)
      : inText(small)(children)

/**
 * A component, because the context has to be read at the paragraph's place in the tree; the
 * drawing functions run outside it. The table style comes last and wins.
 */
const Paragraph = ({ style, children }: { style: StyleProp<TextStyle>; children: ReactNode }) => (
  <Text style={[style, use(Columns) && tableText]}>{children}</Text>
)

const LEVELS = [2, 3, 4, 5, 6] as const

/** The kinds of headings in the text around, largest first. Editors choose them by their looks, and leave some out. */
const Kinds = createContext<readonly string[]>([])

/**
 * Looks at the top level of the document only. For `heading-4`, `heading-2`, `heading-4` it gives
 * `heading-2`, `heading-4`, which become levels 2 and 3 without a gap.
 */
const kindsIn = ({ content }: Document): string[] =>
  [...new Set(content.map(({ nodeType }) => nodeType))].filter((kind) => kind.startsWith('heading-')).sort()

/**
 * A kind that isn't in the list, such as one used only inside another block, has index -1 and
 * falls back to level 6, as does a sixth kind.
 */
const Heading = ({ kind, style, children }: { kind: string; style: StyleProp<TextStyle>; children: ReactNode }) => (
  <Text {...asHeading(LEVELS[use(Kinds).indexOf(kind)] ?? 6)} style={style}>
    {children}
  </Text>
)

/**
 * The first style belongs to `heading-1`, so the order of the look's list matters.
 */
const headings = ({ headings: styles }: RichTextLook): Options['renderNode'] =>
  Object.fromEntries(
    styles.map((style, index): [string, NodeRenderer] => [
      `heading-${index + 1}`,
      ({ nodeType }, children) => (
        <Heading kind={nodeType} style={style}>
          {children}
        </Heading>
      ),
    ]),
  )

const box =
  (style: StyleProp<ViewStyle>): NodeRenderer =>
  (_, children) => <View style={style}>{children}</View>

/**
 * `Children.map` supplies the position and also gives the rows their keys.
 */
const list =
  (mark: (position: number) => ReactNode): NodeRenderer =>
  (_, children) => (
    <View style={{ gap: 16 }}>
      {Children.map(children, (item, index) => (
        <View style={[tw('flex-row items-start'), { gap: 12 }]}>
          {mark(index + 1)}
          <View style={tw('flex-1')}>{item}</View>
        </View>
      ))}
    </View>
  )

const bullet = (
  <View style={tw('w-1 items-center justify-center h-6')}>
    <View style={tw('w-1 h-1 bg-gray-300 rounded-full')} />
  </View>
)

/**
 * A paragraph without any content counts as blank too, while one with a link is kept even if its
 * text is only spaces.
 */
const paragraph =
  ({ paragraph: style, skipsBlankParagraphs }: RichTextLook): NodeRenderer =>
  (node, children) =>
    skipsBlankParagraphs && node.content.every((child) => helpers.isText(child) && !child.value.trim()) ? null : (
      <Paragraph style={style}>{children}</Paragraph>
    )

const marksOf = (look: RichTextLook): Options['renderMark'] => ({
  [MARKS.BOLD]: inText(look.bold),
  [MARKS.ITALIC]: inText(look.italic),
  [MARKS.UNDERLINE]: inText(tw('underline')),
  [MARKS.STRIKETHROUGH]: inText(tw('line-through')),
  [MARKS.CODE]: inText(tw('text-sm bg-gray-300 p-1')),
  [MARKS.SUBSCRIPT]: shifted(LOWERED, look.small),
  [MARKS.SUPERSCRIPT]: shifted(RAISED, look.small),
})

const nodesOf = (look: RichTextLook): Options['renderNode'] => ({
  [BLOCKS.PARAGRAPH]: paragraph(look),
  ...headings(look),
  [BLOCKS.QUOTE]: box(tw('border-l-4 border-primary p-4')),
  ...tableNodes,
  [BLOCKS.LIST_ITEM]: box({ gap: 8 }),
  [BLOCKS.UL_LIST]: list(() => bullet),
  [BLOCKS.OL_LIST]: list((position) => <Text style={[look.number, { minWidth: 16 }]}>{position}.</Text>),
  [BLOCKS.HR]: () => <View style={[tw('border-t my-6'), { borderColor: '#e1e1e1' }]} />,
  [BLOCKS.EMBEDDED_ENTRY]: nothing,
  [BLOCKS.EMBEDDED_ASSET]: nothing,
  [BLOCKS.EMBEDDED_RESOURCE]: nothing,
  [INLINES.EMBEDDED_ENTRY]: nothing,
  [INLINES.EMBEDDED_RESOURCE]: nothing,
  [INLINES.ENTRY_HYPERLINK]: nothing,
  [INLINES.ASSET_HYPERLINK]: nothing,
  [INLINES.RESOURCE_HYPERLINK]: nothing,
  // Opens the address itself, unlike links in `HtmlView`, which are only reported.
  [INLINES.HYPERLINK]: ({ data }, children) => (
    <Text style={look.link} onPress={() => openLink(data.uri)}>
      {children}
    </Text>
  ),
})

/** All drawings in one look. */
export const drawingsOf = (look: RichTextLook) => ({ renderMark: marksOf(look), renderNode: nodesOf(look) })

/** Draws a rich-text document; `options` replace drawings by mark and by node. */
export function useRichText({ value, options }: RichTextProps, { renderMark, renderNode }: Options): ReactNode {
  // The tables are merged entry by entry, so options for a few headings leave paragraphs and lists
  // alone. Options built anew in each render would defeat the memo. An embedded document has its
  // own `Kinds`, so its heading levels start at 2 again; a missing document draws nothing.
  return useMemo(
    () =>
      value && (
        <Kinds value={kindsIn(value)}>
          {documentToReactComponents(value, {
            ...options,
            renderMark: { ...renderMark, ...options?.renderMark },
            renderNode: { ...renderNode, ...options?.renderNode },
          })}
        </Kinds>
      ),
    [value, options, renderMark, renderNode],
  )
}
