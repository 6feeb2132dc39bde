/*
 * Runs one fixed GraphQL document against the schema inside the process and returns a food's page
 * as plain data. The page thus passes through the same queries and entry builders as any other
 * GraphQL request, and its shape is set by the fields selected in the document.
 */
import { execute, parse } from 'graphql'
import type { View } from '../view'
import { entry } from './entries'
import { queries } from './queries'
import { schema } from './schema'

/**
 * Parsed once when the module loads, so a syntax error shows at import. execute does not validate
 * a document against the schema, so a misspelt field would be left out of the page without an
 * error; check names here when the schema changes. Only tipsContent asks for links, so the other
 * texts come as json without the entries they embed.
 */
const WHOLE_PAGE = parse(/* GraphQL */ `
  query ($id: String!, $locale: String!) {
    pageFood(id: $id, locale: $locale) {
      __typename
      sys { id publishedAt }
      title
      slug
      attributes {
        nutritionRating eaterExperience preparationTime allergenFree poopFriendly excludeFromFeatured ironRich
      }
      foodTypeCollection { items { sys { id } name slug order } }
      featureImage { ...Picture }
      reviewedByText { json }
      preparation {
        title
        featureImage { ...Picture }
        content { json }
        tip { json }
        agesCollection { items { title content { json } } }
        imagesCollection { items { ...Picture } }
        videosCollection { items { ...Clip } }
      }
      recipe {
        title subtitle yield cookingTime ageSuggestion
        image { ...Picture }
        info { json }
        ingredients { json }
        directions { json }
        flavorPairings { json }
      }
      contentCollection {
        items {
          __typename
          sys { id }
          ... on FoodWhenToEat { title content { json } }
          ... on FoodHealth { title content { json } }
          ... on FoodChokingHazard { title content { json } }
          ... on FoodCommonAllergen { title content { json } }
          ... on FoodAltText { title content { json } }
          ... on FoodWarning { title content { json } }
          ... on FoodVideoSection { videosCollection { items { ...Clip } } }
        }
      }
      tipsContent { json links { entries { inline { ...Linked } block { ...Linked } } } }
      relatedRecipesCollection {
        items { sys { id } title featureImage { ...Picture } featureImageHq { ...Picture } }
      }
    }
  }
  fragment Picture on Image { sys { id } title altText caption image { url title width height } link platforms }
  fragment Clip on Video { sys { id } title caption vimeoUrl videoDuration }
  fragment Linked on Entry {
    __typename
    sys { id }
    ...Picture
    ...Clip
    ... on ImageRow { platforms imagesCollection { items { ...Picture } } }
    ... on VideoRow { videosCollection { items { ...Clip } } }
    ... on Accordion { headline { json } content { json } }
    ... on Footnote { name entry { json } }
    ... on PlatformSpecificEntry { platform platformSpecificContent { json } }
  }
`)

/** A food's page with everything on it, as the REST service hands it out; null for an unknown id. */
export const foodPage = async (id: string, view: View): Promise<Record<string, unknown> | null> => {
  // The language is passed twice: within the view given to queries, and as a locale in the form
  // that inLocale knows, en-US or es. The await covers both a direct result and a promise, as
  // execute may return either.
  const { data, errors } = await execute({
    schema,
    document: WHOLE_PAGE,
    rootValue: queries(view),
    contextValue: { entry },
    variableValues: { id, locale: view.language === 'es' ? 'es' : 'en-US' },
  })
  // GraphQL reports errors beside partial data, so throwing the first one keeps a page with holes
  // from being handed out as whole.
  if (errors?.[0]) throw errors[0]
  return (data?.pageFood ?? null) as Record<string, unknown> | null
}
