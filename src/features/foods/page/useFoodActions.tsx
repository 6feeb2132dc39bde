/*
 * Builds the list of actions for the food on show and holds what each of them does. Hearts and
 * bookmarks go to the server as mutations; a refusal is told and ends the action, a success brings
 * a message with a follow-up. A reaction goes through `reportReaction`, which gets callbacks to
 * send the log and to open the caller's sheets. Messages about one food share a subject such as
 * `heart` or `later` with its id.
 */
import Clock from 'lucide-react-native/icons/clock'
import Heart from 'lucide-react-native/icons/heart'
import TriangleAlert from 'lucide-react-native/icons/triangle-alert'
import Upload from 'lucide-react-native/icons/upload'
import type { ActionBottomSheetItem } from '@/common/actions/ActionBottomSheet'
import { forBaby } from '@/common/babies'
import { useIsFavourite } from '@/common/favourites'
import { reportReaction } from '@/common/logging'
import { sendFromOutbox } from '@/common/logging/outbox'
import { type Subject, tellIfRefused } from '@/common/tellIfRefused'
import { tellOfHeart } from '@/common/tellOfHeart'
import { openTracker, Routes } from '@/core/navigation'
import { captureException, POSTHOG_EVENTS, trackPostHog } from '@/core/reports'
import { useCreateBookmarkMutation, useCreateFavouriteMutation, useDeleteFavouriteMutation } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { translate } from '@/i18n'
import { allergensToReport, containsAllergen } from '@/model/allergens'
import { share } from '@/platform'
import { CustomToast } from '@/ui'
import { cardOf, type Food } from './useFood'

/** What a parent can do with the food on show. What they typed in themselves can only be shared. */
export function useFoodActions(
  shown: Food,
  { openLogs, openActions }: { openLogs: () => void; openActions: () => void },
): ActionBottomSheetItem[] {
  const { id, isOwn, title } = shown
  // The mutations and the reaction work with this card, while the check for allergens below reads
  // the full `shown`.
  const food = cardOf(shown)
  const babyId = useAppSelector(selectActiveBabyId)
  const isFavourite = useIsFavourite(id)
  const [createFavourite] = useCreateFavouriteMutation()
  const [deleteFavourite] = useDeleteFavouriteMutation()
  const [createBookmark] = useCreateBookmarkMutation()

  // Returns the answer of `tellIfRefused`, which callers use to decide whether to go on.
  const orTell = ({ error }: { error?: unknown }, about: Subject) => tellIfRefused(!error, about, 'An error occurred')

  // Adding, removing and undoing all send this same pair.
  const change = { babyId, food }

  // Puts the heart back without a second message on success; a refusal is still told.
  const undoRemoval = async () => void orTell(await createFavourite(change), `heart ${id}`)

  async function toggleFavourite() {
    // `isFavourite` is the value from the drawing in which this function was made. It stays the
    // same across the `await`, so the event and the message below still describe the state before
    // the press: true means that the heart was removed.
    const answer = await (isFavourite ? deleteFavourite : createFavourite)(change)
    const event = isFavourite ? POSTHOG_EVENTS.foodFavoritesRemoved : POSTHOG_EVENTS.foodFavoritesAdded
    trackPostHog(event, { source: 'food-details', foodName: title })
    if (!orTell(answer, `heart ${id}`)) return
    // A removal offers to undo it, an addition offers the way to the favourites. `as const` keeps
    // the keys as literal types, which `text` needs to build its translation key.
    const [message, action, onPress] = isFavourite
      ? (['unfavoriteToast', 'unfavoriteToastAction', undoRemoval] as const)
      : (['favoriteToast', 'favoriteToastAction', forBaby(babyId, () => openTracker(Routes.favourites))] as const)
    const text = (key: typeof message | typeof action) => translate(`tastara.foodDetailsScreen.${key}`)
    tellOfHeart(id, text(message), { text: text(action), onPress })
  }

  async function tryLater() {
    const about: Subject = `later ${id}`
    // A refusal stops here, so neither the event nor the message tells of a bookmark that was not
    // made.
    if (!orTell(await createBookmark({ babyId, foodId: id, titleForAnalytics: title }), about)) return
    trackPostHog(POSTHOG_EVENTS.foodTryLaterAdded, { foodName: title })
    CustomToast.show({
      message: translate('tastara.recipeDetailsScreen.actions.tryLaterToast'),
      about,
      visibilityTime: 4000,
      action: {
        text: translate('tastara.recipeDetailsScreen.actions.tryLaterToastAction'),
        onPress: forBaby(babyId, () => openTracker(Routes.bookmarks)),
      },
    })
  }

  const reportFood = () =>
    void reportReaction({
      source: 'food',
      title,
      allergen: title,
      asked: { allergens: allergensToReport(food) },
      // `log` is spread last, so what it carries wins over the defaults: a log with `tryAgain:
      // true` is sent as true, one without the field as false.
      send: (log, typed) =>
        sendFromOutbox('createLog', { babyId, foodId: id, notes: '', tryAgain: false, ...log }, typed),
      openLogs,
      onGiveUp: openActions,
    })

  const shareFood = () => {
    // A failed share goes to the reports, and the caller does not wait for it.
    share({ title, message: `${title} morsella://foods/${id}` }).catch(captureException)
  }

  const shareItem = { title: 'Share', icon: Upload, onPress: shareFood }
  // Comes after all the hooks, so their order is the same for a typed-in food as for others.
  if (isOwn) return [shareItem]
  const reactionItem = {
    title: translate('tastara.recipeDetailsScreen.actions.babyHadAReaction'),
    icon: TriangleAlert,
    onPress: reportFood,
  }
  // The order here is the order of the list. A food with an allergen has four entries, with the
  // reaction first; others have three and begin with the favourite.
  return [
    ...(containsAllergen(shown) ? [reactionItem] : []),
    {
      title: translate(`tastara.recipeDetailsScreen.actions.${isFavourite ? 'removeFrom' : 'addTo'}Favorites`),
      icon: Heart,
      iconFullfilled: isFavourite,
      onPress: toggleFavourite,
    },
    { title: translate('tastara.recipeDetailsScreen.actions.tryLater'), icon: Clock, onPress: tryLater },
    shareItem,
  ]
}
