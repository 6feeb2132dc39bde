/*
 * Draws recipe texts in both experiences and checks what is left out, how steps are labelled and
 * where pressed links go.
 */
import { render, screen } from '@testing-library/react-native'
import { RenderHtml, RenderHtmlV3, renderHtmlStringV3 } from './RecipeHtml'

// Loads what the first text would wait for.
beforeAll(() => import('./html/HtmlView'), 60_000)

it('draws nothing of empty paragraphs and notes', async () => {
  // Three kinds of emptiness: an entity, a blank in upper-case tags with an attribute, and a line
  // break.
  const empty = '<p>&nbsp;</p><P class="x"> </P><p><br/></p>'
  expect(renderHtmlStringV3({ htmlString: empty })).toBeNull()
  render(
    <RenderHtmlV3
      sections={[{ title: '', content: `${empty}<p>Serve <b>warm[contentful_note]n1[/contentful_note]</b></p>` }]}
    />,
  )
  // Found by its exact text, so the note's tags and id must be gone.
  expect(await screen.findByText('warm')).toBeTruthy()
  expect(screen.getAllByTestId('p')).toHaveLength(1)
})

it('labels the steps of a recipe and hands links to the page', async () => {
  const onDeeplinkClick = jest.fn()
  const content = '<ol><li>Mash</li><li>Add <a href="morsella://foods/food-egg">egg</a></li></ol>'
  render(<RenderHtml sections={[{ content }]} onDeeplinkClick={onDeeplinkClick} />)
  expect(await screen.findByText('Step 1')).toBeTruthy()
  expect(screen.getByText('Step 2')).toBeTruthy()
  screen.getByText('egg').props.onPress({})
  expect(onDeeplinkClick).toHaveBeenCalledWith('morsella://foods/food-egg')
})
