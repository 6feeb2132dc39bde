/*
 * Checks how the library is searched, how its pages are sorted into kinds and how a category is
 * filtered, on small entries made by hand. The builders fill in little more than ids, titles and
 * reading times, and idsOf cuts results down to ids, so that an expectation shows order and
 * omissions at once.
 */
import type { LibraryCategory, LibraryPage } from '@/content'
import { searchLibrary } from './categories'
import { getContentCategory } from './category/contentCategory'
import { filterPages, getCategoryPages } from './category/filterPages'

// Jest lifts these mocks above the imports, so the tested modules get two real modules in place of
// the whole '@/common/library' and nothing at all from '@/content'.
jest.mock('@/common/library', () => ({
  ...jest.requireActual('@/common/library/articlesForBaby'),
  ...jest.requireActual('@/common/library/pages'),
}))
jest.mock('@/content', () => ({}))

const article = (id: string, title: string, readTime = 3): LibraryPage => ({
  __typename: 'PageArticle',
  sys: { id },
  title,
  readTime,
})
const ideas = (id: string, name: string): LibraryPage => ({ __typename: 'RecipeCategory', sys: { id }, name })
const unknown = { __typename: 'PageRecipe' } as unknown as LibraryPage

const category = (id: string, parts: { featured?: LibraryPage[]; pages?: LibraryPage[]; below?: LibraryPage[] }) =>
  ({
    sys: { id },
    featuredPagesCollection: { items: parts.featured },
    pagesCollection: { items: parts.pages },
    subcategoriesCollection: {
      items: parts.below && [{ sys: { id: `${id}-1` }, pagesCollection: { items: parts.below } }],
    },
  }) satisfies LibraryCategory

const idsOf = (pages: readonly LibraryPage[]) => pages.map(({ sys }) => sys.id)

it('finds titles and names in any case, each page where it comes first', () => {
  const egg = article('egg', 'First EGGS')
  const library = [
    category('a', { featured: [unknown, egg], below: [ideas('breakfast', 'Eggs and more')] }),
    category('b', { pages: [egg, article('milk', 'Milk')] }),
    category('c', { pages: [article('late', 'Late eggs'), egg] }),
  ]
  // Accent, case and the space at the end don't count. Category b is left out altogether: its egg
  // was already shown under a, and Milk doesn't match.
  const found = searchLibrary(library, 'éggs ')
  expect(found.map(({ category, pages }) => [category.sys.id, ...idsOf(pages)])).toEqual([
    ['a', 'egg', 'breakfast'],
    ['c', 'late'],
  ])
  expect(searchLibrary(library, 'rice')).toEqual([])
})

// The first three rows hold the limits of reading time: 5 minutes are still quick, 6 are deep, and
// 0 gives no kind.
it.each([
  [article('a', '', 5), 'quickReads'],
  [article('a', '', 6), 'deepReads'],
  [article('a', '', 0), null],
  [{ __typename: 'Video', sys: { id: 'v' } }, 'quickWatch'],
  [{ __typename: 'AppGuidesTypeTopics', sys: { id: 'g' }, isVideo: true, readTime: 3 }, 'videoCourse'],
  [ideas('i', 'Soups'), 'mealIdeas'],
  [{ __typename: 'PageFood', sys: { id: 'f' } }, null],
] satisfies [LibraryPage, string | null][])('sorts %j by kind', (page, kind) => {
  expect(getContentCategory(page)).toBe(kind)
})

it('filters a category by term and kind, and shows no title twice', () => {
  const own = article('own', 'Iron')
  const pages = getCategoryPages(
    category('a', {
      pages: [own],
      below: [article('1', 'Iron', 9), article('2', 'Iron'), ideas('3', 'Iron soups'), ideas('4', 'Salads')],
    }),
  )
  // Pages of the subcategories take the place of the category's own here, so 'own' is missing; 2
  // falls out because 1 has the same title.
  expect(idsOf(filterPages(pages, '', []))).toEqual(['1', '3', '4'])
  // Kinds are filtered before titles are compared: 1 takes 9 minutes and goes first, which lets 2
  // stay.
  expect(idsOf(filterPages(pages, 'IRON', ['quickReads', 'mealIdeas']))).toEqual(['2', '3'])
  expect(idsOf(getCategoryPages(category('b', { pages: [own] })))).toEqual(['own'])
})
