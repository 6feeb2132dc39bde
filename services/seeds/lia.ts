/*
 * Writes a baby whose diary covers the last 88 days and mixes ordinary entries with unusual ones,
 * and two more babies who have a profile but no diary. The long one goes through diaryOf from the
 * oldest entry to the newest: each skill is built at 07:30, before the meals and foods that follow
 * it, and plans, shopping and lists come last. Where the diary has no method for something, the
 * baby is changed directly. The seed test pins the skills and allergens that come out, so a
 * changed entry can change its numbers.
 */
import { CATCH_ALL_FOOD, customFoodNotes } from '../state/customFoods'
import { type Baby, newBaby, type Occasion } from '../state/types'
import { bornDaysAgo, diaryOf } from './diary'
import { ALLERGENS_SKILL, FIRST_SKILL, FOURTH_SKILL, THIRD_SKILL } from './skills'

/** Holds the odd records that a long-lived account collects. */
export const lia = (occasion: Occasion): Baby => {
  const baby = newBaby(
    'baby-lia',
    {
      name: 'Lia',
      dob: bornDaysAgo(280, occasion),
      icon: 'icon-beet',
      theme: { colour: '#FC86CD' },
      allergens: ['Tree nut- pecan'],
      dietary: ['none'],
      readinessquiz: {
        head_and_neck_control: 'yes',
        sitting_ability: 'sort_of',
        reaching_and_grabbing: 'yes',
        interest_in_food: 'yes',
      },
    },
    occasion.now,
  )
  const diary = diaryOf(baby, occasion)

  // Each name must be in the catalogue, by id or behind its kind, or the seed throws. The skill is
  // built a day before the first entry that counts towards it.
  diary.build(88, FIRST_SKILL, {
    foods: 'avocado banana sweet-potato broccoli pear pumpkin beef carrot zucchini apple',
    meals: 'avocado-mash banana-spears sweet-potato-wedges broccoli-trees beef-strips pear-oatmeal',
  })
  diary.meal(87, '11:30', 'avocado-mash')
  // The empty list replaces the foods of the recipe, so the meal stands without any; the banana is
  // logged by itself at the same time.
  diary.meal(85, '08:30', 'banana-spears', { foods: [] })
  diary.food(85, '08:30', 'banana', { calendarKey: null })
  diary.meal(83, '12:00', 'sweet-potato-wedges')
  // This ts is in milliseconds, while secondsOf, which dates the notes, gives seconds.
  diary.food(80, '12:00', 'pumpkin', { ts: diary.at(80, '12:00').now.getTime(), calendarKey: null })
  diary.meal(78, '12:10', 'broccoli-trees')
  diary.food(76, '08:00', 'pear')
  diary.meal(74, '17:30', 'beef-strips')
  diary.food(72, '08:00', 'carrot')
  diary.food(72, '12:00', 'carrot', { notes: 'In long sticks' })
  diary.food(72, '17:30', 'carrot')
  diary.food(70, '12:00', 'zucchini')
  diary.food(68, '09:00', 'apple')
  diary.note(68, 'Ten foods!')

  diary.build(66, ALLERGENS_SKILL, { serie: 'dairy' })
  diary.meal(65, '08:30', 'pear-yogurt')
  diary.meal(63, '16:00', 'blueberry-ricotta')
  diary.meal(61, '17:30', 'cheesy-potato-mash')
  diary.meal(59, '16:00', 'mango-kefir')
  diary.meal(57, '12:00', 'mozzarella-tomato')

  diary.meal(50, '12:00', 'smooth-hummus', {
    reactions: ['Widespread hives'],
    foods: [{ id: 'food-sesame', reactions: ['Widespread hives'] }, { id: 'food-chickpea' }],
    notes: 'Called the doctor.',
  })
  // Set by hand, after the meal has been logged and settled. The seed test expects sesame as
  // reported.
  baby.allergenStatus.sesame = 'reported'
  diary.note(50, 'Hives after the hummus, gone by the evening.')
  // Both notes of this day get the same calendarKey and the same ts of 19:30; only their noteId
  // tells them apart.
  diary.note(50, 'The doctor says: no sesame until the test.')

  diary.build(45, THIRD_SKILL, {
    foods: 'turkey parsnip turnip strawberry plum apple oat pear',
    meals: 'turkey-meatballs root-soup strawberry-oat-fingers',
    serie: 'egg',
  })
  diary.meal(43, '08:30', 'egg-strips')
  diary.meal(40, '12:00', 'egg-sweet-potato-mash')
  diary.meal(37, '08:30', 'spinach-omelette')
  diary.meal(33, '08:30', 'strawberry-oat-fingers')
  diary.meal(33, '17:30', 'avocado-mash')
  diary.food(29, '12:00', 'plum')
  diary.food(24, '12:00', 'apple', { tryAgain: true })
  diary.food(21, '16:00', 'kiwi', { reactions: ['Picazón leve'], notes: 'Con la abuela' })
  diary.food(16, '12:00', 'pear')
  diary.food(14, '12:00', CATCH_ALL_FOOD, { notes: customFoodNotes('Grandma’s soup', 'Two spoons') })
  // The note holds a mark of its own. readCustomFood ends the title at the second mark and takes
  // all the rest, so "Brand #1 from the market" comes back whole.
  diary.food(14, '16:00', CATCH_ALL_FOOD, { notes: customFoodNotes('Rice cake', 'Brand #1 from the market') })

  diary.build(9, FOURTH_SKILL, { foods: 'lentil black-bean white-bean kale chicken beef', serie: 'peanut' })
  // The only peanut meal in the diary: the seed test expects this allergen to be in progress, not
  // done.
  diary.meal(4, '08:30', 'peanut-banana-mash')
  diary.note(4, '')

  // Over four weeks, one meal on three days, another with the allergen that the profile declares.
  diary.plan(12, 10, ['avocado-mash', '', '', 'sweet-potato-wedges', '', 'broccoli-trees', 'peanut-banana-mash'])
  // Each entry is one day, and an empty one leaves its day free. Counting starts yesterday, so the
  // second entry, with two meals, is today, and the eighteenth lies 16 days ahead.
  diary.plan(3, 1, [
    'turkey-meatballs',
    'peanut-oatmeal root-soup',
    'turkey-meatballs',
    'pecan-pumpkin-mash',
    '',
    'turkey-meatballs',
    '',
    'peanut-sweet-potato-stew',
    'white-bean-soup',
    '',
    'lentil-carrot-mash',
    '',
    '',
    '',
    '',
    'egg-strips',
    '',
    'beef-strips',
  ])

  diary.shop('root-soup white-bean-soup', [{ title: 'Bibs', quantity: '2', unit: 'piece' }])
  // Goes past shopFor and pushes the line as given, so amount, unit and lineUnit can be written in
  // forms that differ from line to line.
  const line = (title: string, amount: number, unit: string, lineUnit: string) =>
    baby.shopping.push({ id: occasion.newId('line'), title, amount, unit, lineUnit, skillId: '' })
  line('Milk', 0.5, 'cup', '0.5 cup')
  line('Spinach', 1.5, 'cup', '1.5 cups Spinach')
  line('Yogurt', 1, '', 'serving')
  line('Banana', 2, '', 'Banana 2')

  diary.list('Favorites', 'avocado-mash strawberry-oat-fingers')
  diary.list('Weekend', '')
  // A second list with the same title: lists are told apart by listId alone.
  diary.list('Favorites', 'egg-strips')
  // Replaces all four lists at once; a key left out would empty its list.
  diary.mark({
    favouriteFoods: 'banana avocado',
    laterFoods: 'salmon',
    favouriteRecipes: 'avocado-mash egg-strips',
    laterRecipes: 'cod-pea-mash',
  })
  return baby
}

export const noah = (occasion: Occasion): Baby =>
  newBaby(
    'baby-noah',
    {
      name: 'Noah',
      dob: bornDaysAgo(152, occasion),
      icon: 'icon-tomato',
      theme: { colour: '#FC8585' },
      onboardingV2: { started_solids: 'not_yet', medical_concerns: ['none'], cpr: 'no' },
      readinessquiz: { head_and_neck_control: 'yes', sitting_ability: 'no' },
    },
    occasion.now,
  )

/**
 * Neither a name nor a date of birth, for whatever has to show or reckon with a blank profile.
 */
export const nameless = ({ now }: Occasion): Baby => newBaby('baby-nameless', { name: '', dob: '' }, now)
