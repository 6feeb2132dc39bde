/*
 * Makes babies at different points of the path, from a half-answered questionnaire to every skill
 * gone through. babyOf gives each a profile and an age counted back from the occasion; those with
 * a past get a diary on top, written from the oldest entry to the newest. Some fields, such as the
 * chapter and the allergen statuses, are set directly, before the meals that follow them. Skills
 * and recipes are partly taken from the catalogue, so its order and size shape the result.
 */
import { catalogue, serieById } from '../catalogue'
import { mayPropose } from '../derived/allergens'
import { type Baby, newBaby, type Occasion } from '../state/types'
import { bornDaysAgo, diaryOf } from './diary'
import { FIRST_SKILL } from './skills'

type Given = Partial<Baby> & { name: string }

/**
 * What is given is spread last, so a dob in it would win over the one reckoned from the age.
 */
const babyOf = (id: string, daysOld: number, occasion: Occasion, given: Given) =>
  newBaby(id, { dob: bornDaysAgo(daysOld, occasion), ...given }, occasion.now)

/** Left the questionnaire in the middle. */
export const zoe = (occasion: Occasion) =>
  babyOf('baby-zoe', 175, occasion, {
    name: 'Zoe',
    onboardingV2: {
      gender: 'girl',
      born_before_37_weeks: 'no',
      feel_ready: 'maybe',
      doctor_advise: 'yes',
      started_solids: 'not_yet',
      concerns: ['nutrition', 'preventing_choking'],
      doctor_order: ['perrin', 'drq', 'pellam'],
      milk: 'formula',
      supplements: ['no'],
      eczema_type: 'no_eczema',
      current_screen: 'onboardingV3DoubledBirthWeight',
    },
  })

/** On the older path: two of five meals cooked, a series on offer. */
export const ada = (occasion: Occasion) => {
  const baby = babyOf('baby-ada', 230, occasion, { name: 'Ada', orvantaVersion: 'v2' })
  const diary = diaryOf(baby, occasion)
  // Nine days ago at 09:00, before both meals. The seed test expects two cooked meals, no running
  // series and one on offer.
  baby.chapter.startedAt = diary.at(9).now.toISOString()
  diary.meal(7, '12:00', 'avocado-mash')
  diary.meal(3, '08:30', 'banana-spears')
  return baby
}

/** On the older path: two of the five meals of the dairy series cooked. */
export const ben = (occasion: Occasion) => {
  const baby = babyOf('baby-ben', 300, occasion, { name: 'Ben', icon: 'icon-banana', orvantaVersion: 'v2' })
  const diary = diaryOf(baby, occasion)
  const startedAt = diary.at(8).now.toISOString()
  baby.allergenStatus = { egg: 'done', dairy: 'series' }
  // One startedAt serves the chapter and its series, so both begin at the same moment, ahead of
  // the two meals. The other chapter fields stay as newBaby set them.
  baby.chapter = { ...baby.chapter, startedAt, introductionRead: true, serie: { id: 'serie-dairy', startedAt } }
  diary.meal(6, '08:30', 'pear-yogurt')
  diary.meal(3, '16:00', 'blueberry-ricotta')
  return baby
}

/** Moved to the current experience, with more foods to choose; once ate a meal that the search does not know. */
export const teo = (occasion: Occasion) => {
  const baby = babyOf('baby-teo', 420, occasion, { name: 'Teo', icon: 'icon-carrot' })
  const diary = diaryOf(baby, occasion)
  baby.allergenStatus = { egg: 'done', dairy: 'done' }
  diary.build(12, FIRST_SKILL, { foods: 'avocado banana pear', meals: 'avocado-mash banana-spears' })
  diary.meal(9, '11:30', 'avocado-mash')
  diary.meal(7, '08:30', 'banana-spears')
  diary.food(6, '16:00', 'pear')
  // The first recipe marked notIndexed. If the catalogue has none, the entry is left out and the
  // rest of the diary stands.
  const hidden = catalogue.recipes.find(({ notIndexed }) => notIndexed)
  if (hidden) diary.meal(5, '17:00', hidden.id)
  return baby
}

const ANSWERED = { started_solids: 'not_yet', medical_concerns: ['none'], cpr: 'yes' }
const READY = {
  head_and_neck_control: 'yes',
  sitting_ability: 'yes',
  reaching_and_grabbing: 'yes',
  interest_in_food: 'yes',
}

/** Four beginnings: nothing chosen yet, not ready at seven months, a first allergen chosen, and all of it long ago. */
export const fourBabies = (occasion: Occasion) => {
  const ines = babyOf('baby-ines', 190, occasion, { name: 'Ines', onboardingV2: ANSWERED, readinessquiz: READY })
  const hugo = babyOf('baby-hugo', 215, occasion, {
    name: 'Hugo',
    icon: 'icon-tomato',
    onboardingV2: ANSWERED,
    readinessquiz: { ...READY, sitting_ability: 'no', interest_in_food: 'sort_of' },
  })
  const vera = babyOf('baby-vera', 230, occasion, {
    name: 'Vera',
    icon: 'icon-strawberry',
    onboardingV2: ANSWERED,
    readinessquiz: READY,
  })
  const diary = diaryOf(vera, occasion)
  // By position: the catalogue's first two skills are taken to be the beginning and the allergens.
  // The seed test checks the title of the second.
  const [first, allergens] = catalogue.skills
  if (first && allergens) {
    diary.build(30, first.id, { foods: first.recommendedFoods.join(' ') })
    // One food every second day: the first 29 days ago, the second 27, the fourteenth 3. A
    // fifteenth would fall on the day when the next skill is built and break the order of entries.
    first.recommendedFoods.forEach((food, day) => {
      diary.food(29 - 2 * day, '12:00', food)
    })
    diary.build(1, allergens.id, { serie: 'egg' })
  }
  const nico = babyOf('baby-nico', 980, occasion, {
    name: 'Nico',
    icon: 'icon-banana',
    allergenStatus: { egg: 'done' },
  })
  return [ines, hugo, vera, nico]
}

/**
 * The order counts: the second skill gets egg, the third dairy, and so on. Twelve allergens serve
 * thirteen skills, as the first goes without.
 */
const ALLERGENS = 'egg dairy peanut wheat fish soy sesame almond cashew walnut pecan hazelnut'.split(' ')
const DAYS_FOR_A_SKILL = 38

/** Through with the whole path: one skill after the other, from the second on with an allergen each. */
export const emil = (occasion: Occasion) => {
  const baby = babyOf('baby-emil', 700, occasion, { name: 'Emil', icon: 'icon-tomato' })
  const diary = diaryOf(baby, occasion)
  catalogue.skills.forEach(({ id, recommendedFoods, recipes }, index) => {
    // The earlier the skill, the further back it begins. With thirteen skills the first begins 13
    // * 38 + 10 = 504 days ago and the last 48.
    const begun = (catalogue.skills.length - index) * DAYS_FOR_A_SKILL + 10
    // Undefined for the first skill, at index -1: build then sets no serieId, and the lookup below
    // falls back to no meals.
    const serie = ALLERGENS[index - 1]
    // Asked anew for each skill, since the meals of the earlier ones have changed the baby by
    // then.
    const isKnown = mayPropose(baby)
    const own = recipes.filter(isKnown)
    diary.build(begun, id, { foods: recommendedFoods.join(' '), meals: own.join(' '), serie })
    const meals = [...(serieById.get(`serie-${serie}`)?.recipes ?? []), ...own]
    meals.forEach((meal, day) => {
      diary.meal(begun - 1 - day, '12:00', meal)
    })
    // The foods follow the meals, one a day. If a skill begun 504 days ago has 13 meals and 10
    // foods, the meals take days 503 to 491 and the foods 490 to 481, well before the next skill
    // at 466. Meals and foods together must stay below 38, or entries run into the next skill.
    recommendedFoods.forEach((food, day) => {
      diary.food(begun - 1 - meals.length - day, '08:30', food)
    })
  })
  // Starts two days ago, so the third entry, with three meals, is today and the last lies four
  // days ahead.
  diary.plan(4, 2, [
    'bolognese',
    'lunch-box-10 banana-pancakes',
    'lunch-box-10 stuffed-peppers lunch-box-2',
    'noodle-stir-fry',
    'lunch-box-2 mushroom-risotto',
    '',
    'pizza-toasts tuna-pasta-bake',
  ])
  return baby
}
