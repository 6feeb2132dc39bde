/*
 * Turns the record of a food page into the details that the app shows. transformFood is the entry
 * point: it hands the sections, the preparation, the recipe and the related recipes to a helper
 * each and fills in the rest itself. Rich text becomes HTML on the way, except for the tips, which
 * keep their document and links. Missing parts become empty values, so a page that is null still
 * gives a complete object.
 */
import { getScreenWidth, settings } from '@/platform'
import { allergenFree } from '../allergens/allergenFree'
import { itemsOf } from './collections'
import type {
  FoodDetails,
  FoodPreparation,
  FoodRecipe,
  HtmlSection,
  PageFood,
  PageVideo,
  RelatedRecipe,
  Video,
} from './foodPageTypes'
import type { Maybe } from './maybe'
import { pageSizes, transformImage } from './pictures'
import { richTextHtmlWithEntries as html } from './richTextHtml'
import { mealTitle } from './titles'

const toVideo = ({ vimeoUrl, caption }: PageVideo): Video => ({ url: vimeoUrl ?? '', caption: caption ?? '' })

/** Pictures as wide as the screen, sharp on dense displays. */
const screenWide = (url: Maybe<string>) => (url ? `${url}?w=${2 * getScreenWidth()}` : '')

function transformPreparation(preparation: PageFood['preparation']): FoodPreparation {
  // Without an address the list of images stays empty, rather than holding a picture that can't
  // load. On a screen 390 wide, the address ends in "?w=780".
  const picture = preparation?.featureImage?.image?.url
  return {
    title: preparation?.title ?? '',
    content: html(preparation?.content),
    tip: html(preparation?.tip),
    image: picture ? [{ sizes: { square: screenWide(picture) } }] : [],
    ages: itemsOf(preparation?.agesCollection).map(({ title, content }) => ({
      title: title ?? '',
      content: html(content),
    })),
    additionalImages: itemsOf(preparation?.imagesCollection).map(({ image, caption }) => ({
      sizes: { lg: screenWide(image?.url) },
      caption: caption ?? '',
    })),
    videos: itemsOf(preparation?.videosCollection).map(toVideo),
  }
}

/**
 * Empty info and ingredients become null, and an empty yield, cooking time or age suggestion
 * becomes undefined, so one check tells whether there is anything to show.
 */
const transformFoodRecipe = (recipe: PageFood['recipe']): FoodRecipe => ({
  title: recipe?.title ?? '',
  info: html(recipe?.info) || null,
  ingredients: html(recipe?.ingredients) || null,
  directions: html(recipe?.directions),
  flavorPairings: html(recipe?.flavorPairings),
  image: { sizes: { lg: screenWide(recipe?.image?.image?.url) } },
  yield: recipe?.yield || undefined,
  cookingTime: recipe?.cookingTime || undefined,
  ageSuggestion: recipe?.ageSuggestion || undefined,
})

function relatedRecipes(page: Maybe<PageFood>): RelatedRecipe[] {
  return itemsOf(page?.relatedRecipesCollection).flatMap(({ sys, title, featureImage, featureImageHq }) => {
    // The high-quality picture wins as soon as its image exists, even if that has no address; the
    // other is used only when it is null or undefined.
    const picture = featureImageHq?.image ?? featureImage?.image
    const image = picture ? { url: picture.url ?? '', sizes: pageSizes(picture.url) } : {}
    // The empty array makes flatMap drop a recipe without an id.
    return sys?.id ? [{ id: sys.id, title: mealTitle(title), image }] : []
  })
}

/**
 * Maps the kind of a section to the list that collects it. Videos aren't here because they are
 * gathered as videos, not as HTML.
 */
const sectionLists = {
  FoodWhenToEat: 'when',
  FoodAltText: 'altFood',
  FoodHealth: 'healthy',
  FoodChokingHazard: 'hazard',
  FoodCommonAllergen: 'commonAllergen',
  FoodWarning: 'foodWarning',
} as const

/**
 * Derived from the map above, so a new list named there must also get its empty array in
 * transformSections before the code compiles.
 */
type SectionLists = Record<(typeof sectionLists)[keyof typeof sectionLists], HtmlSection[]> & { videos: Video[] }

function transformSections(page: Maybe<PageFood>): SectionLists {
  const lists: SectionLists = {
    when: [],
    altFood: [],
    healthy: [],
    hazard: [],
    commonAllergen: [],
    foodWarning: [],
    videos: [],
  }
  // Entries keep the order of the page within each list, and a kind that is neither a video
  // section nor in the map is passed over.
  for (const entry of itemsOf(page?.contentCollection)) {
    if (entry.__typename === 'FoodVideoSection') {
      // The videos of several sections end up in one flat list.
      lists.videos.push(...itemsOf(entry.videosCollection).map(toVideo))
    } else if (entry.__typename in sectionLists) {
      lists[sectionLists[entry.__typename]].push({ title: entry.title ?? '', content: html(entry.content) })
    }
  }
  return lists
}

export function transformFood(page: Maybe<PageFood>): FoodDetails {
  // The empty object stands in for a null page, which would throw when taken apart.
  const { attributes, featureImage, reviewedByText, tipsContent } = page ?? {}
  return {
    ...transformSections(page),
    id: page?.sys?.id ?? '',
    title: page?.title ?? '',
    url: `${settings.WEB_ORIGIN}/foods/${page?.slug ?? ''}/`,
    image: featureImage?.image?.url ? transformImage(featureImage) : {},
    categories: itemsOf(page?.foodTypeCollection).map(({ sys, name }) => ({ id: sys?.id ?? '', name: name ?? '' })),
    attributes: {
      age: attributes?.eaterExperience ?? '',
      allergens: attributes?.allergenFree ?? allergenFree([]),
      poopFriendly: attributes?.poopFriendly,
      prepTime: attributes?.preparationTime?.toString() ?? '',
      ironRich: attributes?.ironRich,
      rating: attributes?.nutritionRating?.toString() ?? '',
    },
    prep: transformPreparation(page?.preparation),
    recipe: transformFoodRecipe(page?.recipe),
    reviewedBy: reviewedByText?.json ? { content: html(reviewedByText) } : {},
    tipsContent: { json: tipsContent?.json, links: tipsContent?.links },
    relatedRecipesCollection: relatedRecipes(page),
    description: {},
    foodIntro: [],
    recommendedGuides: [],
  }
}
