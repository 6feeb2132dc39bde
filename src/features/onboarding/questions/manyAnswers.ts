/*
 * Describes the five questions with several answers as data, each under the route that shows it.
 * `ManyAnswers` reads an entry: `answer` names the field that the chosen values are saved under,
 * `attribute` the name that messaging gets them by, and `exclusive` the value that can't stand
 * beside others. `satisfies` checks the entries against the question type, so an option or an
 * `exclusive` that isn't a value of its own answer doesn't compile, while `as const` keeps the
 * exact literals. The allergens and diets come from the model's lists and follow their order.
 */
import { type RouteId, Routes } from '@/core/navigation'
import { ALL_ALLERGENS_FOR_RECIPES } from '@/model/allergens'
import { ALL_DIETS } from '@/model/diets'
import type { ManyAnswersQuestion } from './types'

/**
 * The keys of the model's table, not its values. The key picks the label and the picture, while
 * the value under it is what gets saved: for `egg` the label is
 * `filters.options.recipeAllergens.egg`, the picture is `egg.png` and the answer is
 * `ALL_ALLERGENS_FOR_RECIPES.egg`. `Object.keys` returns plain strings, which is why the options
 * cast them back to this type.
 */
type Allergen = keyof typeof ALL_ALLERGENS_FOR_RECIPES

/**
 * `none` is left out, as its option has no picture. The `Record` makes the compiler ask for a
 * picture once the model's table gains an allergen, and refuse a key that the table lacks. The
 * file names don't all follow the keys: `dairy` shows `yogurt.png` and `fish` shows `salmon.png`.
 * Each path is written out because the React Native bundler resolves `require` while building and
 * can't follow a path put together from the key.
 */
const allergenPictures: Record<Exclude<Allergen, 'none'>, number> = {
  egg: require('~assets/onboarding-v3/allergens/egg.png'),
  dairy: require('~assets/onboarding-v3/allergens/yogurt.png'),
  fish: require('~assets/onboarding-v3/allergens/salmon.png'),
  peanut: require('~assets/onboarding-v3/allergens/peanuts.png'),
  sesame: require('~assets/onboarding-v3/allergens/sesame.png'),
  soy: require('~assets/onboarding-v3/allergens/soy.png'),
  almond: require('~assets/onboarding-v3/allergens/almond.png'),
  cashew: require('~assets/onboarding-v3/allergens/cashew.png'),
  pecan: require('~assets/onboarding-v3/allergens/pecans.png'),
  hazelnut: require('~assets/onboarding-v3/allergens/hazelnut.png'),
  walnut: require('~assets/onboarding-v3/allergens/walnut.png'),
  wheat: require('~assets/onboarding-v3/allergens/wheat.png'),
}

/** The questions with several answers and a button that sends them. */
export const manyAnswersQuestions = {
  [Routes.onboardingV3Concerns]: {
    screen: 'concerns',
    speaker: 'lumi',
    text: 'tastara.onboardingV3.concerns.question',
    look: 'small-text',
    options: [
      { value: 'not_sure_how_to_start', label: 'tastara.onboardingV3.concerns.option0' },
      { value: 'preventing_choking', label: 'tastara.onboardingV3.concerns.option1' },
      { value: 'introducing_food_allergens', label: 'tastara.onboardingV3.concerns.option2' },
      { value: 'nutrition', label: 'tastara.onboardingV3.concerns.option3' },
      { value: 'baby_not_eating', label: 'tastara.onboardingV3.concerns.option4' },
      { value: 'meal_planning_cooking', label: 'tastara.onboardingV3.concerns.option5' },
      { value: 'feeding_schedules', label: 'tastara.onboardingV3.concerns.option6' },
      { value: 'picky_eating_guidance', label: 'tastara.onboardingV3.concerns.option7' },
      { value: 'minimizing_the_mess', label: 'tastara.onboardingV3.concerns.option8' },
      { value: 'moving_from_purees_to_finger_foods', label: 'tastara.onboardingV3.concerns.option9' },
    ],
    answer: 'concerns',
    attribute: 'concerns',
    isToldToMessaging: true,
    cta: 'tastara.onboardingV3.concerns.cta',
  },
  [Routes.onboardingV3Allergens]: {
    screen: 'allergens',
    speaker: 'drq',
    text: 'tastara.onboardingV3.allergens.question',
    look: 'small-image',
    options: (Object.keys(ALL_ALLERGENS_FOR_RECIPES) as Allergen[]).map((name) => ({
      value: ALL_ALLERGENS_FOR_RECIPES[name],
      label: `filters.options.recipeAllergens.${name}` as const,
      image: name === 'none' ? undefined : allergenPictures[name],
    })),
    answer: 'allergens',
    exclusive: 'none',
    cta: 'tastara.onboardingV3.allergens.cta',
  },
  [Routes.onboardingV3Supplements]: {
    screen: 'supplements',
    speaker: 'perrin',
    text: 'tastara.onboardingV3.supplements.question',
    look: 'small-text',
    options: [
      { value: 'no', label: 'tastara.onboardingV3.supplements.option1' },
      { value: 'vitamin_d', label: 'tastara.onboardingV3.supplements.option2' },
      { value: 'iron', label: 'tastara.onboardingV3.supplements.option3' },
      { value: 'multi_vitamin', label: 'tastara.onboardingV3.supplements.option4' },
      { value: 'other', label: 'tastara.onboardingV3.supplements.option5' },
    ],
    answer: 'supplements',
    exclusive: 'no',
    cta: 'tastara.onboardingV3.supplements.cta',
  },
  [Routes.onboardingV3DietaryRestrictions]: {
    screen: 'dietary-restrictions',
    speaker: 'perrin',
    text: 'tastara.onboardingV3.dietaryRestrictions.question',
    look: 'small-text',
    options: ALL_DIETS.map((diet) => ({ value: diet, label: `dietary.${diet}` as const })),
    answer: 'dietary',
    attribute: 'dietary_restrictions',
    isToldToMessaging: true,
    exclusive: 'none',
    cta: 'tastara.onboardingV3.dietaryRestrictions.cta',
  },
  [Routes.onboardingV3MedicalConcerns]: {
    screen: 'medical-concerns',
    speaker: 'pellam',
    text: 'tastara.onboardingV3.medicalConcerns.question',
    look: 'small-text',
    options: [
      { value: 'none', label: 'tastara.onboardingV3.medicalConcerns.option1' },
      { value: 'reflux', label: 'tastara.onboardingV3.medicalConcerns.option2' },
      { value: 'constipation', label: 'tastara.onboardingV3.medicalConcerns.option3' },
      { value: 'oral_restriction', label: 'tastara.onboardingV3.medicalConcerns.option4' },
      { value: 'food_intolerance', label: 'tastara.onboardingV3.medicalConcerns.option5' },
      { value: 'developmental_delay', label: 'tastara.onboardingV3.medicalConcerns.option6' },
      { value: 'other_medical_issue', label: 'tastara.onboardingV3.medicalConcerns.option7' },
    ],
    answer: 'medicalConcerns',
    attribute: 'medical_concerns',
    isToldToMessaging: true,
    exclusive: 'none',
    cta: 'tastara.onboardingV3.medicalConcerns.cta',
  },
} as const satisfies Partial<Record<RouteId, ManyAnswersQuestion>>
