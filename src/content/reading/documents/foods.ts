/*
 * Holds the requests about foods: the types to filter by, the series that introduce allergens and
 * the high-risk foods of a group. All of them demand a locale. Of the food in a series only the
 * first type is read, and of its related recipes only the total, for which a limit of 1 is enough.
 */
import { gql, type TypedDocumentNode } from '@apollo/client'
import type { Items, Sys } from '@/model/records'
import type { Maybe } from '@/model/records/maybe'
import type { AllergenSerie, FoodTypeOption } from '../answers'
import type { InLocale } from './variables'

/**
 * No order is asked for, so a list by the order field has to be sorted by the reader.
 */
export const QUERY_FOOD_FILTER_OPTIONS: TypedDocumentNode<{ foodTypeCollection?: Items<FoodTypeOption> }, InLocale> =
  gql`
  query FilterOptions($locale: String!) {
    foodTypeCollection(locale: $locale) { items { name order slug } }
  }
`

/** The series of the current path carry "TA" in their titles. */
export const QUERY_TA_ALLERGENS: TypedDocumentNode<{ orvantaSerieCollection?: Items<AllergenSerie> }, InLocale> = gql`
  query GetTAAllergens($locale: String!) {
    orvantaSerieCollection(locale: $locale, limit: 30, where: { title_contains: "TA" }) {
      items {
        title
        allergen
        sys { id }
        allergenFood {
          sys { id }
          slug
          attributes { allergenFree }
          foodTypeCollection(limit: 1) { items { name } }
          featureImage { image { url } }
          title
          relatedRecipesCollection(locale: $locale, limit: 1) { total }
        }
      }
    }
  }
`

/**
 * Only ids are selected, at most 100. The group is null when its id isn't found, which differs
 * from a group with no foods.
 */
export const QUERY_HIGH_RISK_FOODS_IDS: TypedDocumentNode<
  { orvantaGroup?: Maybe<{ highRiskFoodsCollection?: Items<{ sys: Sys }> }> },
  { orvantaGroupId: string; locale: string }
> = gql`
  query GetHighRiskFoods($orvantaGroupId: String!, $locale: String!) {
    orvantaGroup(id: $orvantaGroupId, locale: $locale) {
      highRiskFoodsCollection(limit: 100) { items { sys { id } } }
    }
  }
`
