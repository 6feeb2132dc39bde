/*
 * Builds the GraphQL values for foods, recipes, articles, topics and guides from their catalogue
 * records. Builders pick texts in the view's language, pass the view on to whatever they nest, and
 * resolve ids through the catalogue's maps before wrapping them in a collection. Foods and recipes
 * refer to each other, so part of a food is left as a function that runs only when a query asks
 * for it. Property names have to match the schema's fields, because nothing else connects the two.
 */
import {
  type Article,
  type Food,
  type FoodSection,
  type FoodType,
  foodById,
  foodTypeById,
  type Guide,
  type Recipe,
  type RecipeCategory,
  recipeById,
  recipeCategoryById,
  type Topic,
  topicById,
} from '../catalogue'
import { relatedRecipeIds } from '../food-index/documents'
import type { View } from '../view'
import { collection, type Entry, found, inLocale, type Range, sys, text } from './fields'
import { asset, image, images, videos } from './media'

export const foodType = (type: FoodType, view: View): Entry => ({
  __typename: 'FoodType',
  sys: sys(type.id, view),
  name: type.name[view.language],
  slug: type.slug,
  order: type.order,
})

/**
 * The cover goes out as a bare `Asset`, not as an `Image` entry, so a category without one simply
 * answers null.
 */
export const recipeCategory = (category: RecipeCategory, view: View): Entry => ({
  __typename: 'RecipeCategory',
  sys: sys(category.id, view),
  name: category.name[view.language],
  slug: category.slug,
  order: category.order,
  coverImage: asset(category.cover, view),
  featureOnApp: category.featureOnApp,
  includeInFilters: category.includeInFilters,
})

/**
 * These names become `__typename` in a collection of the `Entry` interface, where GraphQL uses
 * them to find the concrete type; a name that the schema lacks makes that item fail. The `Record`
 * type demands a name for each kind of section, so a new kind does not compile without one.
 */
const SECTION_TYPES: Record<FoodSection['kind'], string> = {
  when: 'FoodWhenToEat',
  healthy: 'FoodHealth',
  hazard: 'FoodChokingHazard',
  commonAllergen: 'FoodCommonAllergen',
  altText: 'FoodAltText',
  warning: 'FoodWarning',
  videos: 'FoodVideoSection',
}

/**
 * A food without this part gives undefined, which GraphQL answers as null. The result has no `sys`
 * or `__typename`, because `FoodPreparation` is a plain object type and not an `Entry`. The
 * picture is tested before the call since `image` cannot take undefined.
 */
const preparation = ({ preparation: part }: Food, view: View) =>
  part && {
    title: part.title[view.language],
    featureImage: part.picture && image(part.picture, view),
    content: text(part.content, view),
    tip: text(part.tip, view),
    agesCollection: collection(part.ages, (age) => ({
      title: age.title[view.language],
      content: text(age.content, view),
    })),
    imagesCollection: images(part.pictures, view),
    videosCollection: videos(part.videos, view),
  }

/**
 * The short recipe written into the food itself. It answers the `FoodRecipe` type and is unrelated
 * to `pageRecipe`, which builds recipes that have an id and a page of their own.
 */
const simpleRecipe = ({ recipe: part }: Food, view: View) =>
  part && {
    title: part.title[view.language],
    subtitle: part.subtitle?.[view.language],
    image: part.picture && image(part.picture, view),
    info: text(part.info, view),
    yield: part.yield?.[view.language],
    cookingTime: part.cookingTime?.[view.language],
    ageSuggestion: part.ageSuggestion?.[view.language],
    ingredients: text(part.ingredients, view),
    directions: text(part.directions, view),
    flavorPairings: text(part.flavorPairings, view),
  }

/**
 * Sections have their ids made from the food's id and their place, counted from 1: the second
 * section of food `f1` becomes `f1-section-2`, so reordering sections moves the ids. The new id
 * follows the spread and would override one in the section. Sections of all kinds get title,
 * content and videos here, and the schema decides which of these a query can reach. A missing
 * `excludeFromFeatured` counts as false, while the other attributes stay as they are.
 */
export const pageFood = (food: Food, view: View): Entry => ({
  __typename: 'PageFood',
  sys: sys(food.id, view, food.createdDaysAgo),
  title: food.title[view.language],
  slug: food.slug,
  attributes: {
    nutritionRating: food.nutritionRating,
    eaterExperience: food.eaterExperience,
    preparationTime: food.prepTime,
    allergenFree: food.allergenFree,
    poopFriendly: food.poopFriendly,
    excludeFromFeatured: food.excludeFromFeatured ?? false,
    ironRich: food.ironRich,
  },
  foodTypeCollection: collection(
    found(food.types, (id) => foodTypeById.get(id)),
    (type) => foodType(type, view),
  ),
  featureImage: food.picture && image(food.picture, view),
  reviewedByText: text(food.reviewedBy, view),
  preparation: preparation(food, view),
  recipe: simpleRecipe(food, view),
  contentCollection: collection(
    food.sections.map((section, index) => ({ ...section, id: `${food.id}-section-${index + 1}` })),
    (section): Entry => ({
      __typename: SECTION_TYPES[section.kind],
      sys: sys(section.id, view),
      title: section.title?.[view.language],
      content: text(section.content, view),
      videosCollection: videos(section.videos, view),
    }),
  ),
  tipsContent: text(food.tips, view),
  // Being a function, this runs only when the field is queried, which ends the circle of a recipe
  // building its foods and a food building its recipes. It also takes its own locale, so related
  // recipes can come in another language than the food around them.
  relatedRecipesCollection: ({ locale, ...range }: Range & { locale?: string | null }) => {
    const related = found(relatedRecipeIds(food), (id) => recipeById.get(id))
    // GraphQL calls this field's outer function, so the range must be handed to the collection by
    // hand; other collection fields are called with their arguments directly.
    return collection(related, (recipe) => pageRecipe(recipe, inLocale(view, locale)))(range)
  },
})

/**
 * Shared by recipes, food-list guides and the group of high-risk foods, all of which hold foods as
 * ids.
 */
export const foods = (ids: readonly string[], view: View) =>
  collection(
    found(ids, (id) => foodById.get(id)),
    (food) => pageFood(food, view),
  )

/**
 * The two feature images are optional and are tested first, whereas `images` copes with absent
 * extra pictures itself. `yield` and `title` are read without a check, so a recipe must have both.
 */
export const pageRecipe = (recipe: Recipe, view: View): Entry => ({
  __typename: 'PageRecipe',
  sys: sys(recipe.id, view, recipe.createdDaysAgo),
  title: recipe.title[view.language],
  slug: recipe.slug,
  order: recipe.order,
  recipeCategoryCollection: collection(
    found(recipe.categories, (id) => recipeCategoryById.get(id)),
    (category) => recipeCategory(category, view),
  ),
  allergens: recipe.allergens,
  dietary: recipe.dietary,
  featureImage: recipe.picture && image(recipe.picture, view),
  featureImageHq: recipe.pictureHq && image(recipe.pictureHq, view),
  additionalImagesCollection: images(recipe.extraPictures, view),
  recipeAuthor: recipe.author,
  yield: recipe.yield[view.language],
  cookTime: recipe.cookTime,
  age: recipe.age,
  skillLevel: recipe.skillLevel,
  preparation: recipe.preparation?.[view.language],
  meal: recipe.meal,
  mealFilters: recipe.mealFilters,
  story: text(recipe.story, view),
  ingredients: text(recipe.ingredientsText, view),
  allergenDisclaimer: recipe.allergenDisclaimer?.[view.language],
  modifications: text(recipe.modifications, view),
  directions: text(recipe.directions, view),
  mealIdeas: text(recipe.mealIdeas, view),
  foodsCollection: foods(recipe.foods, view),
})

/**
 * `createdDaysAgo` goes into `sys`, whose `publishedAt` decides the article's place in the root
 * collection. Without an `appTitle` or an app picture the field is null; there is no fallback to
 * the ordinary title or picture.
 */
export const pageArticle = (article: Article, view: View): Entry => ({
  __typename: 'PageArticle',
  sys: sys(article.id, view, article.createdDaysAgo),
  title: article.title[view.language],
  appTitle: article.appTitle?.[view.language],
  slug: article.slug,
  readTime: article.readTime,
  targetAgeGroup: article.targetAgeGroup,
  featureImage: article.picture && image(article.picture, view),
  appFeatureImage: article.appPicture && image(article.appPicture, view),
  seoDescription: article.seoDescription[view.language],
  showInApp: article.showInApp,
  content: text(article.content, view),
})

export const topicComponent = (topic: Topic, view: View): Entry => ({
  __typename: 'TopicComponent',
  sys: sys(topic.id, view),
  title: topic.title[view.language],
  content: text(topic.content, view),
})

/**
 * Builds both kinds of guide, with the record's type as `__typename`. The last spread adds either
 * the foods or the topics with `isCourse`, matching what the schema allows for that type. A guide
 * with no feature picture shows its cover in both places.
 */
export const guide = (one: Guide, view: View): Entry => ({
  __typename: one.type,
  sys: sys(one.id, view, one.createdDaysAgo),
  title: one.title[view.language],
  coverImage: asset(one.cover, view),
  featureImage: asset(one.feature ?? one.cover, view),
  readTime: one.readTime,
  isVideo: one.isVideo ?? false,
  introduction: text(one.introduction, view),
  ...(one.type === 'AppGuidesTypeFoodList'
    ? { foodListCollection: foods(one.foods, view) }
    : {
        isCourse: one.isCourse,
        topicListCollection: collection(
          found(one.topics, (id) => topicById.get(id)),
          (topic) => topicComponent(topic, view),
        ),
      }),
})
