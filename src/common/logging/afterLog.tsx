/*
 * Follows up a stored log: afterLog shows the toast for it, then starts the heart change and one
 * addition for each chosen list. These run side by side and unawaited, and each tells its own
 * result, so a refusal in one doesn't stop another. Toast actions that lead to another place are
 * wrapped in forBaby with the baby the log belongs to.
 */
import { forBaby } from '@/common/babies'
import { openRecipesTab } from '@/common/recipes'
import { type Subject, tellIfRefused } from '@/common/tellIfRefused'
import { tellOfHeart } from '@/common/tellOfHeart'
import { openTracker } from '@/core/navigation'
import { translate } from '@/i18n'
import { CustomToast } from '@/ui'
import { addToList } from './addToList'
import type { LogRecipe } from './logRecipe'
import type { LoggedSubject } from './subject'

async function changeHeart(babyId: string, { id, trackerType, heart }: LoggedSubject, isFavourite: boolean) {
  // Used for the change and for its undo, so a refusal of either is told under the same `heart`
  // subject. A missing `heart` counts as refused.
  const write = async (isWanted: boolean) => tellIfRefused((await heart?.change(isWanted)) ?? false, `heart ${id}`)
  if (!(await write(isFavourite))) return
  // Undoing a removal writes true directly and shows no toast of success.
  const [message, action, onPress] = isFavourite
    ? (['favoritesLoggedToast', 'favoritesLoggedToastAction', forBaby(babyId, () => heart?.openFavourites())] as const)
    : (['favoritesRemovedToast', 'favoritesRemovedToastAction', () => void write(true)] as const)
  const words = (key: typeof message | typeof action) =>
    translate(`tastara.recipeDetailsScreen.logRecipe.${key}`, { trackerType })
  tellOfHeart(id, words(message), { text: words(action), onPress })
}

async function fileInList(babyId: string, recipeId: string, { listId, listTitle }: LogRecipe['selectedLists'][number]) {
  // Names the pair of list and recipe, so the refusal and the success toast speak about the same
  // thing, and other lists have subjects of their own.
  const about: Subject = `list ${listId}/${recipeId}`
  if (!tellIfRefused(await addToList(babyId, recipeId, listId), about)) return
  const words = (key: 'listsLoggedToast' | 'listsLoggedToastAction') =>
    translate(`tastara.recipeDetailsScreen.logRecipe.${key}`, { listTitle })
  const action = { text: words('listsLoggedToastAction'), onPress: forBaby(babyId, () => openRecipesTab('lists')) }
  CustomToast.show({ message: words('listsLoggedToast'), about, action })
}

/** Says that a log is stored, and does what else the parent has chosen with it. */
export function afterLog(
  babyId: string,
  subject: LoggedSubject,
  { selectedFoodIds, addToFavorites, selectedLists }: LogRecipe,
) {
  const { id, trackerType, heart } = subject
  const foodsCount = selectedFoodIds.length
  const [message, action] =
    trackerType === 'Food'
      ? (['foodLoggedToastForFoods', 'foodLoggedToastActionForFoods'] as const)
      : (['foodLoggedToast', 'foodLoggedToastAction'] as const)
  // `plural` is 's' from two foods on: 2 gives 's', 1 gives nothing.
  const words = (key: typeof message | typeof action) =>
    translate(`tastara.recipeDetailsScreen.logRecipe.${key}`, {
      trackerType,
      foodsCount,
      plural: foodsCount > 1 ? 's' : '',
    })
  CustomToast.show({ message: words(message), action: { text: words(action), onPress: forBaby(babyId, openTracker) } })
  // Null means the parent chose nothing about the heart; a choice that matches the present state
  // needs no write either.
  if (heart && addToFavorites !== null && addToFavorites !== heart.isFavourite)
    void changeHeart(babyId, subject, addToFavorites)
  for (const list of selectedLists) void fileInList(babyId, id, list)
}
