/*
 * Describes the categories of badges as plain data: their titles and labels as translation keys, a
 * picture, the values that earn a badge and the field of the record that is counted. Most values
 * come from the model's thresholds; the food types add the named types after their counts, and the
 * path badges list none.
 */
import type { TranslationKey } from '@/i18n'
import { type Milestones, NAMED_FOOD_TYPES, type NamedFoodType, THRESHOLDS } from '@/model/milestones'
import { badgePictures } from './pictures'

/**
 * `appMilestones` is checked against this with `satisfies` but keeps its literal types, so a
 * missing field fails to compile while the exact keys stay known to whoever reads it.
 */
export type MilestoneCategory = {
  /**
   * Fixed English text, unlike `title`, which goes through the translations.
   */
  name: string
  title: TranslationKey
  picture: number
  /** Counts, or food types with a badge of their own. */
  values: readonly (number | NamedFoodType)[]
  label: TranslationKey
  singleLabel: TranslationKey
  /** What the category counts; skills are counted from the guided path. */
  storeKey: keyof Milestones | 'pathBadges'
}

/** The categories of badges in their order. */
export const appMilestones = {
  allergens: {
    name: 'Allergens',
    title: 'milestones.allergens',
    picture: badgePictures.allergens,
    values: THRESHOLDS.allergens,
    label: 'milestones.allergensTried',
    singleLabel: 'milestones.allergenTried',
    storeKey: 'allergensTried',
  },
  foods: {
    name: 'Foods',
    title: 'milestones.foods',
    picture: badgePictures.foods,
    values: THRESHOLDS.foods,
    label: 'milestones.foodsTried',
    singleLabel: 'milestones.foodTried',
    storeKey: 'foodsTriedIds',
  },
  foodTypes: {
    name: 'Food Type',
    title: 'milestones.foodType',
    picture: badgePictures.foodTypes,
    values: [...THRESHOLDS.foodTypes, ...NAMED_FOOD_TYPES],
    label: 'milestones.foodTypesTried',
    singleLabel: 'milestones.foodTypeTried',
    storeKey: 'foodTypesTried',
  },
  pathBadges: {
    name: 'Path Badges',
    title: 'tastara.milestones.pathBadges',
    picture: badgePictures.pathBadges,
    values: [],
    label: 'tastara.milestones.pathBadgesTried',
    singleLabel: 'tastara.milestones.pathBadgeTried',
    storeKey: 'pathBadges',
  },
} as const satisfies Record<string, MilestoneCategory>
