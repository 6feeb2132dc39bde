import Heart from 'lucide-react-native/icons/heart'
import type { Dispatch, SetStateAction } from 'react'
import { openRecipesTab } from '@/common/recipes'
import { openTracker } from '@/core/navigation'
import { translate } from '@/i18n'
import { AeroToast, aeroTheme, useAeroToastQueue } from '@/ui'
import { addToList } from './addToList'
import { LogRecipeBottomSheet } from './LogRecipeBottomSheet'
import { MealLogsBottomSheet } from './MealLogsBottomSheet'
import type { LogRecipe } from './slice'
import type { LoggedSubject } from './subject'

export type OpenedLogSheet = 'markAsTried' | 'logs' | undefined

interface LogSheetsProps {
  subject: LoggedSubject
  opened: OpenedLogSheet
  setOpened: Dispatch<SetStateAction<OpenedLogSheet>>
}

const DURATION = 3000
const heartIcon = <Heart size={24} color={aeroTheme.colors.textDarker} />

/** Everything that the page of a food or a meal does with its logs. What was done is told when it is done. */
export function LogSheets({ subject, opened, setOpened }: LogSheetsProps) {
  const { activeToasts, addToast, hideToast } = useAeroToastQueue()
  const { trackerType, heart } = subject
  const close = (sheet: OpenedLogSheet) => setOpened((now) => (now === sheet ? undefined : now))

  const logWords = (key: 'deleteSuccess' | 'deleteError' | 'favoritesLoggedToast' | 'favoritesRemovedToast') =>
    translate(`tastara.recipeDetailsScreen.logRecipe.${key}`, { trackerType })
  const tellRefusal = () => addToast(translate('library.errorTitle'), 'error', DURATION)

  async function changeHeart(isFavourite: boolean) {
    if (!(await heart?.change(isFavourite))) return tellRefusal()
    const [message, action, act] = isFavourite
      ? (['favoritesLoggedToast', 'favoritesLoggedToastAction', heart?.openFavourites] as const)
      : (['favoritesRemovedToast', 'favoritesRemovedToastAction', () => void undoRemoval()] as const)
    const label = translate(`tastara.recipeDetailsScreen.logRecipe.${action}`)
    addToast(logWords(message), 'success', DURATION, label, act, undefined, heartIcon)
  }
  async function undoRemoval() {
    if (!(await heart?.change(true))) tellRefusal()
  }

  async function fileInList({ listId, listTitle }: LogRecipe['selectedLists'][number]) {
    if (!(await addToList(subject.id, { listId, listTitle }))) return tellRefusal()
    const words = (key: 'listsLoggedToast' | 'listsLoggedToastAction') =>
      translate(`tastara.recipeDetailsScreen.logRecipe.${key}`, { listTitle })
    addToast(words('listsLoggedToast'), 'success', DURATION, words('listsLoggedToastAction'), () =>
      openRecipesTab('lists'),
    )
  }

  function tellAndGoOn({ selectedFoodIds, addToFavorites, selectedLists }: LogRecipe) {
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
    addToast(words(message), 'success', DURATION, words(action), () => openTracker())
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
          addToast(
            translate('tastara.recipeDetailsScreen.mealLogs.editLog.saveSuccess'),
            'success',
            DURATION,
            translate('tastara.recipeDetailsScreen.mealLogs.editLog.saveSuccessAction'),
            () => setOpened('logs'),
          )
        }
        onDeleted={(isDone) =>
          addToast(logWords(isDone ? 'deleteSuccess' : 'deleteError'), isDone ? 'success' : 'error', DURATION)
        }
      />
      {activeToasts.map((toast, position) => (
        <AeroToast
          key={toast.id}
          {...toast}
          useAbsolutePosition
          portalName={`aero-toast-${toast.id}`}
          bottomOffset={100 + 70 * position}
          onHide={() => hideToast(toast.id)}
        />
      ))}
    </>
  )
}
