import type { RecipeList } from '@/core/rest'
import { getCalendarKey } from '@/model/days'
import type { PickedFood } from '@/model/foods'
import type { LoggedSubject } from './subject'

/** What a parent is telling about a food or a meal. */
export interface LogRecipe {
  currentStep: 'selectFoods' | 'addDetails' | 'createNewList'
  /** What was eaten with the meal beyond its recipe. */
  additionalFoods: readonly PickedFood[]
  selectedFoodIds: readonly string[]
  /** "yyyy-MM-dd": what shows is what is saved, also after midnight. */
  selectedDate: string
  /** Of the first attempt to save. A second one keeps it, or what was stored after all could not be told. */
  ts: number | null
  /** What the parent chose; nothing as long as they have left the heart as it is. */
  addToFavorites: boolean | null
  selectedLists: readonly Pick<RecipeList, 'listId' | 'listTitle'>[]
  reactions: readonly string[]
  notes: string
}

/** A food is logged at once; of a meal everything counts as eaten until the parent says otherwise. */
export const beginLog = ({ trackerType, foods }: Pick<LoggedSubject, 'trackerType' | 'foods'>): LogRecipe => ({
  currentStep: trackerType === 'Meal' ? 'selectFoods' : 'addDetails',
  additionalFoods: [],
  selectedFoodIds: foods.map(({ id }) => id),
  selectedDate: getCalendarKey(),
  ts: null,
  addToFavorites: null,
  selectedLists: [],
  reactions: [],
  notes: '',
})

/** New foods are ticked; what was ticked or not before stays so. */
export function withAdditionalFoods(log: LogRecipe, additionalFoods: readonly PickedFood[]): LogRecipe {
  const isIn = (list: readonly PickedFood[], id: string) => list.some((food) => food.id === id)
  const added = additionalFoods.filter(({ id }) => !isIn(log.additionalFoods, id) && !log.selectedFoodIds.includes(id))
  const removed = log.additionalFoods.filter(({ id }) => !isIn(additionalFoods, id))
  const selectedFoodIds = [...log.selectedFoodIds.filter((id) => !isIn(removed, id)), ...added.map(({ id }) => id)]
  return { ...log, additionalFoods, selectedFoodIds }
}
