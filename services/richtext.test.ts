/** @jest-environment node */
import { documentToHtmlString } from '@contentful/rich-text-html-renderer'
import type { Document } from '@contentful/rich-text-types'
import { richText } from './richtext'

/**
 * The lookup finds nothing, which does not matter here: embedded entries are drawn from the ids in
 * the document itself. The markers show both where an entry landed and whether it is a block or
 * inline.
 */
const html = (markup: string) =>
  documentToHtmlString(richText(markup, () => undefined).json as Document, {
    renderNode: {
      'embedded-entry-block': (node) => `[block ${node.data.target.sys.id}]`,
      'embedded-entry-inline': (node) => `[inline ${node.data.target.sys.id}]`,
    },
  })

// In the case with two ordered lists, the picture stays within step 1 and "2." carries on the
// list, whereas "1." after the video opens a new one, which leaves the video between the lists.
test.each([
  ['a paragraph\nover two lines\n\nand another', '<p>a paragraph over two lines</p><p>and another</p>'],
  [
    'Mix **bold with _slanted_ words**, __lines__ and 10^2^, not snake_case_names.',
    '<p>Mix <b>bold with </b><i><b>slanted</b></i><b> words</b>, <u>lines</u> and 10<sup>2</sup>, not snake_case_names.</p>',
  ],
  [
    'See [**banana**](morsella://foods/food-banana){{note-1}}.',
    '<p>See <a href="morsella://foods/food-banana"><b>banana</b></a>[inline note-1].</p>',
  ],
  [
    '## Title\n- one\n- two\n---\n> quoted',
    '<h2>Title</h2><ul><li><p>one</p></li><li><p>two</p></li></ul><hr/><blockquote><p>quoted</p></blockquote>',
  ],
  [
    '1. Mash.\n{{{picture}}}\n\n2. Serve.\n\n{{{video}}}\n\n1. Anew.',
    '<ol><li><p>Mash.</p>[block picture]</li><li><p>Serve.</p></li></ol>[block video]<ol><li><p>Anew.</p></li></ol>',
  ],
  [
    '| Age | Cut |\n|---|---|\n| 6 months | _strips_ |',
    '<table><tr><th><p>Age</p></th><th><p>Cut</p></th></tr><tr><td><p>6 months</p></td><td><p><i>strips</i></p></td></tr></table>',
  ],
])('turns %j into a document', (markup, expected) => {
  expect(html(markup)).toBe(expected)
})

test('links each embedded entry once, in order of appearance, and leaves unknown ones out', () => {
  const known = new Map([
    ['a', 'A'],
    ['b', 'B'],
    ['c', 'C'],
  ])
  // The text names b before a while the map holds a first, so ['B', 'A'] shows that the text sets
  // the order.
  const { links } = richText('One{{b}} two{{a}} one{{b}} gone{{x}}\n\n{{{c}}}\n\n{{{y}}}', (id) => known.get(id))
  expect(links.entries).toEqual({ inline: ['B', 'A'], block: ['C'] })
})
