/*
 * Connects the sheet that logs and the sheet that lists logs to a single `opened` value owned by
 * the caller, and turns their results into toasts. After a log, tellAndGoOn announces it first and
 * then starts the heart change and the list additions without waiting for them. Each of those
 * reports its own success or refusal, so one that is refused doesn't hold back the others. Several
 * toast actions lead on to another place: the tracker, the favourites, the lists or the logs
 * sheet.
 */
import Heart from 'lucide-react-native/icons/heart'
import type { Dispatch, SetStateAction } from 'react'
import { openRecipesTab } from '@/common/recipes'
import { openTracker } from '@/core/navigation'
import { translate } from '@/i18n'
import { aeroTheme, CustomToast } from '@/ui'
import { addToList } from './addToList'
import { LogRecipeBottomSheet } from './LogRecipeBottomSheet'
import { MealLogsBottomSheet } from './MealLogsBottomSheet'
import type { LogRecipe } from './slice'
import type { LoggedSubject } from './subject'

/**
 * One value stands for both sheets, so at most one is asked to be open; undefined means neither.
 */
export type OpenedLogSheet = 'markAsTried' | 'logs' | undefined

interface LogSheetsProps {
  subject: LoggedSubject
  opened: OpenedLogSheet
  setOpened: Dispatch<SetStateAction<OpenedLogSheet>>
}

const heartIcon = <Heart size={24} color={aeroTheme.colors.textDarker} />

/** Everything that the page of a food or a meal does with its logs. What was done is told when it is done. */
export function LogSheets({ subject, opened, setOpened }: LogSheetsProps) {
  const { trackerType, heart } = subject
  // Clears the value only if it still names the sheet that is closing. If 'logs' has been opened
  // by the time 'markAsTried' reports its closing, 'logs' stays.
  const close = (sheet: OpenedLogSheet) => setOpened((now) => (now === sheet ? undefined : now))

  const logWords = (key: 'deleteSuccess' | 'deleteError' | 'favoritesLoggedToast' | 'favoritesRemovedToast') =>
    translate(`tastara.recipeDetailsScreen.logRecipe.${key}`, { trackerType })
  const tellRefusal = () => CustomToast.show({ type: 'error', message: translate('library.errorTitle') })

  // The toast waits for the change to succeed. Without a `heart` the optional call gives
  // undefined, which counts as a refusal.
  async function changeHeart(isFavourite: boolean) {
    if (!(await heart?.change(isFavourite))) return tellRefusal()
    // Message, action label and handler are picked together so they can't be mixed up: adding
    // offers the way to the favourites, removing offers to undo it. `as const` keeps the keys
    // literal, which the typed translation keys need.
    const [message, action, onPress] = isFavourite
      ? (['favoritesLoggedToast', 'favoritesLoggedToastAction', () => heart?.openFavourites()] as const)
      : (['favoritesRemovedToast', 'favoritesRemovedToastAction', () => void undoRemoval()] as const)
    const text = translate(`tastara.recipeDetailsScreen.logRecipe.${action}`)
    CustomToast.show({ message: logWords(message), customIcon: heartIcon, action: { text, onPress } })
  }
  // Undoing is silent when it works; only a refusal is told. It calls `heart` directly rather than
  // changeHeart, which would show the toast for a new favourite.
  async function undoRemoval() {
    if (!(await heart?.change(true))) tellRefusal()
  }

  // Runs once for each chosen list, and `listTitle` goes into both texts so that the toasts of
  // several lists can be told apart.
  async function fileInList({ listId, listTitle }: LogRecipe['selectedLists'][number]) {
    if (!(await addToList(subject.id, { listId }))) return tellRefusal()
    const words = (key: 'listsLoggedToast' | 'listsLoggedToastAction') =>
      translate(`tastara.recipeDetailsScreen.logRecipe.${key}`, { listTitle })
    const action = { text: words('listsLoggedToastAction'), onPress: () => openRecipesTab('lists') }
    CustomToast.show({ message: words('listsLoggedToast'), action })
  }

  function tellAndGoOn({ selectedFoodIds, addToFavorites, selectedLists }: LogRecipe) {
    const foodsCount = selectedFoodIds.length
    const [message, action] =
      trackerType === 'Food'
        ? (['foodLoggedToastForFoods', 'foodLoggedToastActionForFoods'] as const)
        : (['foodLoggedToast', 'foodLoggedToastAction'] as const)
    // The plural ending starts at two foods: a count of 3 gives 's', while 1 and 0 give an empty
    // ending.
    const words = (key: typeof message | typeof action) =>
      translate(`tastara.recipeDetailsScreen.logRecipe.${key}`, {
        trackerType,
        foodsCount,
        plural: foodsCount > 1 ? 's' : '',
      })
    CustomToast.show({ message: words(message), action: { text: words(action), onPress: () => openTracker() } })
    // Null means no choice was made about the heart, which differs from false. A choice equal to
    // the present state is skipped too, so no needless write or toast follows.
    if (heart && addToFavorites !== null && addToFavorites !== heart.isFavourite) void changeHeart(addToFavorites)
    for (const list of selectedLists) void fileInList(list)
  }

  return (
    <>
      <LogRecipeBottomSheet
        subject={subject}
        isOpen={opened === 'markAsTried'}
        onClose={() => close('markAsTried')}
        onLogged={tellAndGoOn}
      />
      <MealLogsBottomSheet
        subject={subject}
        isOpen={opened === 'logs'}
        onClose={() => close('logs')}
        onEditSaved={() =>
          CustomToast.show({
            message: translate('tastara.recipeDetailsScreen.mealLogs.editLog.saveSuccess'),
            action: {
              text: translate('tastara.recipeDetailsScreen.mealLogs.editLog.saveSuccessAction'),
              // Sets the value outright, whatever is open by the time the toast is pressed.
              onPress: () => setOpened('logs'),
            },
          })
        }
        onDeleted={(isDone) =>
          CustomToast.show(
            isDone ? { message: logWords('deleteSuccess') } : { type: 'error', message: logWords('deleteError') },
          )
        }
      />
    </>
  )
}
