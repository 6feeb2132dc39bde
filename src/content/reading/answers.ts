/*
 * Describes the answers of the content store as the documents select them; nothing here checks an
 * answer when it arrives. Nearly all fields are optional and Maybe, because a document may leave a
 * field out and an entry may lack a value. Small shapes such as Picture and Guide are built into
 * the larger ones, and in mixed lists __typename tells the kinds apart.
 */
import type { AllergenFree } from '@/model/allergens'
import type { CaptionedImage, Items, LinkedText, PictureFile, Sys } from '@/model/records'
import type { Maybe } from '@/model/records/maybe'

/**
 * An entry around an image: the address stands at image.url, while fields typed as PictureFile are
 * selected with url directly.
 */
type Picture = Maybe<{ image?: Maybe<{ url?: Maybe<string> }> }>
/**
 * Kind is a literal, so a check of __typename narrows a union of entries to the fields of one
 * kind.
 */
type Entry<Kind extends string, Fields> = { __typename: Kind; sys: Sys } & Fields

export type Article = {
  sys: Sys
  title?: Maybe<string>
  appTitle?: Maybe<string>
  featureImage?: Picture
  appFeatureImage?: Picture
  seoDescription?: Maybe<string>
  showInApp?: Maybe<boolean>
  content?: Maybe<LinkedText>
}

/**
 * Only the query for several articles selects these two fields; an article read by its own id
 * comes without them.
 */
export type ListedArticle = Article & { slug?: Maybe<string>; readTime?: Maybe<number> }

type GuideFood = {
  sys: Sys
  title?: Maybe<string>
  attributes?: Maybe<{ allergenFree?: Maybe<AllergenFree> }>
  featureImage?: Picture
  foodTypeCollection?: Items<{ name?: Maybe<string> }>
}

type Guide = {
  sys: Sys
  title?: Maybe<string>
  coverImage?: Maybe<PictureFile>
  featureImage?: Maybe<PictureFile>
  introduction?: Maybe<LinkedText>
}
/**
 * total counts the linked foods, also those past the limit of the query, so it can exceed the
 * number of items.
 */
export type FoodListGuide = Guide & { foodListCollection?: Items<GuideFood> & { total?: number } }
export type TopicListGuide = Guide & {
  topicListCollection?: Items<{ sys: Sys; title?: Maybe<string> }> & { total?: number }
}
/**
 * Read one at a time: the list of a guide brings id and title, and the content follows with a
 * request for the single topic.
 */
export type GuideTopic = { sys: Sys; title?: Maybe<string>; content?: Maybe<LinkedText> }

type GuidePageFields = {
  title?: Maybe<string>
  featureImage?: Maybe<PictureFile>
  readTime?: Maybe<number>
  isVideo?: Maybe<boolean>
}

/** An entry that the library lists. Kinds that the app doesn't know arrive without fields. */
export type LibraryPage =
  | Entry<'PageFood', { title?: Maybe<string>; slug?: Maybe<string>; featureImage?: Picture }>
  | Entry<
      'Video',
      {
        title?: Maybe<string>
        caption?: Maybe<string>
        alignment?: Maybe<string>
        vimeoUrl?: Maybe<string>
        videoDuration?: Maybe<string>
      }
    >
  | Entry<
      'PageArticle',
      {
        title?: Maybe<string>
        appTitle?: Maybe<string>
        slug?: Maybe<string>
        readTime?: Maybe<number>
        targetAgeGroup?: Maybe<string[]>
        featureImage?: Picture
      }
    >
  | Entry<'AppGuidesTypeFoodList', GuidePageFields>
  | Entry<'AppGuidesTypeTopics', GuidePageFields & { isCourse?: Maybe<boolean> }>
  | Entry<
      'RecipeCategory',
      {
        name?: Maybe<string>
        slug?: Maybe<string>
        order?: Maybe<number>
        coverImage?: Maybe<PictureFile>
        featureOnApp?: Maybe<boolean>
      }
    >

/**
 * Pages hang on a category in three places: featured, directly and within subcategories. Code that
 * needs all of them has to go through the three, and nothing here rules out that a page stands in
 * two.
 */
export type LibraryCategory = {
  sys: Sys
  name?: Maybe<string>
  featuredPagesCollection?: Items<LibraryPage>
  subcategoriesCollection?: Items<{ sys: Sys; name?: Maybe<string>; pagesCollection?: Items<LibraryPage> }>
  pagesCollection?: Items<LibraryPage>
}

/** A series of meals that introduces one allergen. */
export type AllergenSerie = {
  sys: Sys
  title?: Maybe<string>
  allergen?: Maybe<string>
  allergenFood?: Maybe<{
    sys: Sys
    slug?: Maybe<string>
    title?: Maybe<string>
    attributes?: Maybe<{ allergenFree?: Maybe<AllergenFree> }>
    foodTypeCollection?: Items<{ name?: Maybe<string> }>
    featureImage?: Picture
    /**
     * Just the count: the query asks for one recipe at most and selects none of its fields.
     */
    relatedRecipesCollection?: Maybe<{ total: number }>
  }>
}

/**
 * Both kinds carry the same fields, so __typename is the only thing that tells a food list from a
 * list of topics.
 */
type GuideCardEntry =
  | Entry<'AppGuidesTypeFoodList', { title?: Maybe<string>; coverImage?: Maybe<PictureFile> }>
  | Entry<'AppGuidesTypeTopics', { title?: Maybe<string>; coverImage?: Maybe<PictureFile> }>

export type FeaturedContent = {
  guidesCollection?: Items<GuideCardEntry>
  coursesCollection?: Items<GuideCardEntry>
  mealCategoriesCollection?: Items<{ sys: Sys; name?: Maybe<string>; coverImage?: Maybe<PictureFile> }>
  articlesCollection?: Items<{ sys: Sys; title?: Maybe<string>; featureImage?: Picture }>
  articleAgeCategoryImage45Months?: Picture
  articleAgeCategoryImage68Months?: Picture
  articleAgeCategoryImage912Months?: Picture
  articleAgeCategoryImage12Months?: Picture
}

export type ReferralPage = {
  ctaShareLabel?: Maybe<string>
  ctaDismissLabel?: Maybe<string>
  title?: Maybe<string>
  description?: Maybe<string>
  labelToShare?: Maybe<string>
  image?: Maybe<PictureFile>
}

/**
 * Each disclaimer query selects one of these fields. The other is then undefined, which doesn't
 * mean that the settings lack it.
 */
export type SiteSettings = { appTermOfUse?: Maybe<LinkedText>; foodPreparationDisclaimer?: Maybe<LinkedText> }
export type SiteSettingsAnswer = { siteSettingsCollection?: Items<SiteSettings> }
export type FootnoteEntry = { sys: Sys; name?: Maybe<string>; entry?: Maybe<LinkedText> }
export type ImageEntry = { sys: Sys } & CaptionedImage
export type RecipeCategoryOption = {
  sys: Sys
  name?: Maybe<string>
  order?: Maybe<number>
  slug?: Maybe<string>
  includeInFilters?: Maybe<boolean>
}
export type FoodTypeOption = { name?: Maybe<string>; order?: Maybe<number>; slug?: Maybe<string> }

export type Tip = {
  sys: Sys
  title?: Maybe<string>
  text?: Maybe<string>
  image?: Maybe<PictureFile>
  /**
   * A reference only: the article itself has to be read by this id.
   */
  relatedArticle?: Maybe<{ sys: Sys }>
}
export type Quote = {
  sys: Sys
  text?: Maybe<string>
  author?: Maybe<string>
  authorTitle?: Maybe<string>
  authorAvatar?: Maybe<PictureFile>
}

export type GuideWeekRecipe = {
  sys: Sys
  title?: Maybe<string>
  cookTime?: Maybe<string>
  featureImage?: Maybe<CaptionedImage>
  foodsCollection?: Items<GuideFood>
}
type WeekDay = 1 | 2 | 3 | 4 | 5 | 6 | 7
/**
 * The mapped part yields one key for each day, so that 3 becomes day3RecipesCollection. Each is
 * optional, and a day may come without a list. Recipe is left open so that queries can select
 * different fields of a recipe.
 */
export type GuideWeek<Recipe> = {
  sys: Sys
  title?: Maybe<string>
  headerTitle?: Maybe<string>
  weekNumber?: Maybe<number>
  shortDescription?: Maybe<string>
  longDescription?: Maybe<LinkedText>
  allergenDisclaimer?: Maybe<string>
  tipText?: Maybe<string>
} & { [Day in WeekDay as `day${Day}RecipesCollection`]?: Items<Recipe> }
