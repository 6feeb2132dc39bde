import { freeOfAllBut } from '@/model/allergens/freeOfAllBut'
import { OTHER_FOOD_ID_CONTENTFUL, ownFood, type PickedFood } from '@/model/foods'
import { beginLog, withAdditionalFoods } from './logRecipe'
import { newMealLog } from './newMealLog'

const food = (id: string) => ({ id, title: id })

it('ticks what is new of the foods of a meal, and leaves the others as the parent had them', () => {
  const begun = beginLog({ trackerType: 'Meal', foods: [food('egg'), food('oil')] })
  const withoutOil = { ...begun, selectedFoodIds: ['egg'] }
  const more = withAdditionalFoods(withoutOil, [food('pear'), food('fig')])
  expect(more.selectedFoodIds).toEqual(['egg', 'pear', 'fig'])
  expect(withAdditionalFoods(more, [food('fig')]).selectedFoodIds).toEqual(['egg', 'fig'])
})

it('holds a reaction to a meal against each food that may have caused it, also where nobody knows what is in one', () => {
  const of = (id: string, ...groups: string[]) => ({ ...food(id), attributes: { allergens: freeOfAllBut(...groups) } })
  const reactedTo = (...eaten: PickedFood[]) =>
    newMealLog({ recipeId: 'brunch', calendarKey: '2026-05-04', ts: 1, reactions: ['Hives'], eaten }).foodReactionsIds
  expect(reactedTo(of('cheese', 'dairy'), of('pear'), food('omelette'), ownFood('Toast'))).toEqual([
    'cheese',
    'omelette',
  ])
  // It has to stand somewhere.
  expect(reactedTo(of('pear'), ownFood('Toast'))).toEqual(['pear', OTHER_FOOD_ID_CONTENTFUL])
})
