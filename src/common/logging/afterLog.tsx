import Heart from 'lucide-react-native/icons/heart'
import { forBaby } from '@/common/babies'
import { openRecipesTab } from '@/common/recipes'
import { openTracker } from '@/core/navigation'
import { translate } from '@/i18n'
import { aeroTheme, CustomToast } from '@/ui'
import { addToList } from './addToList'
import type { LogRecipe } from './logRecipe'
import type { LoggedSubject } from './subject'

const heartIcon = <Heart size={24} color={aeroTheme.colors.textDarker} />

const tellRefusal = () => CustomToast.show({ type: 'error', message: translate('library.errorTitle') })

async function changeHeart(babyId: string, { trackerType, heart }: LoggedSubject, isFavourite: boolean) {
  const undo = async () => {
    if (!(await heart?.change(true))) tellRefusal()
  }
  if (!(await heart?.change(isFavourite))) return tellRefusal()
  const [message, action, onPress] = isFavourite
    ? (['favoritesLoggedToast', 'favoritesLoggedToastAction', forBaby(babyId, () => heart?.openFavourites())] as const)
    : (['favoritesRemovedToast', 'favoritesRemovedToastAction', undo] as const)
  const words = (key: typeof message | typeof action) =>
    translate(`tastara.recipeDetailsScreen.logRecipe.${key}`, { trackerType })
  CustomToast.show({ message: words(message), customIcon: heartIcon, action: { text: words(action), onPress } })
}

async function fileInList(babyId: string, recipeId: string, { listId, listTitle }: LogRecipe['selectedLists'][number]) {
  if (!(await addToList(babyId, recipeId, listId))) return tellRefusal()
  const words = (key: 'listsLoggedToast' | 'listsLoggedToastAction') =>
    translate(`tastara.recipeDetailsScreen.logRecipe.${key}`, { listTitle })
  const action = { text: words('listsLoggedToastAction'), onPress: forBaby(babyId, () => openRecipesTab('lists')) }
  CustomToast.show({ message: words('listsLoggedToast'), action })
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
  const words = (key: typeof message | typeof action) =>
    translate(`tastara.recipeDetailsScreen.logRecipe.${key}`, {
      trackerType,
      foodsCount,
      plural: foodsCount > 1 ? 's' : '',
    })
  CustomToast.show({ message: words(message), action: { text: words(action), onPress: forBaby(babyId, openTracker) } })
  if (heart && addToFavorites !== null && addToFavorites !== heart.isFavourite)
    void changeHeart(babyId, subject, addToFavorites)
  for (const list of selectedLists) void fileInList(babyId, id, list)
}
