/*
 * Holds the requests for a whole recipe and for the categories to filter recipes by. The recipe
 * comes in one answer with its pictures, categories and foods, so that its page needs no second
 * request for them.
 */
import { gql, type TypedDocumentNode } from '@apollo/client'
import type { Items } from '@/model/records'
import type { Maybe } from '@/model/records/maybe'
import type { PageRecipe } from '@/model/records/recipePage'
import type { RecipeCategoryOption } from '../answers'
import { CAPTIONED_IMAGE, DIRECTIONS_LINKS } from './selections'
import type { ById, InLocale } from './variables'

/**
 * Required makes the type demand the locale, which ById leaves optional but this query declares as
 * String!. Only directions select links; the other rich texts bring json alone, so an entry
 * embedded in them is known by its id and nothing more. Categories, pictures and foods stop at
 * 100, the types of a food at 5.
 */
export const QUERY_RECIPE_BY_ID: TypedDocumentNode<{ pageRecipe?: Maybe<PageRecipe> }, Required<ById>> = gql`
  query PageRecipe($id: String!, $locale: String!) {
    pageRecipe(id: $id, locale: $locale) {
      sys { id }
      title
      slug
      order
      recipeCategoryCollection(skip: 0, limit: 100) { items { sys { id } name slug order featureOnApp } }
      allergens
      dietary
      featureImage { ${CAPTIONED_IMAGE} }
      featureImageHq { ${CAPTIONED_IMAGE} }
      additionalImagesCollection(skip: 0, limit: 100) { items { sys { id } ${CAPTIONED_IMAGE} } }
      recipeAuthor
      yield
      cookTime
      age
      skillLevel
      preparation
      meal
      mealFilters
      story { json }
      ingredients { json }
      allergenDisclaimer
      modifications { json }
      directions { json ${DIRECTIONS_LINKS} }
      foodsCollection(skip: 0, limit: 100) {
        items {
          sys { id }
          title
          slug
          attributes {
            nutritionRating eaterExperience preparationTime allergenFree poopFriendly excludeFromFeatured
          }
          foodTypeCollection(limit: 5) { items { sys { id } name slug order } }
          featureImage { ${CAPTIONED_IMAGE} }
        }
      }
      mealIdeas { json }
    }
  }
`

/**
 * includeInFilters is selected but not filtered by: categories that are off arrive too, and the
 * reader has to drop them.
 */
export const QUERY_RECIPE_FILTER_OPTIONS: TypedDocumentNode<
  { recipeCategoryCollection?: Items<RecipeCategoryOption> },
  InLocale
> = gql`
  query FilterOptions($locale: String!) {
    recipeCategoryCollection(locale: $locale) { items { sys { id } name order slug includeInFilters } }
  }
`
