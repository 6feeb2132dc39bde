/*
 * Declares the types and root fields that a content query may use, and turns them into one schema
 * object shared by all requests. The text is parsed once, when the module loads, so a syntax error
 * or an unknown type name stops the load instead of a later query. It holds no resolvers: values
 * come from the root object in queries.ts and from the builders that it calls. A change to a field
 * here therefore needs the same change to the property of that name in its builder.
 */
import { buildSchema } from 'graphql'

/**
 * GraphQL's default resolver reads the property named like the field and calls it with the
 * arguments if it is a function, which is how collections get `skip` and `limit`. Their defaults
 * fill in absent arguments, but an explicit null stays null. Fields of type `Entry` find their
 * concrete type by the value's `__typename`. In `[Image]!` the list is required but its items are
 * not, so a failing item becomes null and the rest survive. `JSON` and `DateTime` have no
 * conversion of their own, so builders must supply values ready to send.
 */
export const schema = buildSchema(/* GraphQL */ `
scalar JSON
scalar DateTime
interface Entry { sys: Sys! }
type Sys { id: String! publishedAt: DateTime }
type Asset { sys: Sys! url: String title: String width: Int height: Int }
type RichText { json: JSON links: RichTextLinks }
type RichTextLinks { entries: RichTextEntries }
type RichTextEntries { inline: [Entry]! block: [Entry]! }

type Query {
  pageRecipe(id: String!, locale: String): PageRecipe
  pageFood(id: String!, locale: String): PageFood
  pageArticle(id: String!, locale: String): PageArticle
  appGuidesTypeFoodList(id: String!, locale: String): AppGuidesTypeFoodList
  appGuidesTypeTopics(id: String!, locale: String): AppGuidesTypeTopics
  topicComponent(id: String!, locale: String): TopicComponent
  orvantaGroup(id: String!, locale: String): OrvantaGroup
  pageArticleCollection(where: ByIds, locale: String, skip: Int = 0, limit: Int = 100): PageArticleCollection
  footnoteCollection(where: ByIds, locale: String, skip: Int = 0, limit: Int = 100): FootnoteCollection
  imageCollection(where: ByIds, locale: String, skip: Int = 0, limit: Int = 100): ImageCollection
  recipeCategoryCollection(locale: String, skip: Int = 0, limit: Int = 100): RecipeCategoryCollection
  foodTypeCollection(locale: String, skip: Int = 0, limit: Int = 100): FoodTypeCollection
  siteSettingsCollection(locale: String, skip: Int = 0, limit: Int = 100): SiteSettingsCollection
  libraryCollection(where: LibraryFilter, locale: String, skip: Int = 0, limit: Int = 100): LibraryCollection
  orvantaSerieCollection(where: SerieFilter, locale: String, skip: Int = 0, limit: Int = 100): OrvantaSerieCollection
  appSearchTabFeaturedContentCollection(locale: String, skip: Int = 0, limit: Int = 100): AppSearchTabFeaturedContentCollection
  referralPageCollection(locale: String, skip: Int = 0, limit: Int = 100): ReferralPageCollection
}
input SysFilter { id_in: [String] }
input ByIds { sys: SysFilter }
input LibraryFilter { isMain: Boolean }
input SerieFilter { title_contains: String }

type PageRecipe implements Entry { sys: Sys! title: String slug: String order: Int
  recipeCategoryCollection(skip: Int = 0, limit: Int = 100): RecipeCategoryCollection
  allergens: [String] dietary: [String] featureImage: Image featureImageHq: Image
  additionalImagesCollection(skip: Int = 0, limit: Int = 100): ImageCollection
  recipeAuthor: String yield: String cookTime: String age: String skillLevel: String preparation: String
  meal: String mealFilters: [String] story: RichText ingredients: RichText allergenDisclaimer: String
  modifications: RichText directions: RichText mealIdeas: RichText
  foodsCollection(skip: Int = 0, limit: Int = 100): PageFoodCollection }
type FoodAttributes { nutritionRating: Int eaterExperience: String preparationTime: Int allergenFree: [String]
  poopFriendly: Boolean excludeFromFeatured: Boolean ironRich: Boolean }
type PageFood implements Entry { sys: Sys! title: String slug: String attributes: FoodAttributes
  foodTypeCollection(skip: Int = 0, limit: Int = 100): FoodTypeCollection
  featureImage: Image reviewedByText: RichText preparation: FoodPreparation recipe: FoodRecipe
  contentCollection(skip: Int = 0, limit: Int = 100): EntryCollection tipsContent: RichText
  relatedRecipesCollection(locale: String, skip: Int = 0, limit: Int = 100): PageRecipeCollection }
type FoodPreparation { title: String featureImage: Image content: RichText tip: RichText
  agesCollection(skip: Int = 0, limit: Int = 100): FoodAgeCollection
  imagesCollection(skip: Int = 0, limit: Int = 100): ImageCollection
  videosCollection(skip: Int = 0, limit: Int = 100): VideoCollection }
type FoodAge { title: String content: RichText }
type FoodRecipe { title: String subtitle: String image: Image info: RichText yield: String cookingTime: String
  ageSuggestion: String ingredients: RichText directions: RichText flavorPairings: RichText }
type FoodWhenToEat implements Entry { sys: Sys! title: String content: RichText }
type FoodHealth implements Entry { sys: Sys! title: String content: RichText }
type FoodChokingHazard implements Entry { sys: Sys! title: String content: RichText }
type FoodCommonAllergen implements Entry { sys: Sys! title: String content: RichText }
type FoodAltText implements Entry { sys: Sys! title: String content: RichText }
type FoodWarning implements Entry { sys: Sys! title: String content: RichText }
type FoodVideoSection implements Entry { sys: Sys! videosCollection(skip: Int = 0, limit: Int = 100): VideoCollection }

type FoodType implements Entry { sys: Sys! name: String slug: String order: Int }
type RecipeCategory implements Entry { sys: Sys! name: String slug: String order: Int coverImage: Asset
  featureOnApp: Boolean includeInFilters: Boolean }
type Image implements Entry { sys: Sys! title: String altText: String caption: String image: Asset link: String platforms: [String] }
type ImageRow implements Entry { sys: Sys! platforms: [String] imagesCollection(skip: Int = 0, limit: Int = 100): ImageCollection }
type Video implements Entry { sys: Sys! title: String caption: String alignment: String vimeoUrl: String videoDuration: String }
type VideoRow implements Entry { sys: Sys! videosCollection(skip: Int = 0, limit: Int = 100): VideoCollection }
type Accordion implements Entry { sys: Sys! headline: RichText content: RichText }
type Footnote implements Entry { sys: Sys! name: String entry: RichText }
type PlatformSpecificEntry implements Entry { sys: Sys! platform: [String] platformSpecificContent: RichText }
type PageArticle implements Entry { sys: Sys! title: String appTitle: String slug: String readTime: Int targetAgeGroup: [String]
  featureImage: Image appFeatureImage: Image seoDescription: String showInApp: Boolean content: RichText }
type AppGuidesTypeFoodList implements Entry { sys: Sys! title: String coverImage: Asset featureImage: Asset readTime: Int
  isVideo: Boolean introduction: RichText foodListCollection(skip: Int = 0, limit: Int = 100): PageFoodCollection }
type AppGuidesTypeTopics implements Entry { sys: Sys! title: String isCourse: Boolean coverImage: Asset featureImage: Asset
  readTime: Int isVideo: Boolean introduction: RichText
  topicListCollection(skip: Int = 0, limit: Int = 100): TopicComponentCollection }
type TopicComponent implements Entry { sys: Sys! title: String content: RichText }
type Quote implements Entry { sys: Sys! text: String authorName: String authorTitle: String authorAvatar: Asset }
type Library implements Entry { sys: Sys! isMain: Boolean categoriesCollection(skip: Int = 0, limit: Int = 100): LibraryCategoryCollection }
type LibraryCategory implements Entry { sys: Sys! name: String
  featuredPagesCollection(skip: Int = 0, limit: Int = 100): EntryCollection
  subcategoriesCollection(skip: Int = 0, limit: Int = 100): LibraryCategoryCollection
  pagesCollection(skip: Int = 0, limit: Int = 100): EntryCollection }
type OrvantaSerie implements Entry { sys: Sys! title: String allergen: String allergenFood: PageFood }
type OrvantaGroup implements Entry { sys: Sys! highRiskFoodsCollection(skip: Int = 0, limit: Int = 100): PageFoodCollection }
type SiteSettings implements Entry { sys: Sys! appTermOfUse: RichText foodPreparationDisclaimer: RichText }
type ReferralPage implements Entry { sys: Sys! title: String description: String ctaShareLabel: String ctaDismissLabel: String
  labelToShare: String image: Asset }
type AppSearchTabFeaturedContent implements Entry { sys: Sys!
  guidesCollection(skip: Int = 0, limit: Int = 100): EntryCollection
  coursesCollection(skip: Int = 0, limit: Int = 100): EntryCollection
  mealCategoriesCollection(skip: Int = 0, limit: Int = 100): RecipeCategoryCollection
  articlesCollection(skip: Int = 0, limit: Int = 100): PageArticleCollection
  articleAgeCategoryImage45Months: Image articleAgeCategoryImage68Months: Image
  articleAgeCategoryImage912Months: Image articleAgeCategoryImage12Months: Image }

type EntryCollection { total: Int! items: [Entry]! }
type PageRecipeCollection { total: Int! items: [PageRecipe]! }
type PageFoodCollection { total: Int! items: [PageFood]! }
type PageArticleCollection { total: Int! items: [PageArticle]! }
type FoodTypeCollection { total: Int! items: [FoodType]! }
type FoodAgeCollection { total: Int! items: [FoodAge]! }
type RecipeCategoryCollection { total: Int! items: [RecipeCategory]! }
type ImageCollection { total: Int! items: [Image]! }
type VideoCollection { total: Int! items: [Video]! }
type FootnoteCollection { total: Int! items: [Footnote]! }
type TopicComponentCollection { total: Int! items: [TopicComponent]! }
type LibraryCollection { total: Int! items: [Library]! }
type LibraryCategoryCollection { total: Int! items: [LibraryCategory]! }
type OrvantaSerieCollection { total: Int! items: [OrvantaSerie]! }
type SiteSettingsCollection { total: Int! items: [SiteSettings]! }
type ReferralPageCollection { total: Int! items: [ReferralPage]! }
type AppSearchTabFeaturedContentCollection { total: Int! items: [AppSearchTabFeaturedContent]! }
`)
