/*
 * Describes a food's page at both ends of its conversion, with types alone, so nothing here runs.
 * `PageFood` is the raw answer, in which every top-level field may be missing; `FoodDetails` is
 * the finished page, in which every top-level field is present and gaps show as empty values. On
 * the way, rich text becomes HTML strings, numbers such as the rating become text, and the one
 * mixed `contentCollection` is split by `__typename` into separate lists of sections.
 */
import type { AllergenFree } from '../allergens'
import type { Items, Sys } from './collections'
import type { LinkedText } from './entries'
import type { Maybe } from './maybe'
import type { CaptionedImage, ImageSizes, SizedImage } from './pictures'
import type { RichText } from './richTextHtml'

export type PageVideo = { title?: Maybe<string>; vimeoUrl?: Maybe<string>; caption?: Maybe<string> }

/**
 * The kinds of section that carry a title and rich text. `__typename` alone tells them apart, so a
 * new kind needs its name here as well as a list in `FoodDetails`.
 */
type FoodSectionEntry = {
  __typename:
    | 'FoodAltText'
    | 'FoodChokingHazard'
    | 'FoodCommonAllergen'
    | 'FoodHealth'
    | 'FoodWhenToEat'
    | 'FoodWarning'
  title?: Maybe<string>
  content?: Maybe<RichText>
}
/**
 * Has videos instead of a title and content. Comparing `__typename` with 'FoodVideoSection'
 * narrows the union, and only then may `videosCollection` be read.
 */
type FoodVideoSectionEntry = { __typename: 'FoodVideoSection'; videosCollection?: Items<PageVideo> }

/** A food's page as the REST service hands it out. */
export type PageFood = {
  sys?: Maybe<Sys>
  title?: Maybe<string>
  slug?: Maybe<string>
  attributes?: Maybe<{
    nutritionRating?: Maybe<number>
    eaterExperience?: Maybe<string>
    preparationTime?: Maybe<number>
    allergenFree?: Maybe<AllergenFree>
    poopFriendly?: Maybe<boolean>
    ironRich?: Maybe<boolean>
  }>
  foodTypeCollection?: Items<{ sys?: Maybe<Sys>; name?: Maybe<string> }>
  featureImage?: Maybe<CaptionedImage>
  reviewedByText?: Maybe<RichText>
  preparation?: Maybe<{
    title?: Maybe<string>
    featureImage?: Maybe<CaptionedImage>
    content?: Maybe<RichText>
    tip?: Maybe<RichText>
    agesCollection?: Items<{ title?: Maybe<string>; content?: Maybe<RichText> }>
    imagesCollection?: Items<CaptionedImage>
    videosCollection?: Items<PageVideo>
  }>
  recipe?: Maybe<{
    title?: Maybe<string>
    image?: Maybe<CaptionedImage>
    info?: Maybe<RichText>
    yield?: Maybe<string>
    cookingTime?: Maybe<string>
    ageSuggestion?: Maybe<string>
    ingredients?: Maybe<RichText>
    directions?: Maybe<RichText>
    flavorPairings?: Maybe<RichText>
  }>
  /**
   * Kinds come mixed in one list. Their order matters within a kind: two 'FoodWarning' entries
   * keep their sequence in `foodWarning`.
   */
  contentCollection?: Items<FoodSectionEntry | FoodVideoSectionEntry>
  tipsContent?: Maybe<LinkedText>
  relatedRecipesCollection?: Items<{
    sys?: Maybe<Sys>
    title?: Maybe<string>
    featureImage?: Maybe<CaptionedImage>
    featureImageHq?: Maybe<CaptionedImage>
  }>
}

/** A part of a page; its texts are HTML. */
export type HtmlSection = {
  title?: string
  content?: string
  help?: string
  tip?: string
  repeatableContent?: string[]
}

export type Video = { url: string; caption: string }

/** How to serve a food. */
export type FoodPreparation = {
  title: string
  content: string
  tip: string
  image: { sizes: Pick<ImageSizes, 'square'> }[]
  ages: { title: string; content: string }[]
  additionalImages: { sizes: Pick<ImageSizes, 'lg'>; caption: string }[]
  videos: Video[]
}

/** The simple recipe that a food's page may carry. */
export type FoodRecipe = {
  title: string
  /**
   * Null is a possible value here and in `ingredients`, so readers must check both before using
   * them as text, unlike `directions` and `flavorPairings`.
   */
  info: string | null
  ingredients: string | null
  directions: string
  flavorPairings: string
  image: { sizes: Pick<ImageSizes, 'lg'> }
  yield?: string
  cookingTime?: string
  ageSuggestion?: string
}

export type RelatedRecipe = { id: string; title: string; image: { url?: string; sizes?: ImageSizes } }

/** A food's whole page. */
export type FoodDetails = {
  id: string
  title: string
  url: string
  /**
   * Partial because a page without data has no sizes to offer; check `sizes` before reading an
   * address from it.
   */
  image: Partial<SizedImage>
  categories: { id: string; name: string }[]
  attributes: {
    age: string
    allergens: AllergenFree
    poopFriendly?: Maybe<boolean>
    prepTime: string
    ironRich?: Maybe<boolean>
    /**
     * Text, so that a rating of 0 stays visible as '0' while a missing one can be empty.
     */
    rating: string
  }
  when: HtmlSection[]
  altFood: HtmlSection[]
  healthy: HtmlSection[]
  hazard: HtmlSection[]
  commonAllergen: HtmlSection[]
  foodWarning: HtmlSection[]
  videos: Video[]
  prep: FoodPreparation
  recipe: FoodRecipe
  reviewedBy: { content?: string }
  tipsContent: LinkedText
  relatedRecipesCollection: RelatedRecipe[]
  description: { title?: string; content?: string }
  foodIntro: HtmlSection[]
  /**
   * The element type `never` lets only an empty list fit.
   */
  recommendedGuides: never[]
}
