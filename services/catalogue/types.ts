/**
 * The catalogue is written by hand in both languages; the REST answers, the content store and the search
 * indexes are all made from it, so that no two of them can disagree.
 */
export type Language = 'en' | 'es'
export type Localized<T = string> = { en: T; es: T }

export const GROUPS = ['soy', 'nut', 'peanut', 'shellfish', 'egg', 'gluten', 'dairy', 'sesame', 'fish'] as const
export type Group = (typeof GROUPS)[number]

/** A picture is drawn from icons of an open icon set on a coloured ground; `path` is where the image service serves it. */
export type PictureRecipe = {
  icons: string[]
  ground: string
  layout?: 'single' | 'pair' | 'scatter' | 'plate'
  /** Shown on cards whose upper corners the app covers with badges and a heart. */
  underBadges?: 'food' | 'meal'
}
export type Picture = {
  id: string
  path: string
  title?: Localized
  caption?: Localized
  link?: string
  platforms?: string[]
  drawing?: PictureRecipe
}

/**
 * Rich text is written in a small markup and turned into documents once, by `richText()`:
 * paragraphs are parted by a blank line; `## ` heading-2 … `###### `; `- ` list; `1. ` numbered list; `> ` quote; `---` rule;
 * `**bold**`, `_italic_`, `__underline__`, `^superscript^`; `[text](address)`; `{{entry-id}}` inline entry; a line `{{{entry-id}}}` block entry;
 * rows `| a | b |`, the first row being the header when followed by `|---|---|`.
 */
export type Markup = string

export type FoodType = { id: string; name: Localized; slug: string; order?: number }

export type FoodSection = {
  kind: 'when' | 'healthy' | 'hazard' | 'commonAllergen' | 'altText' | 'warning' | 'videos'
  title?: Localized
  content?: Localized<Markup>
  videos?: string[]
}

export type Food = {
  id: string
  title: Localized
  /** What the searches find it by besides its title. */
  otherNames?: Partial<Localized<string[]>>
  slug: string
  types: string[]
  /** Groups the food does not contain; absent and empty both occur in the real data. */
  allergenFree?: Group[]
  nutritionRating: number
  /** "6 months", "18 months", "4 years": never localised. */
  eaterExperience: string
  prepTime: number
  poopFriendly: boolean
  ironRich: boolean
  excludeFromFeatured?: boolean
  highRisk?: boolean
  rank: number
  /** Days before the seed's moment. */
  createdDaysAgo: number
  /** Lists always have one. */
  listed: Picture
  picture: Picture | null
  reviewedBy?: Localized<Markup>
  preparation?: {
    title: Localized
    picture?: Picture
    content?: Localized<Markup>
    tip?: Localized<Markup>
    ages: { title: Localized; content: Localized<Markup> }[]
    pictures?: Picture[]
    videos?: string[]
  }
  recipe?: {
    title: Localized
    subtitle?: Localized
    picture?: Picture
    info?: Localized<Markup>
    yield?: Localized
    cookingTime?: Localized
    ageSuggestion?: Localized
    ingredients?: Localized<Markup>
    directions?: Localized<Markup>
    flavorPairings?: Localized<Markup>
  }
  sections: FoodSection[]
  tips?: Localized<Markup>
  /** Left out, these are the recipes that hold the food. */
  relatedRecipes?: string[]
  /** The index lacks the figure for one food. */
  hideRelatedCount?: boolean
}

export type Ingredient = {
  title: Localized
  foodId?: string
  amount: number | string
  unit: Localized
  lineUnit: Localized
}

export type Recipe = {
  id: string
  title: Localized
  slug: string
  order?: number
  createdDaysAgo: number
  categories: string[]
  /** Content names ("Egg", "Tree nut - pecan"), "None", "FPIES Trigger". */
  allergens: string[]
  dietary: string[]
  picture: Picture | null
  pictureHq?: Picture
  extraPictures?: Picture[]
  author?: string
  yield: Localized
  /** Not localised by the store; the app translates these. */
  cookTime: string
  age: '6 months +' | '9 months +' | '12 months +' | '18 months +' | '24 months +' | '3 years +' | '4 years +'
  skillLevel: 'Easy' | 'Moderate' | 'Ambitious'
  preparation?: Localized
  meal: string
  mealFilters: string[]
  story?: Localized<Markup>
  ingredients: Ingredient[]
  ingredientsText: Localized<Markup>
  allergenDisclaimer?: Localized
  modifications?: Localized<Markup>
  directions: Localized<Markup>
  mealIdeas?: Localized<Markup>
  foods: string[]
  isOrvanta?: boolean
  fromMealPlan?: boolean
  weekId?: string
  /** Known to the REST service and the content store, but not to the search indexes. */
  notIndexed?: boolean
  /** The indexes hold the recipe without its foods. */
  foodsNotIndexed?: boolean
}

export type RecipeCategory = {
  id: string
  name: Localized
  slug: string
  order?: number
  cover?: Picture
  featureOnApp: boolean
  includeInFilters: boolean
}

export type Video = {
  id: string
  title: Localized
  caption?: Localized
  alignment?: string
  vimeoUrl: string
  duration?: string
}
export type Footnote = { id: string; name: string; entry: Localized<Markup> }

/** Entries that texts embed by id. */
export type Embedded =
  | ({ type: 'Image' } & Picture)
  | { type: 'ImageRow'; id: string; platforms?: string[]; pictures: string[] }
  | ({ type: 'Video' } & Video)
  | { type: 'VideoRow'; id: string; videos: string[] }
  | { type: 'Accordion'; id: string; headline: Localized<Markup>; content: Localized<Markup> }
  | ({ type: 'Footnote' } & Footnote)
  | { type: 'PlatformSpecificEntry'; id: string; platform: string[]; content: Localized<Markup> }
  | { type: 'Quote'; id: string; text: Localized; authorName: string; authorTitle: Localized; avatar: Picture }

export type Article = {
  id: string
  title: Localized
  appTitle?: Localized
  slug: string
  readTime?: number
  targetAgeGroup: ('0-3 months' | '4-5 months' | '6-8 months' | '9-12 months' | '12+ months')[]
  picture: Picture | null
  appPicture?: Picture
  seoDescription: Localized
  showInApp: boolean
  createdDaysAgo: number
  content: Localized<Markup>
}

export type Topic = { id: string; title: Localized; content: Localized<Markup> }
export type Guide =
  | {
      type: 'AppGuidesTypeFoodList'
      id: string
      title: Localized
      cover: Picture
      feature?: Picture
      readTime?: number
      isVideo?: boolean
      introduction: Localized<Markup>
      foods: string[]
      createdDaysAgo: number
    }
  | {
      type: 'AppGuidesTypeTopics'
      id: string
      title: Localized
      isCourse: boolean
      cover: Picture
      feature?: Picture
      readTime?: number
      isVideo?: boolean
      introduction: Localized<Markup>
      topics: string[]
      createdDaysAgo: number
    }

export type LibraryCategory = {
  id: string
  name: Localized
  featured: string[]
  subcategories: string[]
  pages: string[]
}

export type Serie = {
  id: string
  title: Localized
  /** Content name. */
  allergen: string
  foodId: string
  isRequired: boolean
  recipes: string[]
  allergenImage: string
}

type SkillTexts = Partial<
  Record<
    | 'mealPlanInstructions'
    | 'mealPlanTip'
    | 'internalName'
    | 'introSkillBottomSheetTitle'
    | 'introSkillBottomSheetDescription'
    | 'introSkillCardTitle'
    | 'introSkillCardDescription'
    | 'introSkillCtaCard'
    | 'foodScreenTitle'
    | 'foodScreenDescription'
    | 'mealScreenTitle'
    | 'mealScreenDescription'
    | 'successTitle'
    | 'successDescription',
    Localized
  >
>
export type PathSkill = {
  id: string
  title: Localized
  shortDescription: Localized
  texts: SkillTexts
  image?: Picture
  completionType: 'foods' | 'recipes' | 'ingredients' | 'series' | 'mixed'
  completionQuantity: number
  minimumFoodsRequired: number
  minimumFoodsMessage: Localized
  isOnlyAllergen: boolean
  recommendedFoods: string[]
  similarFoods: string[]
  recipes: string[]
  series: string[]
  videos?: string[]
}

export type Chapter = {
  id: string
  title: Localized
  shortDescription: Localized
  completionQuantity: number
  introductoryContent?: string
  completedTitle?: Localized
  completedDescription?: Localized
  recipes: string[]
  series: string[]
}

export type Catalogue = {
  foodTypes: FoodType[]
  foods: Food[]
  recipeCategories: RecipeCategory[]
  recipes: Recipe[]
  series: Serie[]
  skills: PathSkill[]
  chapters: Chapter[]
  articles: Article[]
  guides: Guide[]
  topics: Topic[]
  /** The first category list is the main library. */
  library: LibraryCategory[]
  /** Footnotes, pictures, videos, accordions and the like that texts embed. */
  embedded: Embedded[]
  videos: Video[]
  quoteIds: string[]
  dailyTips: { title: Localized; text: Localized; image: Picture; relatedArticle?: string }[]
  readinessArticles: Record<
    'head_and_neck_control' | 'sitting_ability' | 'reaching_and_grabbing' | 'interest_in_food' | 'general',
    string[]
  >
  siteSettings: { appTermOfUse: Localized<Markup>; foodPreparationDisclaimer: Localized<Markup> }
  referralPage: {
    title: Localized
    description: Localized
    ctaShareLabel: Localized
    ctaDismissLabel: Localized
    labelToShare: Localized
    image: Picture
  }
  searchTab: {
    guides: string[]
    courses: string[]
    mealCategories: string[]
    articles: string[]
    ageImages: Record<'45' | '68' | '912' | '12', Picture>
  }
}
