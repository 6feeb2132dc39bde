/*
 * Turns a recipe as the content store answers it into what the recipe's tile and page show.
 * `transformRecipe` is the way in: it fills `recipeDetails` for the tile and `recipeContent` for
 * the page, sending rich texts through `section` and each food through `toRecipeFood`. Short facts
 * such as age and meal are translated on the way if the language asks for it. Nothing is fetched
 * or kept between calls.
 */
import { settings } from '@/platform'
import { type AllergenFree, allergenFree } from '../allergens/allergenFree'
import { type Items, itemsOf, type Sys } from './collections'
import type { LinkedText } from './entries'
import type { HtmlSection } from './foodPageTypes'
import type { Maybe } from './maybe'
import { type CaptionedImage, type SizedImage, transformImage } from './pictures'
import { richTextHtmlWithNotes as html, type RichText } from './richTextHtml'
import { translateAge, translateCookTime, translateMeal, translateSkillLevel } from './spanishTexts'
import { foodTitle } from './titles'

/**
 * `sys` and `title` are required here, unlike in `PageFood`: `toRecipeFood` reads `sys.id` without
 * a check, so a food without `sys` would throw.
 */
type PageRecipeFood = {
  sys: Sys
  title: string
  slug?: Maybe<string>
  attributes?: Maybe<{
    nutritionRating?: Maybe<number>
    eaterExperience?: Maybe<string>
    preparationTime?: Maybe<number>
    allergenFree?: Maybe<AllergenFree>
    poopFriendly?: Maybe<boolean>
  }>
  foodTypeCollection?: Items<{ name: string }>
  featureImage?: Maybe<CaptionedImage>
}

/** A recipe's page as the content store answers it. */
export type PageRecipe = {
  sys: Sys
  title?: Maybe<string>
  slug?: Maybe<string>
  featureImage?: Maybe<CaptionedImage>
  featureImageHq?: Maybe<CaptionedImage>
  age?: Maybe<string>
  cookTime?: Maybe<string>
  skillLevel?: Maybe<string>
  meal?: Maybe<string>
  yield?: Maybe<string>
  ingredients?: Maybe<RichText>
  /**
   * Linked text, which `transformRecipe` hands on as it is, while the other rich texts become
   * HTML.
   */
  directions?: Maybe<LinkedText>
  modifications?: Maybe<RichText>
  story?: Maybe<RichText>
  mealIdeas?: Maybe<RichText>
  allergenDisclaimer?: Maybe<string>
  allergens?: Maybe<string[]>
  foodsCollection?: Items<PageRecipeFood>
}

/** What a recipe's tile shows. */
export type RecipeDetails = { id: string; title: string; slug: string; image: SizedImage }

export type RecipePageFood = {
  id: string
  title: string
  slug?: Maybe<string>
  /**
   * No attribute is optional: `toRecipeFood` puts an empty string, false or an empty allergen list
   * where the store has nothing.
   */
  attributes: {
    age: string
    allergens: AllergenFree
    poopFriendly: boolean
    prepTime: string
    rating: string
  }
  image: SizedImage
  categories: { name: string }[]
  url: string
  foodType: string[]
}

/**
 * Makes both fields mandatory, so a page can read `content` without a check; a missing text gives
 * an empty string.
 */
type RecipeSection = Required<Pick<HtmlSection, 'title' | 'content'>>

/** What a recipe's page shows. */
export type RecipeContent = {
  age: Maybe<string>
  cookTime: Maybe<string>
  skillLevel: Maybe<string>
  meal: Maybe<string>
  recipeYield: Maybe<string>
  ingredients: RecipeSection
  directions: Maybe<LinkedText>
  modifications: RecipeSection
  story: RecipeSection
  allergenDisclaimer: Maybe<string>
  foodsInRecipeCollection: RecipePageFood[]
  mealIdeas: RecipeSection
  /**
   * Null or undefined is kept apart from an empty list, so readers can still tell "not stated"
   * from "none listed".
   */
  allergens: Maybe<string[]>
}

/**
 * The class is put in after conversion, by replacing the bare tag: '<ul><li>' becomes '<ul><li
 * class=ingredients_li>'. It has no quotes, so `listItemClass` must be a single word without
 * spaces. Items of nested lists get it too.
 */
const section = (text: Maybe<RichText>, listItemClass?: string): RecipeSection => ({
  title: '',
  content: listItemClass ? html(text).replaceAll('<li>', `<li class=${listItemClass}>`) : html(text),
})

/**
 * Destructures its argument, so a null food would throw; `itemsOf` has to drop the gaps before
 * this is mapped over the collection.
 */
function toRecipeFood({ sys, title, slug, attributes, foodTypeCollection, featureImage }: PageRecipeFood) {
  // Keeps every type name, while `categories` takes just the first: Fruit and Snack give both in
  // `foodType` but only Fruit in `categories`. With no types, both are empty lists.
  const foodType = itemsOf(foodTypeCollection).map(({ name }) => name)
  return {
    id: sys.id,
    title: foodTitle(title),
    slug,
    attributes: {
      age: attributes?.eaterExperience ?? '',
      allergens: attributes?.allergenFree ?? allergenFree([]),
      poopFriendly: attributes?.poopFriendly ?? false,
      prepTime: attributes?.preparationTime?.toString() ?? '',
      rating: attributes?.nutritionRating?.toString() ?? '',
    },
    image: transformImage(featureImage),
    categories: foodType.slice(0, 1).map((name) => ({ name })),
    url: `${settings.WEB_ORIGIN}/foods/${slug ?? ''}/`,
    foodType,
  }
}

/** `language` decides whether texts that the store keeps in English only are translated here. */
export function transformRecipe(
  recipe: PageRecipe,
  language: Maybe<string>,
): { recipeDetails: RecipeDetails; recipeContent: RecipeContent } {
  // Missing and empty texts pass through unchanged, so null stays null. The language must be
  // exactly 'es'; 'es-MX' would leave the text in English. `translateSkillLevel` and
  // `translateMeal` aren't told the language: it decides only whether they are called.
  const inSpanish = (text: Maybe<string>, translate: (text: string) => string) =>
    text && language === 'es' ? translate(text) : text
  return {
    recipeDetails: {
      id: recipe.sys.id,
      title: recipe.title ?? '',
      slug: recipe.slug ?? '',
      image: transformImage(recipe.featureImageHq ?? recipe.featureImage),
    },
    recipeContent: {
      age: inSpanish(recipe.age, translateAge),
      cookTime: inSpanish(recipe.cookTime, translateCookTime),
      skillLevel: inSpanish(recipe.skillLevel, translateSkillLevel),
      meal: inSpanish(recipe.meal, translateMeal),
      recipeYield: recipe.yield,
      ingredients: section(recipe.ingredients, 'ingredients_li'),
      directions: recipe.directions,
      modifications: section(recipe.modifications, 'modifications_li'),
      story: section(recipe.story),
      allergenDisclaimer: recipe.allergenDisclaimer,
      foodsInRecipeCollection: itemsOf(recipe.foodsCollection).map(toRecipeFood),
      mealIdeas: section(recipe.mealIdeas),
      allergens: recipe.allergens,
    },
  }
}
