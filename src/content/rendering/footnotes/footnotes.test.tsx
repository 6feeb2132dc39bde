/*
 * Checks the numbering of notes, the placing of pictures, the fetching of footnote texts, and the
 * component that brings them together. A mocked `fetch` answers from the small store below, notes
 * what was asked in `asked`, and waits for `answerLater` first, so that a test can hold the
 * answers back. `beforeEach` resets all three.
 */
import { act, render, screen } from '@testing-library/react-native'
import type { HtmlSection } from '@/model/records'
import { RenderHtmlWithFootnotes } from '../RenderHtmlWithFootnotes'
import { apiGetFootnotesByIdAWS } from './entries'
import { numberNotes, placePictures } from './markers'

const note = (id: string) => `[contentful_note]${id}[/contentful_note]`
const picture = (id: string) => `[contentful_entry]${id}[/contentful_entry]`
const marker = (number: number) => `<${number}>`

const document = (value: string) => ({
  nodeType: 'document',
  data: {},
  content: [{ nodeType: 'paragraph', data: {}, content: [{ nodeType: 'text', value, marks: [], data: {} }] }],
})

/** The content store: it lists notes backwards and holds no note D and no picture "gone". */
let answerLater: Promise<void> = Promise.resolve()
/**
 * Requests in the order they were answered, such as "Footnotes B,D,A,B"; the template joins the
 * ids with commas.
 */
const asked: string[] = []
const answer = ({ operationName, variables }: { operationName: string; variables: { ids: string[] } }) => {
  // Noted before the failure below, so failed requests count too.
  asked.push(`${operationName} ${variables.ids}`)
  // One such id fails the whole request, not just its own item.
  if (variables.ids.includes('broken')) throw new Error('No connection')
  // The ids B, D, A, B come back as A, B: duplicates merged, D dropped, the rest reversed. Code
  // that matched texts to numbers by position would fail here.
  const items =
    operationName === 'Images'
      ? variables.ids
          .filter((id) => id !== 'gone')
          .map((id) => ({ sys: { id }, image: { url: `https://x.test/${id}` } }))
      : [...new Set(variables.ids)]
          .filter((id) => id !== 'D')
          .reverse()
          .map((id) => ({ sys: { id }, name: id, entry: { json: document(`Text ${id}`) } }))
  return { data: { [operationName === 'Images' ? 'imageCollection' : 'footnoteCollection']: { items } } }
}

// Loads what the first text would wait for.
beforeAll(() => import('../html/HtmlView'), 60_000)

beforeEach(() => {
  asked.length = 0
  answerLater = Promise.resolve()
  global.fetch = jest.fn(async (_url, { body }: { body: string }) => {
    const request = JSON.parse(body)
    // Until `answerLater` resolves, neither the store nor `asked` is touched.
    await answerLater
    return new Response(JSON.stringify(answer(request)), { headers: { 'content-type': 'application/json' } })
  }) as unknown as typeof fetch
})

it('numbers notes in one row, those of undrawn texts and repeated ones too', () => {
  const sections = [
    { content: `a${note('A')} b${note('A')}`, help: note('C') },
    { title: 'Without' },
    { content: `id D${note('D')}` },
  ]
  const style = { marker, counted: ['content', 'help'] as const }
  expect(numberNotes(sections, style)).toEqual({
    sections: [{ content: 'a<1> b<2>', help: '<3>' }, { title: 'Without' }, { content: 'id D<4>' }],
    noteIds: ['A', 'A', 'C', 'D'],
  })
  // Without `help` the note C gets no number, and D moves up from 4 to 3.
  expect(numberNotes(sections, { marker, counted: ['content'] }).noteIds).toEqual(['A', 'A', 'D'])
})

it('places pictures one after the other', async () => {
  const running: string[] = []
  // `$&` in a replacement string would insert the matched text; its survival shows that picture
  // HTML is placed literally.
  const html = await placePictures(`a${picture('1')}b${picture('2')}`, async (id) => {
    running.push(`${id} starts`)
    await Promise.resolve()
    running.push(`${id} ends`)
    return `$&${id}`
  })
  expect(html).toBe('a $&1b $&2')
  // The pause between start and end would let the second picture start early if both ran side by
  // side.
  expect(running).toEqual(['1 starts', '1 ends', '2 starts', '2 ends'])
})

it('gives each number the text of its own note', async () => {
  expect(await apiGetFootnotesByIdAWS(['B', 'D', 'A', 'B'])).toEqual(['Text B', '', 'Text A', 'Text B'])
  expect(await apiGetFootnotesByIdAWS([])).toEqual([])
  // Two calls but one request: an empty list of ids asks for nothing.
  expect(asked).toEqual(['Footnotes B,D,A,B'])
})

const shown = (sections: HtmlSection[], onFootnotes = jest.fn()) => ({
  ...render(<RenderHtmlWithFootnotes sections={sections} onFootnotes={onFootnotes} />),
  onFootnotes,
})

it('shows the text when pictures or notes are missing', async () => {
  // Covers a note whose request fails, a picture whose request fails, and a picture that the store
  // answers without an item.
  const content = `<p>Cut lengthwise${note('broken')}</p>${picture('broken')}${picture('gone')}`
  const { onFootnotes } = shown([{ title: 'Choking', content }])
  expect(await screen.findByText('Cut lengthwise')).toBeTruthy()
  expect(screen.getByText('[1]')).toBeTruthy()
  expect(onFootnotes).toHaveBeenCalledWith([])
})

it('reports presses and opens nothing itself', async () => {
  const onFootnotePress = jest.fn()
  const onDeeplinkClick = jest.fn()
  const content = `<p>See <a href="morsella://foods/food-Egg">egg</a>${note('A')}</p>`
  // The handlers are called through the props, with an empty object as the event.
  render(<RenderHtmlWithFootnotes sections={[{ content }]} {...{ onFootnotePress, onDeeplinkClick }} />)
  ;(await screen.findByText('[1]')).props.onPress({})
  screen.getByText('egg').props.onPress({})
  expect(onFootnotePress).toHaveBeenCalledWith(1)
  expect(onDeeplinkClick).toHaveBeenCalledWith('morsella://foods/food-Egg')
})

it('drops what was prepared for sections that were replaced meanwhile', async () => {
  // Takes over `resolve`, so the test decides when the held answers arrive.
  let arrive = () => {}
  answerLater = new Promise((resolve) => {
    arrive = resolve
  })
  const { rerender, onFootnotes } = shown([{ content: `<p>Banana${note('late')}</p>` }])
  rerender(<RenderHtmlWithFootnotes sections={[{ content: '<p>Peanut</p>' }]} onFootnotes={onFootnotes} />)
  expect(await screen.findByText('Peanut')).toBeTruthy()
  // Inside `act`, updates caused by the late answers are applied before the checks below.
  await act(async () => arrive())
  expect(screen.queryByText('Banana')).toBeNull()
  // One call with one argument, an empty list: the new sections have no notes, and the late note
  // of the old ones was never reported.
  expect(onFootnotes.mock.calls).toEqual([[[]]])
})
