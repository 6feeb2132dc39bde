/*
 * Defines the checks for the skills of the guided path: the active ones, the previous and the next
 * one, and meals left over from completed ones. Records for foods, recipes and series are nested
 * into `activeSkillSchema`, which `currentSkillsSchema` uses for the active skills and the
 * previous one. The next skill shares the same head of fields but has no contents of its own. What
 * passes gets the defaults set here, and the exported types describe the result after that.
 */
import * as z from 'zod/mini'
import { asGiven, fields, identity as needed } from '../../gaps'
import {
  allergenFree,
  allergens,
  anything,
  completionType,
  contentImage,
  flag,
  foodTitle,
  identity,
  itemStatus,
  itemsOf,
  mealTitle,
  nullishText,
  nullishTexts,
  optionalFlag,
  optionalText,
  orNotKnown,
  serieAllergenFood,
  skillStatus,
  sys,
  text,
  texts,
} from './parts'

const skillQuote = z.object({
  sys: z.object({ id: text }),
  text,
  authorName: text,
  authorTitle: text,
  authorAvatar: z.object({ url: text }),
})

/**
 * `allergens` has the `allergenFree` shape here, not the list that recipes carry under the same
 * name.
 */
const skillFood = z.object({
  id: identity,
  title: foodTitle,
  image: text,
  allergens: allergenFree,
  foodType: z.optional(texts),
  isFromSkill: flag,
  status: itemStatus,
})

/**
 * The default of `isFromCompletedSkill` steps in only for a missing value. `completedSkillRecipe`
 * replaces it with true, so recipes of both kinds can be told apart even when the service leaves
 * the field out.
 */
const skillRecipe = z.object({
  sys,
  title: mealTitle,
  allergens: z.nullish(allergens),
  dietary: nullishTexts,
  isFromSkill: flag,
  isFromSerie: z.nullish(flag),
  isFromCompletedSkill: z._default(flag, false),
  status: itemStatus,
  featureImage: z.optional(contentImage),
  cookTime: optionalText,
  foodsCollection: z.optional(itemsOf(z.object({ sys }))),
})

/** A meal left open in a skill that is already completed. */
const completedSkillRecipe = z.extend(skillRecipe, {
  isFromCompletedSkill: z._default(flag, true),
  fromSkill: z.object({ skillId: identity, skillTitle: text }),
})

/**
 * `featureImage` may be null here as well as missing.
 */
const serieRecipe = z.object({
  sys,
  title: mealTitle,
  allergens: z.nullish(allergens),
  dietary: nullishTexts,
  status: itemStatus,
  featureImage: z.nullish(contentImage),
  foodsCollection: z.optional(itemsOf(z.object({ sys }))),
})

/**
 * `recipes` has to be there, if only as an empty list, while `allergenFood` may be missing.
 */
const skillSerie = z.object({
  id: identity,
  title: text,
  allergen: identity,
  isRequired: flag,
  allergenImage: text,
  isFromSkill: flag,
  status: itemStatus,
  recipes: z.array(serieRecipe),
  allergenFood: z.optional(serieAllergenFood),
})

/**
 * A plain object of fields, not a schema, so that it can be spread into a strict record and a
 * loose one alike. A field made required here is required of active, previous and next skills at
 * once.
 */
const skillHead = {
  skillId: identity,
  title: text,
  shortDescription: text,
  image: optionalText,
  completionQuantity: z.number(),
  completionType,
  completedCount: z.number(),
  progress: z.number(),
  minimumFoodsRequired: z.number(),
  minimumFoodsMessage: text,
  status: skillStatus,
  isOnlyAllergen: optionalFlag,
  mealPlanInstructions: optionalText,
  mealPlanTip: optionalText,
  internalName: optionalText,
  introSkillBottomSheetTitle: optionalText,
  introSkillBottomSheetDescription: optionalText,
  introSkillCardTitle: optionalText,
  introSkillCardDescription: optionalText,
  introSkillCtaCard: optionalText,
  foodScreenTitle: optionalText,
  foodScreenDescription: optionalText,
  mealScreenTitle: optionalText,
  mealScreenDescription: optionalText,
  successTitle: optionalText,
  successDescription: optionalText,
}

/**
 * Both times are required here; `skillSummary` lets them be missing.
 */
export const activeSkillSchema = z.object({
  ...skillHead,
  foods: z.array(skillFood),
  recipes: z.array(skillRecipe),
  series: z.array(skillSerie),
  createdAt: text,
  updatedAt: text,
})

const skillVideo = z.object({
  vimeoUrl: text,
  videoDuration: nullishText,
  title: text,
  caption: text,
  captionRichText: anything,
})

/** The next skill, the only record that keeps fields which are not named here. */
const skillSummary = z.looseObject({
  ...skillHead,
  createdAt: optionalText,
  updatedAt: optionalText,
  introSkillBottomSheetVideosCollection: z.optional(itemsOf(skillVideo)),
  hasMoreSkills: optionalFlag,
})

/**
 * Checks an entry of `babyAllergens`. The reader next to it in `currentSkillsSchema` needs a name
 * but takes the status as given.
 */
const babyAllergenStatus = z.object({ name: text, status: text })

/**
 * The casts on `nextSkill` change only its type. At run time a missing one still fails the check,
 * so the answer is reported and mended, and the added `undefined` makes callers handle that case.
 */
export const currentSkillsSchema = z.object({
  currentOrvantaItemIndex: z.number(),
  hasNextOrvantaItem: flag,
  isFirstAllergenIntroduction: flag,
  activeSkills: z.array(activeSkillSchema),
  hasMultipleSkills: flag,
  totalActiveSkills: z.number(),
  totalPendingItems: z.number(),
  babyAllergens: orNotKnown(babyAllergenStatus, fields({ name: needed, status: asGiven })),
  // Some services leave it out at the end of the path.
  nextSkill: skillSummary as z.ZodMiniType as z.ZodMiniType<z.output<typeof skillSummary> | undefined>,
  previousSkill: z.nullish(activeSkillSchema),
  completeSkills: z.optional(texts),
  quote: z.nullish(skillQuote),
  uncompletedRecipesFromCompletedSkills: z.optional(z.array(completedSkillRecipe)),
})

export type SkillQuote = z.infer<typeof skillQuote>
export type SkillFood = z.infer<typeof skillFood>
/**
 * Taken from the output, so `isFromCompletedSkill` counts as present although the service may omit
 * it.
 */
export type SkillRecipe = z.infer<typeof skillRecipe>
export type CompletedSkillRecipe = z.infer<typeof completedSkillRecipe>
export type SerieRecipe = z.infer<typeof serieRecipe>
export type SkillSerie = z.infer<typeof skillSerie>
export type SkillVideo = z.infer<typeof skillVideo>
/**
 * As the schema is loose, fields that aren't named have the type `unknown` and need a check before
 * use.
 */
export type SkillSummary = z.infer<typeof skillSummary>
export type { BabyAllergenStatus } from '@/model/allergens'
export type CurrentSkills = z.infer<typeof currentSkillsSchema>
