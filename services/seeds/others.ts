import { catalogue } from '../catalogue'
import { type Baby, newBaby, type Occasion } from '../state/types'
import { bornDaysAgo, diaryOf } from './diary'
import { FIRST_SKILL } from './skills'

type Given = Partial<Baby> & { name: string }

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
  baby.chapter = { ...baby.chapter, startedAt, introductionRead: true, serie: { id: 'serie-dairy', startedAt } }
  diary.meal(6, '08:30', 'pear-yogurt')
  diary.meal(3, '16:00', 'blueberry-ricotta')
  return baby
}

/** Moved to the current experience; once ate a meal that the search does not know. */
export const teo = (occasion: Occasion) => {
  const baby = babyOf('baby-teo', 420, occasion, { name: 'Teo', icon: 'icon-carrot' })
  const diary = diaryOf(baby, occasion)
  baby.allergenStatus = { egg: 'done', dairy: 'done' }
  diary.build(12, FIRST_SKILL, { foods: 'avocado banana pear', meals: 'avocado-mash banana-spears' })
  diary.meal(9, '11:30', 'avocado-mash')
  const hidden = catalogue.recipes.find(({ notIndexed }) => notIndexed)
  if (hidden) diary.meal(5, '17:00', hidden.id)
  return baby
}

export const fourBabies = (occasion: Occasion) =>
  ['Ines', 'Hugo', 'Vera', 'Nico'].map((name, index) =>
    babyOf(`baby-${name.toLowerCase()}`, 200 + index * 260, occasion, {
      name,
      allergenStatus: { egg: 'done' },
      icon: ['icon-beet', 'icon-tomato', 'icon-strawberry', 'icon-banana'][index] ?? 'icon-beet',
    }),
  )

/** Through with the whole path. */
export const emil = (occasion: Occasion) => {
  const baby = babyOf('baby-emil', 700, occasion, { name: 'Emil', icon: 'icon-tomato' })
  const diary = diaryOf(baby, occasion)
  baby.allergenStatus = { egg: 'done', dairy: 'done', peanut: 'done', wheat: 'done', 'seafood - fish': 'done' }
  catalogue.skills.forEach(({ id, recommendedFoods }, index) => {
    const begun = 400 - index * 30
    diary.build(begun, id, { foods: recommendedFoods.join(' ') })
    recommendedFoods.forEach((food, day) => {
      diary.food(begun - 1 - day, '12:00', food)
    })
    const finished = { active: false, completedAt: diary.at(begun - 20).now.toISOString() }
    Object.assign(baby.skills.find(({ skillId }) => skillId === id) ?? {}, finished)
  })
  return baby
}
