/*
 * Checks how parseReference splits a footnote into author, title, source and address, using small
 * rich text documents built by the helpers.
 */
import { BLOCKS, type Document, INLINES } from '@contentful/rich-text-types'
import { parseReference } from './parseReference'

const text = (value: string) => ({ nodeType: 'text' as const, value, marks: [], data: {} })
const written = (...lines: string[]): Document => ({
  nodeType: BLOCKS.DOCUMENT,
  data: {},
  content: lines.map((line) => ({ nodeType: BLOCKS.PARAGRAPH, data: {}, content: [text(line)] })),
})

it.each([
  [
    'Fewtrell M, et al (2017). Complementary feeding. Journal, 64(1), 119. https://doi.org/1',
    ['Fewtrell M, et al (2017)', 'Complementary feeding', 'Journal, 64(1), 119.', 'https://doi.org/1'],
  ],
  ['WHO (2023). Feeding infants', ['WHO (2023)', 'Feeding infants', '', undefined]],
  ['https://who.int/a', ['', '', '', 'https://who.int/a']],
  ['Feeding (a guide) 12', ['', 'Feeding (a guide)', '', undefined]],
  ['One http://a.test two https://b.test', ['', 'One http://a', 'test two', 'https://b.test']],
  ['', ['', '', '', undefined]],
])('takes apart %j', (line, [author, title, source, address]) => {
  expect(parseReference(written(line))).toEqual({ author, title, source, address })
})

// Paragraphs are joined by a space, giving "Feeding infants", while the link's " here" is dropped.
it('joins the lines, and leaves out what stands in links', () => {
  const document = written('WHO (2023).', 'Feeding')
  document.content.push({
    nodeType: BLOCKS.PARAGRAPH,
    data: {},
    content: [text('infants'), { nodeType: INLINES.HYPERLINK, data: { uri: '' }, content: [text(' here')] }],
  })
  expect(parseReference(document).title).toBe('Feeding infants')
})
