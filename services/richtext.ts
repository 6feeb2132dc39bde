/*
 * Parses a small line-based markup into a rich text document and gathers the entries it embeds.
 * The text becomes an array of trimmed lines, which the block readers share and shorten from the
 * front, while inline handles the text within a block. Each block reader must remove at least one
 * line, or the loop in blocks would never end. The embedded entries are collected afterwards by
 * walking the finished tree.
 */
import type { Markup } from './catalogue'

type Mark = 'bold' | 'italic' | 'underline' | 'superscript'
type Target = { target: { sys: { id: string; type: 'Link'; linkType: 'Entry' } } }
type TextNode = { nodeType: 'text'; value: string; marks: { type: Mark }[]; data: Record<string, never> }
type RichTextNode = {
  nodeType: string
  data: Record<string, never> | { uri: string } | Target
  content: (RichTextNode | TextNode)[]
}
export type RichText<Entry> = { json: RichTextNode; links: { entries: { inline: Entry[]; block: Entry[] } } }

const node = (nodeType: string, content: RichTextNode['content'] = [], data: RichTextNode['data'] = {}) => ({
  nodeType,
  data,
  content,
})

const embedded = (nodeType: 'embedded-entry-block' | 'embedded-entry-inline', id: string) =>
  node(nodeType, [], { target: { sys: { id, type: 'Link', linkType: 'Entry' } } })

/**
 * The match that starts earliest in the text wins, and the named group that is set tells which
 * form it was. The italic form needs a non-alphanumeric neighbour on both sides, which keeps
 * snake_case_names whole.
 */
const INLINE = new RegExp(
  [
    String.raw`\{\{(?<entry>[^{}]+)\}\}`,
    String.raw`\[(?<label>[^\]]+)\]\((?<uri>[^)\s]+)\)`,
    String.raw`\*\*(?<bold>.+?)\*\*`,
    '__(?<underline>.+?)__',
    String.raw`(?<![\p{L}\p{N}])_(?<italic>[^_]+)_(?![\p{L}\p{N}])`,
    String.raw`\^(?<superscript>[^^]+)\^`,
  ].join('|'),
  'su',
)

/**
 * Handles the first match and calls itself for what is inside and what follows. In "**bold with
 * _slanted_ words**" the inside is read with the mark bold, so "slanted" ends up with bold and
 * italic. The rest after a match goes on with the outer marks only.
 */
const inline = (text: string, marks: Mark[] = []): RichTextNode['content'] => {
  const match = INLINE.exec(text)
  const plain = (value: string): TextNode[] =>
    value ? [{ nodeType: 'text', value, marks: marks.map((type) => ({ type })), data: {} }] : []
  if (!match?.groups) return plain(text)

  // With the entry and link groups taken out, at most one of the remaining groups has a value: its
  // name is the mark, its value the text to be marked.
  const { entry, label, uri, ...marked } = match.groups
  const [mark, inner] = Object.entries(marked).find(([, value]) => value !== undefined) ?? []
  const found = entry
    ? [embedded('embedded-entry-inline', entry)]
    : label && uri
      ? [node('hyperlink', inline(label, marks), { uri })]
      : inline(inner ?? '', [...marks, mark as Mark])
  return [...plain(text.slice(0, match.index)), ...found, ...inline(text.slice(match.index + match[0].length), marks)]
}

const paragraph = (text: string) => node('paragraph', inline(text))

const BLOCK_ENTRY = /^\{\{\{([^{}]+)\}\}\}$/
const HEADING = /^(#{1,6}) +(.+)$/
const ITEM = /^(?:(-)|(\d+)\.) +(.+)$/
const QUOTE = /^> ?(.*)$/
const ROW = /^\|(.+)\|$/
const RULE = /^---+$/
const startsBlock = (line: string) =>
  line === '' || [BLOCK_ENTRY, HEADING, ITEM, QUOTE, ROW, RULE].some((pattern) => pattern.test(line))

/** Reads lines from the front; each reader takes away what it has used. */
type Lines = string[]

const takeWhile = (lines: Lines, belongs: (line: string) => boolean): string[] => {
  // An index of -1 means that every line belongs, so all of them are taken.
  const end = lines.findIndex((line) => !belongs(line))
  return lines.splice(0, end === -1 ? lines.length : end)
}

/**
 * The first line is passed separately because callers have already removed it, and a list item
 * also its marker. Later lines are joined with a space until one starts a block.
 */
const takeText = (lines: Lines, first: string) =>
  [first, ...takeWhile(lines, (line) => !startsBlock(line))].join(' ').trim()

/**
 * Blank lines and block entries between two items stay inside the list: a picture under a step must not make
 * the next step number one again.
 */
const takeList = (lines: Lines): RichTextNode => {
  const bullet = ITEM.exec(lines[0] ?? '')?.[1]
  const items: RichTextNode[] = []
  for (;;) {
    // Looks past blank lines and block entries without removing them. If no further item follows,
    // they stay in place for blocks to read after the list. With nothing left, the index is -1 and
    // the missing line fails the item pattern.
    const gap = lines.findIndex((line) => line !== '' && !BLOCK_ENTRY.test(line))
    const next = ITEM.exec(lines[gap] ?? '')
    // The list ends where bullets turn into numbers or the reverse, and at a "1." that is not its
    // first item.
    if (!next?.[3] || next[1] !== bullet || (items.length > 0 && next[2] === '1')) break
    // Takes the item's own line along with the gap; it is no block entry and so adds no id. The
    // entries found go to the previous item.
    const between = lines.splice(0, gap + 1).flatMap((line) => BLOCK_ENTRY.exec(line)?.[1] ?? [])
    items.at(-1)?.content.push(...between.map((id) => embedded('embedded-entry-block', id)))
    items.push(node('list-item', [paragraph(takeText(lines, next[3]))]))
  }
  return node(bullet ? 'unordered-list' : 'ordered-list', items)
}

const takeTable = (lines: Lines): RichTextNode => {
  const rows = takeWhile(lines, (line) => ROW.test(line)).map((line) =>
    (ROW.exec(line)?.[1] ?? '').split('|').map((cell) => cell.trim()),
  )
  // Only a second row made up entirely of dashes, with optional colons, turns the first into a
  // header; that row is then dropped. Otherwise all rows are ordinary cells.
  const hasHeader = rows[1]?.every((cell) => /^:?-+:?$/.test(cell)) ?? false
  if (hasHeader) rows.splice(1, 1)
  return node(
    'table',
    rows.map((cells, index) =>
      node(
        'table-row',
        cells.map((cell) => node(hasHeader && index === 0 ? 'table-header-cell' : 'table-cell', [paragraph(cell)])),
      ),
    ),
  )
}

const takeBlock = (lines: Lines): RichTextNode => {
  const line = lines[0] ?? ''
  // Lists, tables and quotes remove their own lines, so they are tried before the shift below. The
  // other kinds start from that one removed line.
  if (ITEM.test(line)) return takeList(lines)
  if (ROW.test(line)) return takeTable(lines)
  if (QUOTE.test(line)) {
    // Strips one level of quoting and parses the result again, so a quote may hold lists or
    // further quotes.
    const quoted = takeWhile(lines, (next) => QUOTE.test(next)).map((next) => next.replace(QUOTE, '$1'))
    return node('blockquote', blocks(quoted))
  }
  lines.shift()
  if (RULE.test(line)) return node('hr')
  const entry = BLOCK_ENTRY.exec(line)?.[1]
  if (entry) return embedded('embedded-entry-block', entry)
  const [, hashes, title] = HEADING.exec(line) ?? []
  if (hashes && title) return node(`heading-${hashes.length}`, inline(title))
  return paragraph(takeText(lines, line))
}

const blocks = (lines: Lines): RichTextNode[] => {
  const found: RichTextNode[] = []
  while (lines.length > 0) {
    if (lines[0] === '') lines.shift()
    else found.push(takeBlock(lines))
  }
  return found
}

const embeddedIds = (parent: RichTextNode, nodeType: string): string[] =>
  parent.content.flatMap((child) => {
    if ('value' in child) return []
    return child.nodeType === nodeType && 'target' in child.data
      ? [child.data.target.sys.id]
      : embeddedIds(child, nodeType)
  })

/** Turns markup into a document and looks up, once each, the entries that it embeds; unknown ones have no link. */
export const richText = <Entry>(markup: Markup, lookup: (id: string) => Entry | undefined): RichText<Entry> => {
  const json = node('document', blocks(markup.split('\n').map((line) => line.trim())))
  // A Set keeps the place of the first occurrence, so links follow the order of the document. An
  // unknown id remains in the document as a node.
  const linked = (nodeType: string) => [...new Set(embeddedIds(json, nodeType))].flatMap((id) => lookup(id) ?? [])
  return {
    json,
    links: { entries: { inline: linked('embedded-entry-inline'), block: linked('embedded-entry-block') } },
  }
}
