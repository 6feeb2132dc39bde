/*
 * Checks how the ticks of a meal follow its added foods, when a meal can be asked about for
 * reactions, and which of its foods a reaction is held against. Foods without attributes stand for
 * those whose allergens nobody knows.
 */
import { freeOfAllBut } from '@/model/allergens/freeOfAllBut'
import { ownFood, type PickedFood } from '@/model/foods'
import { beginLog, withAdditionalFoods } from './logRecipe'
import { newMealLog } from './newMealLog'
import { canCauseReaction } from './subject'

const food = (id: string) => ({ id, title: id })

it('ticks what is new of the foods of a meal, and leaves the others as the parent had them', () => {
  const begun = beginLog({ trackerType: 'Meal', foods: [food('egg'), food('oil')] })
  const withoutOil = { ...begun, selectedFoodIds: ['egg'] }
  const more = withAdditionalFoods(withoutOil, [food('pear'), food('fig')])
  expect(more.selectedFoodIds).toEqual(['egg', 'pear', 'fig'])
  // Pear is no longer among the added foods and loses its tick; fig was there before and keeps its
  // own. Oil, unticked by the parent, stays so.
  expect(withAdditionalFoods(more, [food('fig')]).selectedFoodIds).toEqual(['egg', 'fig'])
})

it('asks for reactions to a meal only where one of its foods is known to hold a common allergen', () => {
  const subject = { trackerType: 'Meal', id: 'brunch', title: 'Brunch', foods: [] } as const
  const omelette = { ...food('omelette'), attributes: { allergens: freeOfAllBut('egg') } }
  expect([[food('omelette')], [food('oil'), omelette]].map((eaten) => canCauseReaction(subject, eaten))).toEqual([
    false,
    true,
  ])
})

it('holds a reaction to a meal against each food that may have caused it, also where nobody knows what is in one', () => {
  const of = (id: string, ...groups: string[]) => ({ ...food(id), attributes: { allergens: freeOfAllBut(...groups) } })
  const reactedTo = (...eaten: PickedFood[]) =>
    newMealLog({ recipeId: 'brunch', calendarKey: '2026-05-04', ts: 1, reactions: ['Hives'], eaten }).foodReactionsIds
  // Pear is free of every group and drops out, while the omelette, without attributes, stays under
  // suspicion. The parent's own toast isn't named either.
  expect(reactedTo(of('cheese', 'dairy'), of('pear'), food('omelette'), ownFood('Toast'))).toEqual([
    'cheese',
    'omelette',
  ])
})
