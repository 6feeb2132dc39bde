/*
 * Queries that fetch whole lists from the content store: tips, quotes, articles, libraries and
 * recipes, and the totals of the first three. Those three come page by page through `$skip` and
 * `$limit`; the other lists are asked for in one go. Fields that several places need are kept as
 * strings and put into the queries.
 */
import { gql, type TypedDocumentNode } from '@apollo/client'
import type { Items } from '@/model/records'
import type { PageRecipe } from '@/model/records/recipePage'
import type { Article, LibraryCategory, Quote, RecipeCategoryOption, Tip } from '../answers'
import { CAPTIONED_IMAGE } from '../documents/selections'
import type { InLocale, Page } from '../documents/variables'

type Total = { total: number }

const CATEGORY = /* GraphQL */ `sys { id } name slug order featureOnApp`
const LISTED_RECIPE = /* GraphQL */ `featureImage { ${CAPTIONED_IMAGE} } age skillLevel cookTime meal yield`

/**
 * The defaults fetch the first hundred; a `$skip` of 100 gets the next. They hold for variables
 * that are left out, not for an explicit null.
 */
export const QUERY_ALL_TIPS: TypedDocumentNode<{ tipCollection?: Items<Tip> }, Page> = gql`
  query GetTips($locale: String, $skip: Int = 0, $limit: Int = 100) {
    tipCollection(locale: $locale, skip: $skip, limit: $limit) {
      items { sys { id } title text image { url } relatedArticle { sys { id } } }
    }
  }
`

export const QUERY_ALL_QUOTES: TypedDocumentNode<{ quoteCollection?: Items<Quote> }, Page> = gql`
  query GetQuotes($locale: String, $skip: Int = 0, $limit: Int = 100) {
    quoteCollection(locale: $locale, skip: $skip, limit: $limit) {
      items { sys { id } text author authorTitle authorAvatar { url } }
    }
  }
`

/**
 * An article whose `searchable` was never set counts as searchable; only an explicit false leaves
 * it out.
 */
export const QUERY_ALL_ARTICLES: TypedDocumentNode<{ pageArticleCollection?: Items<Article> }, Page> = gql`
  query GetArticles($locale: String, $skip: Int = 0, $limit: Int = 1000) {
    pageArticleCollection(
      where: { OR: [{ searchable: true }, { searchable_exists: false }] }
      locale: $locale
      limit: $limit
      skip: $skip
    ) {
      items { sys { id } title showInApp featureImage { image { url } } appFeatureImage { image { url } } }
    }
  }
`

/**
 * A linked entry that is no food, article or recipe comes with only its id and kind. The `Entry`
 * part relies on the cache's `possibleTypes`: the id of a kind that isn't listed there may not be
 * read back.
 */
const LINKED_PAGE = /* GraphQL */ `
  total
  items {
    ... on Entry { sys { id } __typename }
    ... on PageFood { title slug featureImage { image { url } } }
    ... on PageArticle { title slug featureImage { image { url } } }
    ... on PageRecipe { title slug featureImage { image { url } } }
  }`

/**
 * `pagesCollection` names no limit, so the server's own applies; `total` next to `items` tells
 * whether pages were left out.
 */
export const QUERY_ALL_LIBRARIES: TypedDocumentNode<
  { libraryCollection?: Items<{ categoriesCollection?: Items<LibraryCategory> }> & Total },
  Partial<InLocale>
> = gql`
  query GetAllLibraries($locale: String) {
    libraryCollection(locale: $locale, limit: 10) {
      total
      items {
        sys { id }
        categoriesCollection(limit: 10) {
          total
          items {
            sys { id }
            name
            featuredPagesCollection(limit: 20) { ${LINKED_PAGE} }
            pagesCollection { ${LINKED_PAGE} }
          }
        }
      }
    }
  }
`

/**
 * Tells how many requests the whole list takes: a total of 250 at 100 a page means skips of 0, 100
 * and 200.
 */
export const GET_TIPS_TOTAL: TypedDocumentNode<{ tipCollection?: Total }, Partial<InLocale>> = gql`
  query GetTipsTotal($locale: String) { tipCollection(locale: $locale) { total } }
`
export const GET_ARTICLES_TOTAL: TypedDocumentNode<{ pageArticleCollection?: Total }, Partial<InLocale>> = gql`
  query GetArticlesTotal($locale: String) { pageArticleCollection(locale: $locale) { total } }
`
export const GET_QUOTES_TOTAL: TypedDocumentNode<{ quoteCollection?: Total }, Partial<InLocale>> = gql`
  query GetQuotesTotal($locale: String) { quoteCollection(locale: $locale) { total } }
`

export const QUERY_RECIPES_CATEGORIES: TypedDocumentNode<
  { recipeCategoryCollection?: Items<RecipeCategoryOption> },
  InLocale
> = gql`
  query recipeCategory($locale: String!) {
    recipeCategoryCollection(skip: 0, limit: 100, locale: $locale) { items { ${CATEGORY} } }
  }
`

type Recipes = { pageRecipeCollection?: Items<PageRecipe> }

/**
 * Only recipes that have a category. One with two categories comes once with both in its list, so
 * grouping is left to the caller.
 */
export const QUERY_RECIPES_BY_CATEGORY: TypedDocumentNode<Recipes, InLocale> = gql`
  query PageRecipe($locale: String!) {
    pageRecipeCollection(where: { recipeCategoryCollection_exists: true }, limit: 500, locale: $locale) {
      items {
        ... on PageRecipe {
          sys { id } title slug order
          recipeCategoryCollection(skip: 0, limit: 10) { items { ${CATEGORY} } }
          ${LISTED_RECIPE}
        }
      }
    }
  }
`

/**
 * Also takes recipes without a category, and doesn't ask for the categories.
 */
export const QUERY_ALL_RECIPES: TypedDocumentNode<Recipes, InLocale> = gql`
  query PageRecipe($locale: String!) {
    pageRecipeCollection(limit: 999, locale: $locale) {
      items { ... on PageRecipe { sys { id } title slug order ${LISTED_RECIPE} } }
    }
  }
`
