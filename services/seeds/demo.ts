/*
 * Builds two sample babies relative to a given occasion, so that their histories always end near
 * the present. Each function creates the baby, opens a diary on it and returns the same baby after
 * the diary calls have filled it. The first number in most calls counts days back, from the oldest
 * entries down to 0. Mia follows skills, with plans and a shopping list; Leo has a long generated
 * history and a chapter instead.
 */
import { CATCH_ALL_FOOD, customFoodNotes } from '../state/customFoods'
import { type Baby, newBaby, type Occasion } from '../state/types'
import { bornDaysAgo, diaryOf } from './diary'
import { everyFewDays } from './history'
import { ALLERGENS_SKILL, FIRST_SKILL, THIRD_SKILL } from './skills'

/** What newcomers see first: six weeks of a family that enjoys it. */
export const mia = (occasion: Occasion): Baby => {
  // Born 250 days back with a first meal 42 days back, Mia is 208 days old when she starts.
  // Changing either number shifts that age.
  const baby = newBaby(
    'baby-mia',
    {
      name: 'Mia',
      dob: bornDaysAgo(250, occasion),
      icon: 'icon-strawberry',
      theme: { colour: '#7FD9B9' },
      allergens: ['none'],
      dietary: ['none'],
      onboardingV2: {
        gender: 'girl',
        born_before_37_weeks: 'no',
        feel_ready: 'yes',
        doctor_advise: 'yes',
        started_solids: 'not_yet',
        concerns: ['not_sure_how_to_start', 'introducing_food_allergens'],
        doctor_order: ['drq', 'perrin', 'pellam'],
        eczema_type: 'no_eczema',
        milk: 'breast_milk',
        milk_type: 'both',
        supplements: ['vitamin_d'],
        doubled_birth_weight: 'yes',
        medical_concerns: ['none'],
        cpr: 'yes',
        current_screen: 'onboardingV3PellamAdvice',
      },
      readinessquiz: {
        head_and_neck_control: 'yes',
        sitting_ability: 'yes',
        reaching_and_grabbing: 'yes',
        interest_in_food: 'yes',
      },
    },
    occasion.now,
  )
  const diary = diaryOf(baby, occasion)

  // Comes before the first meal of the same day, so the skill exists when that meal is logged.
  // Names are separated by spaces, hence the space at the end of the first string of meals. All
  // ten meals are eaten in the entries below, the last of them for the first time on day 26.
  diary.build(42, FIRST_SKILL, {
    foods: 'avocado banana sweet-potato broccoli pear pumpkin beef carrot zucchini apple',
    meals:
      'avocado-mash banana-spears sweet-potato-wedges broccoli-trees pear-oatmeal pumpkin-puree beef-strips ' +
      'lentil-carrot-mash zucchini-sticks chicken-apple-puree',
  })
  diary.meal(42, '11:40', 'avocado-mash')
  diary.note(42, 'First bite ever! More avocado on the nose than in the mouth, and a very surprised face.')
  diary.meal(41, '11:30', 'avocado-mash')
  diary.meal(40, '08:30', 'banana-spears')
  diary.meal(39, '12:00', 'sweet-potato-wedges')
  diary.meal(38, '08:40', 'banana-spears')
  diary.meal(37, '12:10', 'broccoli-trees', { notes: 'Held the little tree like a flower.' })
  diary.meal(36, '11:45', 'avocado-mash')
  diary.meal(35, '08:30', 'pear-oatmeal')
  diary.meal(34, '12:00', 'pumpkin-puree')
  diary.meal(33, '12:15', 'sweet-potato-wedges')
  diary.meal(32, '12:20', 'beef-strips')
  diary.meal(31, '08:45', 'banana-spears')
  diary.meal(30, '12:00', 'lentil-carrot-mash')
  diary.note(30, 'Opens the mouth as soon as the spoon comes. Two meals a day from now on.')
  diary.meal(29, '08:20', 'pear-oatmeal')
  diary.meal(28, '12:15', 'zucchini-sticks')
  diary.meal(27, '17:30', 'broccoli-trees')
  diary.meal(26, '12:00', 'chicken-apple-puree')

  diary.meal(24, '08:30', 'egg-strips', { notes: 'Half a strip, early in the day, at home.' })
  diary.food(23, '12:10', 'mango')
  diary.meal(22, '12:00', 'egg-sweet-potato-mash')
  diary.meal(21, '17:20', 'beef-strips')
  diary.meal(20, '08:40', 'spinach-omelette')
  // Set on the baby directly, not through the diary. It follows the egg meals of days 24, 22 and
  // 20, which the next note counts as three, so these entries should be changed together.
  baby.allergenStatus.egg = 'done'
  diary.note(20, 'Third time egg and all is well.')
  diary.meal(19, '12:00', 'pumpkin-puree')
  diary.food(18, '16:00', 'blueberry')
  diary.meal(17, '12:10', 'white-bean-soup')
  diary.meal(16, '08:30', 'egg-avocado-mash')
  diary.food(15, '12:00', 'pea')
  diary.meal(14, '17:30', 'zucchini-sticks')
  diary.food(13, '08:40', 'peach', { favourite: true })
  diary.meal(12, '12:00', 'black-bean-avocado-mash')
  // The one entry of Mia's with a reaction; tryAgain and the note on the same day belong to the
  // same story.
  diary.food(11, '17:40', 'tomato', {
    reactions: ['Mild itching'],
    tryAgain: true,
    notes: 'A little redness around the mouth, gone after half an hour.',
  })
  diary.note(11, 'Told the pediatrician about the tomato. We try it again in two weeks.')
  diary.meal(10, '08:30', 'egg-strips')
  diary.food(9, '12:15', 'cauliflower')

  // Built from a series alone, without a list of foods or meals, and ahead of the first peanut
  // meal on day 5.
  diary.build(8, ALLERGENS_SKILL, { serie: 'peanut' })
  // Of these four meals, three are eaten by day 2. The root soup is only planned and put on the
  // shopping list, so this skill still has something open.
  diary.build(7, THIRD_SKILL, {
    foods: 'turkey parsnip turnip strawberry plum apple oat pear',
    meals: 'turkey-meatballs root-soup strawberry-oat-fingers plum-pear-puree',
  })
  // The entries line up one a day with the meals logged below: the first with day 6, the second
  // with day 5, and the seventh with day 0. The other nine lie ahead. An entry may name two meals,
  // as the seventh does, of which only the banana spears are logged. Moving a planned meal means
  // moving its diary entry too.
  diary.plan(7, 6, [
    'turkey-meatballs',
    'peanut-banana-mash',
    'strawberry-oat-fingers',
    'sweet-potato-wedges',
    'plum-pear-puree',
    'peanut-oatmeal',
    'banana-spears root-soup',
    'peanut-sweet-potato-stew',
    'pear-oatmeal beef-strips',
    'avocado-mash',
    'egg-strips white-bean-soup',
    'broccoli-trees',
    'strawberry-oat-fingers lentil-carrot-mash',
    'turkey-meatballs',
    'plum-pear-puree chicken-apple-puree',
    'zucchini-sticks',
  ])
  diary.meal(6, '17:30', 'turkey-meatballs')
  diary.meal(5, '08:30', 'peanut-banana-mash', { notes: 'First peanut: a quarter teaspoon in the mash.' })
  diary.meal(4, '08:20', 'strawberry-oat-fingers')
  diary.note(4, 'Strawberry everywhere. Bath before noon.')
  diary.meal(3, '12:00', 'sweet-potato-wedges')
  diary.meal(2, '08:40', 'plum-pear-puree')
  diary.meal(1, '08:30', 'peanut-oatmeal')
  diary.note(1, 'Drinks from the open cup all alone.')
  diary.meal(0, '08:00', 'banana-spears')

  // The three recipes are those planned for day 0 and the two days after it. Extra items name
  // either a food by its id or, like the bibs, a free title.
  diary.shop('root-soup peanut-sweet-potato-stew beef-strips', [
    { food: 'mango', quantity: '2', unit: 'piece' },
    { title: 'Bibs', quantity: '3', unit: 'piece' },
  ])
  diary.list('Quick breakfasts', 'banana-spears pear-oatmeal egg-strips strawberry-oat-fingers')
  diary.list('For the freezer', 'turkey-meatballs white-bean-soup lentil-carrot-mash')
  // The favourites have all been eaten above, while the foods and recipes kept for later appear in
  // none of Mia's meals.
  diary.mark({
    favouriteFoods: 'avocado banana peach sweet-potato',
    laterFoods: 'salmon kiwi',
    favouriteRecipes: 'strawberry-oat-fingers turkey-meatballs avocado-mash',
    laterRecipes: 'salmon-sweet-potato-mash blueberry-ricotta',
  })
  return baby
}

/** Three years old and still on the older path: nearly everything tried, the fourth chapter under way. */
export const leo = (occasion: Occasion): Baby => {
  // At 1130 days old, with a history that starts 940 days back, Leo was 190 days old at its
  // beginning.
  const baby = newBaby(
    'baby-leo',
    {
      name: 'Leo',
      dob: bornDaysAgo(1130, occasion),
      icon: 'icon-carrot',
      theme: { colour: '#9D95CB' },
      orvantaVersion: 'v2',
      allergens: ['none'],
      onboarding: { startedSolids: ['yes'] },
    },
    occasion.now,
  )
  const diary = diaryOf(baby, occasion)
  // Marked as done by hand rather than worked out from the meals below. The strings serve as keys,
  // so "seafood - fish" needs its exact spelling.
  for (const allergen of ['egg', 'dairy', 'peanut', 'wheat', 'seafood - fish', 'sesame', 'soy']) {
    baby.allergenStatus[allergen] = 'done'
  }
  // From 940 to 22 are 918 days, which is 153 steps of 6, so the range divides evenly. It stops
  // before the chapter starts on day 20 and leaves the latest weeks to the handwritten entries.
  everyFewDays(baby, diary, { from: 940, to: 22, step: 6 })
  diary.note(600, 'Eats with a fork, proudly.')
  diary.note(210, 'Helps to wash the vegetables before dinner.')

  // The index counts from zero, so 3 is the fourth chapter. The spread keeps the other chapter
  // fields that newBaby set.
  baby.chapter = {
    ...baby.chapter,
    index: 3,
    startedAt: diary.at(20).now.toISOString(),
    introductionRead: true,
  }
  diary.meal(16, '17:45', 'corn-fritters')
  diary.meal(9, '12:10', 'spinach-muffins')
  // Foods outside the catalogue share one id, and customFoodNotes puts their name and remark into
  // the notes. The fruit leather returns on day 1 under the same name with an empty remark, so
  // both forms occur.
  diary.food(8, '16:00', CATCH_ALL_FOOD, {
    notes: customFoodNotes('Grandpa’s fruit leather', 'Chewed on it for ages.'),
  })
  diary.food(5, '16:30', CATCH_ALL_FOOD, {
    notes: customFoodNotes('Birthday punch', 'Red cheeks after half a cup, gone by bedtime.'),
    reactions: ['Skin color change'],
  })
  // A catalogue food with a reaction and tryAgain, in contrast to the punch above, which has a
  // reaction but no wish to repeat it.
  diary.food(4, '12:00', 'kiwi', {
    notes: 'Rubbed his mouth. We peel it next time.',
    reactions: ['Itching'],
    tryAgain: true,
  })
  diary.meal(3, '17:30', 'quinoa-beet-patties', { notes: 'Asked for seconds.' })
  diary.food(1, '08:10', 'strawberry', { notes: 'Picked them himself.', favourite: true })
  diary.food(1, '16:00', CATCH_ALL_FOOD, { notes: customFoodNotes('Grandpa’s fruit leather', '') })
  diary.note(1, 'Three bites of everything is the new rule, says Leo.')
  diary.food(0, '07:40', 'banana', { notes: 'Half of it went to the cat.' })
  diary.food(0, '07:45', CATCH_ALL_FOOD, { notes: customFoodNotes('Oat milk cocoa', 'Warm, not hot.') })
  diary.list('Leo cooks too', 'banana-pancakes spinach-muffins pizza-toasts')
  diary.mark({
    favouriteFoods: 'corn strawberry salmon',
    laterFoods: 'asparagus',
    favouriteRecipes: 'corn-fritters banana-pancakes bolognese',
  })
  return baby
}
