/*
 * Builds the sheet of actions for one recipe and carries them out. Changes to favourites and to
 * the try-later bookmark are awaited, and a refusal is told in place of the success message.
 * Adding to the meal plan or to lists opens a further sheet, named by baby and recipe. title goes
 * to reports, shownTitle to what people read. Follow-ups that lead elsewhere in the app are
 * wrapped by forBaby with the baby for whom the action was made.
 */
import Clipboard from 'lucide-react-native/icons/clipboard'
import Clock from 'lucide-react-native/icons/clock'
import Heart from 'lucide-react-native/icons/heart'
import ListChecks from 'lucide-react-native/icons/list-checks'
import TriangleAlert from 'lucide-react-native/icons/triangle-alert'
import Upload from 'lucide-react-native/icons/upload'
import type { RefObject } from 'react'
import { ActionBottomSheet, type ActionBottomSheetItem } from '@/common/actions/ActionBottomSheet'
import { forBaby } from '@/common/babies'
import { openRecipesTab, useIsFavouriteRecipe, useToggleFavouriteRecipe } from '@/common/recipes'
import { type Subject, tellIfRefused } from '@/common/tellIfRefused'
import { tellOfHeart } from '@/common/tellOfHeart'
import { navigate, openTracker, Routes } from '@/core/navigation'
import { captureException, MIXPANEL_EVENTS, trackMixpanel } from '@/core/reports'
import { useUpdateRecipeBookmarkMutation } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { share } from '@/platform'
import { CustomToast, openSheet, type SheetHandle } from '@/ui'
import type { Recipe } from '../useRecipe'
import { AddToMealPlanBottomSheet } from './AddToMealPlanBottomSheet'
import { RecipeListSelector } from './RecipeListSelector'
import { useReactionReport } from './useReactionReport'

/**
 * Given to the toasts that carry an action, which leaves time to press it.
 */
const LONG = 4000

const goToFavourites = () => openRecipesTab('favorites')

interface RecipeActionsProps {
  sheet: RefObject<SheetHandle | null>
  recipe: Recipe
  openLogs: () => void
}

/** What a parent can do with the recipe on show. */
export function RecipeActions({ sheet, recipe, openLogs }: RecipeActionsProps) {
  const { id, title, shownTitle, allergens } = recipe
  const babyId = useAppSelector(selectActiveBabyId)
  const isFavourite = useIsFavouriteRecipe(id)
  const toggle = useToggleFavouriteRecipe('recipe-details')
  const [updateBookmark] = useUpdateRecipeBookmarkMutation()
  const reportReaction = useReactionReport(babyId, recipe, openLogs, () => sheet.current?.present())
  useLanguage()

  // Hands back whether the change was saved, so callers can stop after a refusal.
  const orTell = (isSaved: boolean, about: Subject) => tellIfRefused(isSaved, about, 'An error occurred')
  const act = 'tastara.recipeDetailsScreen.actions'

  async function toggleFavourite() {
    // from is the state before the change: change(true) takes the recipe out of the favourites,
    // change(false) puts it in.
    const change = async (from: boolean) =>
      orTell(await toggle({ id, title: title || undefined, isFavourite: from }), `heart ${id}`)
    if (!(await change(isFavourite))) return
    // isFavourite still holds the value from the draw in which the press came, even after the
    // change. So true means the recipe was just removed, and the toast offers change(false) as the
    // way back; false means it was just added, and the toast leads to the favourites.
    const [message, action, follow] = isFavourite
      ? ([
          'tastara.recipesTab.favoritesTab.toast',
          'tastara.recipesTab.favoritesTab.toastUndo',
          () => change(false),
        ] as const)
      : ([`${act}.addToFavoritesToast`, `${act}.addToFavoritesToastAction`, forBaby(babyId, goToFavourites)] as const)
    tellOfHeart(id, translate(message), { text: translate(action), onPress: () => void follow() })
  }

  async function tryLater() {
    const about: Subject = `later ${id}`
    // Sets the bookmark whatever it was before; a second press sends the same value, not its
    // opposite.
    const { error } = await updateBookmark({ babyId, recipeId: id, isBookmark: true })
    if (!orTell(!error, about)) return
    const action = {
      text: translate(`${act}.tryLaterToastAction`),
      onPress: forBaby(babyId, () => openTracker(Routes.bookmarks)),
    }
    CustomToast.show({ message: translate(`${act}.tryLaterToast`), about, visibilityTime: LONG, action })
  }

  async function shareRecipe() {
    try {
      // A recipe without a shown title is shared under a general word. The event is sent only once
      // share has resolved, and an error in any of these steps is captured without a message to
      // the parent.
      const description = translate(`${act}.shareDescription`, { recipeTitle: shownTitle || 'Recipe' })
      await share({ title: shownTitle, message: `${description} morsella://meals/${id}` })
      trackMixpanel(MIXPANEL_EVENTS.Share, { Recipe_Name: title || 'unknown', Recipe_ID: id })
    } catch (error) {
      captureException(error)
    }
  }

  // Runs after AddToMealPlanBottomSheet has saved, never on a refusal.
  const onPlanned = () =>
    CustomToast.show({
      message: translate('tastara.recipeDetailsScreen.addToMealPlan.successToast'),
      visibilityTime: LONG,
      action: {
        text: translate('tastara.recipeDetailsScreen.addToMealPlan.successToastAction'),
        onPress: forBaby(babyId, () => navigate(Routes.shoppingMealPlan, { initialTab: 'mealPlan' })),
      },
    })

  // The sheet takes the title and allergens as they are at the press. Its key holds both baby and
  // recipe, so the same recipe opened for another baby has a key of its own.
  const plan = () =>
    openSheet(
      `days of ${babyId}/${id}`,
      <AddToMealPlanBottomSheet
        babyId={babyId}
        meal={{ id, type: 'recipe', title: shownTitle, allergens }}
        recipeTitle={title}
        onSuccess={onPlanned}
      />,
    )
  const fileInLists = () =>
    openSheet(`lists of ${babyId}/${id}`, <RecipeListSelector babyId={babyId} recipe={{ id, shownTitle }} />)

  const reaction: ActionBottomSheetItem = {
    title: translate(`${act}.babyHadAReaction`),
    icon: TriangleAlert,
    onPress: reportReaction,
  }
  // The reaction row comes first and needs at least one allergen; an undefined or empty list
  // leaves five rows.
  const items: ActionBottomSheetItem[] = [
    ...(allergens?.length ? [reaction] : []),
    { title: translate(`${act}.addToMealPlan`), icon: Clipboard, onPress: plan },
    {
      title: translate(`${act}.${isFavourite ? 'removeFrom' : 'addTo'}Favorites`),
      icon: Heart,
      iconFullfilled: isFavourite,
      onPress: toggleFavourite,
    },
    { title: translate(`${act}.addToList`), icon: ListChecks, onPress: fileInLists },
    { title: translate(`${act}.tryLater`), icon: Clock, onPress: tryLater },
    { title: 'Share', icon: Upload, onPress: shareRecipe },
  ]

  return <ActionBottomSheet sheet={sheet} items={items} />
}
