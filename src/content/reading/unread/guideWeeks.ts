/*
 * Builds two queries for guide weeks, a slim one for the list and a full one for a single week.
 * Both get their seven daily recipe fields from one helper. Each defines the fragment that these
 * fields spread, and its name must match the one handed to the helper.
 */
import { gql, type TypedDocumentNode } from '@apollo/client'
import type { Items } from '@/model/records'
import type { Maybe } from '@/model/records/maybe'
import type { GuideWeek, GuideWeekRecipe } from '../answers'
import { CAPTIONED_IMAGE } from '../documents/selections'
import type { ById, InLocale } from '../documents/variables'

/**
 * Repeats one field for the days 1 to 7: with 6 and `Recipe` it begins with
 * `day1RecipesCollection(limit: 6)`, whose items spread the fragment `Recipe`.
 */
const eachDay = (limit: number, recipe: string) =>
  [1, 2, 3, 4, 5, 6, 7]
    .map((day) => `day${day}RecipesCollection(limit: ${limit}) { items { ...${recipe} } }`)
    .join('\n')

/**
 * Twenty weeks of seven days with six recipes can come to 840 recipes; of each, only the ids of
 * its foods are asked for.
 */
export const QUERY_GUIDE_WEEKS: TypedDocumentNode<
  { guideWeekCollection?: Items<GuideWeek<Pick<GuideWeekRecipe, 'foodsCollection'>>> },
  InLocale
> = gql`
  fragment Recipe on PageRecipe { foodsCollection(limit: 12) { items { sys { id } } } }
  query GuideWeeks($locale: String!) {
    guideWeekCollection(order: weekNumber_ASC, limit: 20, locale: $locale) {
      items { title sys { id } allergenDisclaimer weekNumber ${eachDay(6, 'Recipe')} }
    }
  }
`

/**
 * At most 28 recipes, four a day, each with its picture and details of its foods.
 */
export const QUERY_GUIDE_WEEK: TypedDocumentNode<
  { guideWeek?: Maybe<GuideWeek<GuideWeekRecipe>> },
  Required<ById>
> = gql`
  fragment SingleRecipe on PageRecipe {
    featureImage { ${CAPTIONED_IMAGE} }
    title
    cookTime
    sys { id }
    foodsCollection(limit: 20) {
      items {
        title
        featureImage { image { url } }
        attributes { allergenFree ironRich eaterExperience }
        foodTypeCollection(limit: 1) { items { name } }
        sys { id }
      }
    }
  }
  query GuideWeek($id: String!, $locale: String!) {
    guideWeek(id: $id, locale: $locale) {
      title
      sys { id }
      headerTitle
      weekNumber
      shortDescription
      allergenDisclaimer
      longDescription { json }
      tipText
      ${eachDay(4, 'SingleRecipe')}
    }
  }
`
