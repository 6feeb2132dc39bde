/*
 * Holds the requests for the main library and for the featured content of the explore tab. Both
 * read lists that mix several kinds of entries, so fields are selected by kind and __typename
 * comes with them. The library does so with named fragments, which its nested lists share, and the
 * featured content with inline ones.
 */
import { gql, type TypedDocumentNode } from '@apollo/client'
import type { Items, Sys } from '@/model/records'
import type { FeaturedContent, LibraryCategory } from '../answers'
import type { InLocale } from './variables'

/**
 * Usable only in a document that declares these six fragments, as the library query does. A new
 * kind needs its fragment there, its name here and its entry in LibraryPage.
 */
const PAGE = /* GraphQL */ `
  ...FoodFields ...VideoFields ...ArticleFields ...GuideFoodListFields ...GuideTopicFields ...RecipeCategoryFields`

/**
 * The limits multiply: a category brings up to 20 featured pages, 10 times 25 in subcategories and
 * 20 of its own, which is 290, and ten categories 2900. Raising an inner limit therefore weighs
 * ten or a hundred times.
 */
export const QUERY_MAIN_LIBRARY: TypedDocumentNode<
  { libraryCollection?: Items<{ sys: Sys; isMain?: boolean; categoriesCollection?: Items<LibraryCategory> }> },
  InLocale
> = gql`
  fragment FoodFields on PageFood { sys { id } __typename title slug featureImage { image { url } } }
  fragment VideoFields on Video { sys { id } __typename title caption alignment vimeoUrl videoDuration }
  fragment ArticleFields on PageArticle {
    sys { id } __typename title appTitle slug readTime targetAgeGroup featureImage { image { url } }
  }
  fragment GuideFoodListFields on AppGuidesTypeFoodList {
    sys { id } __typename title featureImage { url } readTime isVideo
  }
  fragment GuideTopicFields on AppGuidesTypeTopics {
    sys { id } __typename title isCourse readTime isVideo featureImage { url }
  }
  fragment RecipeCategoryFields on RecipeCategory {
    sys { id } __typename name slug order coverImage { url title } featureOnApp
  }
  query GetMainLibrary($locale: String!) {
    libraryCollection(locale: $locale, where: { isMain: true }, limit: 1) {
      items {
        sys { id }
        isMain
        categoriesCollection(limit: 10) {
          items {
            sys { id }
            name
            featuredPagesCollection(limit: 20) { items { ${PAGE} } }
            subcategoriesCollection(limit: 10) {
              items { sys { id } name pagesCollection(limit: 25) { items { ${PAGE} } } }
            }
            pagesCollection(limit: 20) { items { ${PAGE} } }
          }
        }
      }
    }
  }
`

/**
 * The fields are the same for both kinds, yet each needs a branch, because in a mixed list they
 * can be selected only by kind.
 */
const GUIDE_CARD = /* GraphQL */ `
  __typename
  ... on AppGuidesTypeFoodList { sys { id } title coverImage { url } }
  ... on AppGuidesTypeTopics { sys { id } title coverImage { url } }`

/**
 * The answer is a list of at most one entry, so readers take the first and must expect none.
 */
export const QUERY_EXPLORE_TAB_FEATURED_CONTENT: TypedDocumentNode<
  { appSearchTabFeaturedContentCollection?: Items<FeaturedContent> },
  { locale?: string }
> = gql`
  query GetExploreTabFeaturedContent($locale: String) {
    appSearchTabFeaturedContentCollection(limit: 1, locale: $locale) {
      items {
        guidesCollection(limit: 4) { items { ${GUIDE_CARD} } }
        coursesCollection(limit: 2) { items { ${GUIDE_CARD} } }
        mealCategoriesCollection { items { sys { id } name coverImage { url } } }
        articlesCollection { items { sys { id } title featureImage { image { url } } } }
        articleAgeCategoryImage45Months { image { url } }
        articleAgeCategoryImage68Months { image { url } }
        articleAgeCategoryImage912Months { image { url } }
        articleAgeCategoryImage12Months { image { url } }
      }
    }
  }
`
