/*
 * Asks for one food's page in a single query that takes in its preparation, its recipe and a mixed
 * list of content. The pieces of text that several places share are put into the query as it is
 * built. Each collection has a limit, and items beyond it don't come; the parts of the mixed list
 * are told apart by `__typename`.
 */
import { gql, type TypedDocumentNode } from '@apollo/client'
import type { PageFood } from '@/model/records'
import type { Maybe } from '@/model/records/maybe'
import { CAPTIONED_IMAGE } from '../documents/selections'
import type { ById } from '../documents/variables'

/**
 * Brings its own braces, so it can follow a field or a type condition directly.
 */
const SECTION = /* GraphQL */ `{ title content { json } }`
/**
 * A bare field, unlike `SECTION`: it needs braces around it and can stand beside other fields, as
 * in `preparation`.
 */
const VIDEOS = /* GraphQL */ `videosCollection(limit: 10) { items { title vimeoUrl caption } }`

/** A food's page straight from the content store; the app reads the REST service's copy, which says more. */
export const QUERY_FOOD_BY_ID: TypedDocumentNode<{ pageFood?: Maybe<PageFood> }, Required<ById>> = gql`
  query PageFood($id: String!, $locale: String!) {
    pageFood(id: $id, locale: $locale) {
      sys { id }
      title
      slug
      attributes { nutritionRating eaterExperience preparationTime allergenFree poopFriendly excludeFromFeatured }
      foodTypeCollection(limit: 5) { items { sys { id } name slug order } }
      featureImage { ${CAPTIONED_IMAGE} }
      reviewedByText { json }
      preparation {
        title
        featureImage { ${CAPTIONED_IMAGE} }
        content { json }
        tip { json }
        agesCollection(limit: 10) { items ${SECTION} }
        imagesCollection(limit: 10) { items { ${CAPTIONED_IMAGE} } }
        ${VIDEOS}
      }
      recipe {
        title
        subtitle
        image { ${CAPTIONED_IMAGE} }
        info { json }
        yield
        cookingTime
        ageSuggestion
        ingredients { json }
        directions { json }
        flavorPairings { json }
      }
      contentCollection(limit: 100) {
        items {
          __typename
          ... on FoodAltText ${SECTION}
          ... on FoodChokingHazard ${SECTION}
          ... on FoodCommonAllergen ${SECTION}
          ... on FoodHealth ${SECTION}
          ... on FoodWhenToEat ${SECTION}
          ... on FoodWarning ${SECTION}
          ... on FoodVideoSection { ${VIDEOS} }
        }
      }
    }
  }
`
