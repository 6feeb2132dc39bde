/*
 * Checks what `withoutAvoided` leaves of the skills for a baby with allergies: series, meals and
 * foods are each judged by their own rule. The data holds only the fields that the filters read,
 * hence the casts. Most cases pass foods through as they are; the last one looks up missing lists.
 */
import type { ContentOf } from '@/common/babies/useFoodContents'
import type { CurrentSkills } from '@/core/rest'
import { allergiesOf } from '@/model/allergens'
import { freeOfAllBut } from '@/model/allergens/freeOfAllBut'
import { getSkillsToProcess } from '@/model/path'
import { withoutAvoided } from './withoutAvoided'

const asItIs: ContentOf = (food) => food
const meal = (id: string, allergens: string[] | null = []) => ({ sys: { id }, allergens })

it('leaves out an allergen with all meals of its series, and shows no finished skill in the place of its own', () => {
  const serie = { id: 'serie', allergen: 'Peanut', recipes: [meal('stew')] }
  const current = {
    activeSkills: [{ skillId: 'now', foods: [], series: [serie], recipes: [meal('stew'), meal('mash', ['Peanut'])] }],
    previousSkill: { skillId: 'finished', foods: [], series: [], recipes: [meal('pear')] },
  } as unknown as CurrentSkills
  // "stew" names no allergen and goes only because the peanut series holds a meal with its id;
  // "mash" goes by its own list. The emptied skill has to stay, or "finished" would be shown.
  expect(getSkillsToProcess(withoutAvoided(current, allergiesOf(['peanut']), asItIs))).toEqual([
    { skillId: 'now', foods: [], series: [], recipes: [] },
  ])
  // With nothing avoided the very same object comes back, not a copy.
  expect(withoutAvoided(current, allergiesOf([]), asItIs)).toBe(current)
})

it('leaves out a meal of which nobody knows what is in it', () => {
  // "Tree nut" in general counts against a baby who avoids only pecan.
  const recipes = [meal('soup', ['None']), meal('mash', ['Tree nut']), meal('surprise', null)]
  const current = { activeSkills: [{ foods: [], series: [], recipes }] } as unknown as CurrentSkills
  const [skill] = withoutAvoided(current, allergiesOf(['tree nut - pecan']), asItIs).activeSkills
  expect(skill?.recipes.map(({ sys }) => sys.id)).toEqual(['soup'])
})

it('judges a food that came without its list by its page, and waits with it until that has answered', () => {
  const foods = [{ id: 'pear', allergens: freeOfAllBut() }, { id: 'omelette' }, { id: 'rice' }, { id: 'surprise' }]
  const told = new Map([
    ['omelette', freeOfAllBut('egg')],
    ['rice', freeOfAllBut()],
  ])
  const current = { activeSkills: [{ foods, series: [], recipes: [] }] } as unknown as CurrentSkills
  const contentOf: ContentOf = (food) => {
    const allergens = food.allergens ?? told.get(food.id)
    return allergens && { ...food, allergens }
  }
  const [skill] = withoutAvoided(current, allergiesOf(['egg']), contentOf).activeSkills
  // "surprise" has no answer yet. "rice" comes back without the list it was judged by.
  expect(skill?.foods).toEqual([foods[0], foods[2]])
})
