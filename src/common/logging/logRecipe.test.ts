import { beginLog, withAdditionalFoods } from './logRecipe'

const food = (id: string) => ({ id, title: id })

it('ticks what is new of the foods of a meal, and leaves the others as the parent had them', () => {
  const begun = beginLog({ trackerType: 'Meal', foods: [food('egg'), food('oil')] })
  const withoutOil = { ...begun, selectedFoodIds: ['egg'] }
  const more = withAdditionalFoods(withoutOil, [food('pear'), food('fig')])
  expect(more.selectedFoodIds).toEqual(['egg', 'pear', 'fig'])
  expect(withAdditionalFoods(more, [food('fig')]).selectedFoodIds).toEqual(['egg', 'fig'])
})
