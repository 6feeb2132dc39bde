/*
 * Runs the reducer over lists of actions to check which foods stay ticked and what a new log
 * starts with.
 */
import { initializeLogRecipe, logRecipeReducer, setAdditionalFoods, setNotes, setSelectedFoodIds } from './slice'

const food = (id: string) => ({ id, title: id })
const begun = initializeLogRecipe({ currentStep: 'selectFoods', selectedFoodIds: ['egg', 'oil'] })
/**
 * Starts from undefined, so each run begins at the slice's initial state.
 */
const after = (...actions: Parameters<typeof logRecipeReducer>[1][]) =>
  actions.reduce<ReturnType<typeof logRecipeReducer> | undefined>(logRecipeReducer, undefined)?.selectedFoodIds

it('ticks what is new of the foods of a meal, and leaves the others as the parent had them', () => {
  const withoutOil = [begun, setSelectedFoodIds(['egg'])]
  expect(after(...withoutOil, setAdditionalFoods([food('pear')]))).toEqual(['egg', 'pear'])
  // The second list lacks pear, which loses its tick; fig was there already and isn't ticked
  // twice.
  expect(
    after(...withoutOil, setAdditionalFoods([food('pear'), food('fig')]), setAdditionalFoods([food('fig')])),
  ).toEqual(['egg', 'fig'])
})

it('begins each log without what was told of another', () => {
  const told = [setNotes('Loved it'), setAdditionalFoods([food('pear')]), begun].reduce(logRecipeReducer, undefined)
  expect(told).toMatchObject({ notes: '', additionalFoods: [], selectedFoodIds: ['egg', 'oil'] })
})
