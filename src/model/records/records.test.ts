/*
 * Checks the conversions from service records to cards and pages, mainly with records that leave
 * things out. Small builders make the nested picture and rich-text shapes, which then go through
 * the real converters with nothing mocked. Most expectations use `toMatchObject`, which ignores
 * extra fields of an object but still compares the length of arrays, so a dropped or surplus item
 * fails the test. The Spanish test changes the shared `i18n.locale` and sets it back.
 */
import { BLOCKS, type Document, INLINES } from '@contentful/rich-text-types'
import { i18n } from '@/i18n'
import { allergenFree } from '@/model/allergens'
import { settings } from '@/platform'
import { transformSearchResults } from './foodCard'
import { transformFood } from './foodPage'
import { getImageUrl } from './pictures'
import { transformRecipesSearchResults } from './recipeCard'
import { transformRecipe } from './recipePage'

const { CONTENTFUL_ASSET_HOST: assetHost, CONTENTFUL_IMAGE_ORIGIN: images, WEB_ORIGIN: web } = settings
/**
 * The deepest of the picture shapes, and the first that `addressOf` tries.
 */
const asset = (url: string) => ({ fields: { image: { fields: { file: { url } } } } })
const text = (value: string) => ({ nodeType: 'text' as const, value, marks: [], data: {} })
/**
 * The link data that embedded entries and hyperlinks carry; the markers take their id from
 * `target.sys.id`.
 */
const entry = (id: string) => ({ target: { sys: { id, type: 'Link', linkType: 'Entry' } } })
/**
 * The cast lets tests pass loosely built nodes where the library's `Document` type is stricter.
 */
const rich = (...content: unknown[]) => ({ json: { nodeType: BLOCKS.DOCUMENT, data: {}, content } as Document })
const paragraph = (...content: unknown[]) => ({ nodeType: BLOCKS.PARAGRAPH, data: {}, content })

it.each([
  [asset(`//${assetHost}/a.png`), `${images}/a.png?w=9&q=100&fm=webp`],
  [asset('//elsewhere.test/a.png'), 'http://elsewhere.test/a.png?w=9&q=100&fm=webp'],
  [{ fields: { image: { url: 'https://x.test/a' } } }, 'https://x.test/a?w=9&q=100&fm=webp'],
  [`//${assetHost}/a.png`, `${images}/a.png?w=9&q=100&fm=webp`],
  [{ image: { url: 'https://x.test/a' } }, 'https://x.test/a?w=9&q=100&fm=webp'],
  [{ url: 'https://x.test/a' }, 'https://x.test/a?w=9&q=100&fm=webp'],
  ['https://x.test/a', 'https://x.test/a?w=9&q=100&fm=webp'],
  [asset(''), ''],
  [{ image: null }, ''],
  [undefined, ''],
])('finds the address of %j', (picture, url) => {
  // The size already brings the '?', so quality and format are joined with '&'. An empty address
  // gives an empty string, without any query.
  expect(getImageUrl(picture, '?w=9')).toBe(url)
})

it('puts quality and format first when no size is asked for', () => {
  // Passing undefined selects the default empty size, so the query has to open with '?q='.
  expect(getImageUrl('https://x.test/a', undefined, 80, 'png')).toBe('https://x.test/a?q=80&fm=png')
})

it('makes cards of foods, whatever they leave out', () => {
  const [full, bare] = transformSearchResults([
    {
      id: 'a',
      slug: 'apple',
      title: 'Apple',
      foodType: ['Fruit', 'Snack'],
      nutritionRating: 4,
      prepTime: 0,
      eaterExperience: '6 months',
      allergenFree: allergenFree(['soy']),
    },
    { id: 'b', nutritionRating: 0 },
  ])
  // Only the first food type becomes a category. A preparation time of 0 is kept as '0', and the
  // card adds ' +' to the age.
  expect(full).toMatchObject({
    url: `${web}/apple/`,
    categories: [{ name: 'Fruit' }],
    attributes: { rating: '4', prepTime: '0', age: '6 months +', allergens: ['soy'] },
  })
  // On a card a rating of 0 counts as none and gives an empty string, whereas the food page below
  // shows '0'. Unknown allergens stay undefined instead of turning into an empty list, which would
  // say something else.
  expect(bare).toMatchObject({
    url: `${web}/`,
    title: 'Food',
    categories: [{ name: '' }],
    image: { sizes: { md: '' } },
    attributes: { rating: '', prepTime: '', age: '', allergens: undefined, ironRich: false },
  })
})

it('makes cards of recipes, whatever they leave out', () => {
  const [full, bare] = transformRecipesSearchResults([
    {
      id: 'a',
      objectID: 'o',
      order: 0,
      featureImage: asset('//x/plain.png'),
      featureImageHq: asset(''),
      foodsWithDetails: [{ id: 'f', title: 'Egg' }],
    },
    { id: 'b', order: 3 },
  ])
  // An order of 0 counts as no place, so it becomes 9999 and the recipe sorts last; the other
  // recipe keeps its 3.
  expect(full).toMatchObject({ objectID: 'o', order: 9999, foodsWithDetails: [{ id: 'f', allergenFree: [] }] })
  // The high-quality picture exists but has an empty address, so the card falls back to the plain
  // one.
  expect(full?.image.sizes.md).toContain('/plain.png?w=180&h=180&q=100&fm=webp')
  // Without an `objectID` the id stands in, and missing foods stay undefined rather than becoming
  // an empty list.
  expect(bare).toMatchObject({ objectID: 'b', order: 3, foodsWithDetails: undefined })
})

it('sorts the sections of a food page and marks what they embed', () => {
  // An inline entry inside a paragraph is a footnote; the block entry on the next line is a
  // picture. The same kind of link data thus ends in two different markers.
  const note = { nodeType: INLINES.EMBEDDED_ENTRY, data: entry('n1'), content: [] }
  const picture = { nodeType: BLOCKS.EMBEDDED_ENTRY, data: entry('p1'), content: [] }
  const link = { nodeType: INLINES.ENTRY_HYPERLINK, data: entry('e1'), content: [text('pears')] }
  // The input mixes two warnings with a gap, a video section and an unknown kind; the cast gets
  // that last name past the type check. The second related recipe has no id.
  const food = transformFood({
    sys: { id: 'apple' },
    slug: 'apple',
    attributes: { eaterExperience: '6 months', nutritionRating: 0 },
    featureImage: { image: { url: 'https://x.test/a' } },
    contentCollection: {
      items: [
        { __typename: 'FoodWarning', title: 'First', content: rich(paragraph(text('Grate'), note), picture) },
        null,
        { __typename: 'FoodVideoSection', videosCollection: { items: [{ vimeoUrl: 'v', caption: null }] } },
        { __typename: 'FoodWarning', title: 'Second', content: rich(paragraph(text('or '), link)) },
        { __typename: 'FoodNews' as 'FoodHealth', title: 'Unknown' },
      ],
    },
    relatedRecipesCollection: {
      items: [
        { sys: { id: 'r' }, featureImage: { image: { url: 'low' } }, featureImageHq: { image: { url: 'hq' } } },
        {},
      ],
    },
  })
  // Both warnings arrive in their original order. The hyperlink leaves only its words, "pears",
  // because entry links lead nowhere in the app.
  expect(food.foodWarning).toEqual([
    {
      title: 'First',
      content: '<p>Grate[contentful_note]n1[/contentful_note]</p>[contentful_entry]p1[/contentful_entry]',
    },
    { title: 'Second', content: '<p>or pears</p>' },
  ])
  // The unknown section must not land in `healthy`, and the related recipe without an id is gone.
  // The other one uses its high-quality picture, and a null caption becomes an empty string.
  expect(food).toMatchObject({
    url: `${web}/foods/apple/`,
    healthy: [],
    videos: [{ url: 'v', caption: '' }],
    attributes: { age: '6 months', rating: '0', allergens: [] },
    image: { sizes: { lg: 'https://x.test/a?w=480&h=320&fm=webp' } },
    relatedRecipesCollection: [{ id: 'r', image: { sizes: { md: 'hq?w=180&h=180&fm=webp' } } }],
  })
})

it('makes an empty page of nothing', () => {
  expect(transformFood(undefined)).toMatchObject({ id: '', image: {}, when: [], prep: { ages: [] }, reviewedBy: {} })
})

it('translates what the store keeps in English, in Spanish only', () => {
  // Skill levels and meals are looked up through `i18n`, so its locale has to be Spanish as well
  // as the argument passed below.
  i18n.locale = 'es'
  const list = { nodeType: BLOCKS.UL_LIST, data: {}, content: [{ nodeType: BLOCKS.LIST_ITEM, data: {}, content: [] }] }
  const recipe = {
    sys: { id: 'r' },
    age: '6 months to 12 months',
    cookTime: '1 hour',
    skillLevel: 'Easy',
    meal: 'Brunch',
    ingredients: rich(list),
    foodsCollection: { items: [{ sys: { id: 'egg' }, title: 'Egg', foodTypeCollection: { items: [] } }, null] },
  }
  // Only the first "months" is replaced, hence the mixed age. "1 hour" is untouched because the
  // replacement looks for the plural "hours". The null food is skipped.
  expect(transformRecipe(recipe, 'es').recipeContent).toMatchObject({
    age: '6 meses to 12 months',
    cookTime: '1 hour',
    skillLevel: 'Fácil',
    meal: 'Brunch',
    ingredients: { content: '<ul><li class=ingredients_li></li></ul>' },
    foodsInRecipeCollection: [{ id: 'egg', categories: [], attributes: { allergens: [] } }],
  })
  // The locale is still Spanish here, which shows that the language argument alone decides whether
  // anything is translated.
  expect(transformRecipe(recipe, 'en-US').recipeContent).toMatchObject({ age: recipe.age, skillLevel: 'Easy' })
  i18n.locale = 'en'
})
