export type { Items, Sys } from './collections'
export type { EmbeddedEntry, EntryLinks, LinkedText, PictureFile } from './entries'
export { type FoodCard, type FoodDocument, transformSearchResults } from './foodCard'
export { transformFood } from './foodPage'
export type {
  FoodDetails,
  FoodPreparation,
  FoodRecipe,
  HtmlSection,
  PageFood,
  RelatedRecipe,
  Video,
} from './foodPageTypes'
export {
  type CaptionedImage,
  type EntryPicture,
  getImageUrl,
  type ImageSizes,
  type PictureSource,
  type SizedImage,
  transformImage,
} from './pictures'
export { type RecipeCard, type RecipeHit, transformRecipesSearchResults } from './recipeCard'
export { type RecipeContent, type RecipePageFood, transformRecipe } from './recipePage'
export { translateAge, translateCookTime, translateMeal, translateSkillLevel } from './spanishTexts'
