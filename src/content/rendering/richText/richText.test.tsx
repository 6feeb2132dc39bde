/*
 * Checks what rich text puts on the screen: links, blank paragraphs, and embedded entries with and
 * without the platform rule. Small builders make document trees by hand, and the tests render them
 * through the real components and then look for texts and labels.
 */
import type { Document } from '@contentful/rich-text-types'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Linking } from 'react-native'
import type { EntryLinks } from '@/model/records'
import { ContentfulRichText, ContentfulRichTextV3 } from './ContentfulRichText'
import { drawEntries } from './entries'

const text = (value: string) => ({ nodeType: 'text', value, marks: [], data: {} })
const node = (nodeType: string, content: unknown[] = [], data = {}) => ({ nodeType, data, content })
/**
 * An embed holds no more than the id of its target; the entry itself has to come from the links
 * given to drawEntries.
 */
const entry = (nodeType: string, id: string) => node(nodeType, [], { target: { sys: { id } } })
const document = (...content: unknown[]) => node('document', content) as unknown as Document
const paragraph = (...content: unknown[]) => node('paragraph', content)

it('opens links to pages and leaves out what leads nowhere', () => {
  // The mock records each address and keeps the test from really opening one.
  const opened = jest.spyOn(Linking, 'openURL').mockResolvedValue(true)
  const link = (uri: string, label: string) => node('hyperlink', [text(label)], { uri })
  const lost = node('entry-hyperlink', [text('lost')], { target: { sys: { id: 'x' } } })
  const value = document(
    paragraph(link('https://x.test', 'page'), link('javascript:alert(1)', 'trick'), lost),
    entry('embedded-entry-block', 'x'),
  )
  render(<ContentfulRichText value={value} />)
  fireEvent.press(screen.getByText('page'))
  fireEvent.press(screen.getByText('trick'))
  // Both links are pressed, but only the web address may get through. The other label has to stay
  // on the screen as text, since getByText throws when it finds nothing.
  expect(opened.mock.calls).toEqual([['https://x.test']])
  expect(screen.queryByText('lost')).toBeNull()
})

it('leaves out the empty paragraphs of recipes', () => {
  // Two kinds of blank: a paragraph with only a space in it, and one with no content at all.
  const value = document(paragraph(text(' ')), paragraph())
  expect(render(<ContentfulRichTextV3 value={value} />).toJSON()).toBeNull()
  expect(render(<ContentfulRichText value={value} />).toJSON()).toHaveLength(2)
})

it('shows embedded entries where they are meant to show, and footnotes by their place in the references', () => {
  const sys = (id: string) => ({ sys: { id } })
  // The id doubles as the picture's title, which becomes its label, so `seen` can find pictures
  // and passages by the same ids.
  const image = (id: string, platforms?: string[]) =>
    ({ __typename: 'Image', ...sys(id), image: { url: `https://x.test/${id}`, title: id }, platforms }) as const
  const passage = (id: string, ...platform: string[]) =>
    ({
      __typename: 'PlatformSpecificEntry',
      ...sys(id),
      platform,
      platformSpecificContent: { json: document(paragraph(text(id))) },
    }) as const
  // The footnotes stand in the opposite order to the text, with a null between them that must not
  // take a number: 'late' is 1 and 'early' is 2.
  const links: EntryLinks = {
    entries: {
      inline: [{ __typename: 'Footnote', ...sys('late') }, null, { __typename: 'Footnote', ...sys('early') }],
      block: [
        image('both', ['Web', 'App']),
        image('site', ['Web']),
        image('any'),
        passage('for the site', 'Web', 'App'),
        passage('for the app', 'App'),
      ],
    },
  }
  const note = (id: string) => entry('embedded-entry-inline', id)
  // 'withdrawn' is missing from the links, so it must draw nothing, as a block and as a note.
  const blocks = ['both', 'site', 'any', 'for the site', 'for the app', 'withdrawn']
  const value = document(
    paragraph(text('Cut'), note('early'), note('late'), note('early'), note('withdrawn')),
    ...blocks.map((id) => entry('embedded-entry-block', id)),
  )
  const seen = () => blocks.filter((id) => screen.queryByLabelText(id) ?? screen.queryByText(id))

  const { rerender } = render(<ContentfulRichText value={value} options={drawEntries(links, { byPlatform: true })} />)
  // 'site' goes because its list lacks App, 'for the site' because Web comes first in its list,
  // although App is there too.
  expect(seen()).toEqual(['both', 'any', 'for the app'])
  expect(screen.getByText(/^Cut/)).toHaveTextContent('Cut(2).(1).(2).')

  rerender(<ContentfulRichText value={value} options={drawEntries(links)} />)
  // Without the platform rule the web picture comes back and both passages go.
  expect(seen()).toEqual(['both', 'site', 'any'])
})
