/*
 * Draws the button that logs a whole meal for the active baby, in the same bar as the marking
 * buttons. A press runs log through useBusy, and log either waits a moment after success or shows
 * an error toast.
 */
import Plus from 'lucide-react-native/icons/plus'
import { logWholeMeal } from '@/common/logging/logWholeMeal'
import { useBadgeWatch, type WatchBadges } from '@/common/milestones'
import { trackerApi } from '@/core/rest'
import { selectActiveBabyId, store, useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { AeroButton, aeroTheme, CustomToast, useBusy } from '@/ui'
import { ActionBar } from '../marking/BottomBar'

/**
 * The endpoint is dispatched through the store instead of a hook, so log can be a plain function
 * outside the component.
 */
const { logRecipe } = trackerApi.endpoints

/** Who presses again that soon hasn't seen yet that the meal is logged: the baby had it once. */
const SECOND_PRESS = 1500

/**
 * The callback is given the earlier log ids by logWholeMeal and sends them with the request. After
 * success the promise stays open for 1.5 seconds more; after a failure it ends without that wait,
 * so another try can follow sooner.
 */
async function log(babyId: string, recipeId: string, watchBadges: WatchBadges) {
  const isLogged = await logWholeMeal(babyId, recipeId, watchBadges, (earlierLogIds) =>
    store.dispatch(logRecipe.initiate({ babyId, recipeId, earlierLogIds })),
  )
  if (isLogged) await new Promise((resolve) => setTimeout(resolve, SECOND_PRESS))
  else CustomToast.show({ type: 'error', text1: translate('error.SorryHavingTroubleAddingThisToYourTracker') })
}

/** Logs a meal with all its foods, as eaten now. */
export function TrackRecipe({ recipeId }: { recipeId: string }) {
  const babyId = useAppSelector(selectActiveBabyId)
  const watchBadges = useBadgeWatch(babyId)
  const [, press] = useBusy(() => log(babyId, recipeId, watchBadges))
  useLanguage()
  return (
    <ActionBar>
      <AeroButton
        variant="secondary"
        leftIcon={<Plus size={20} color={aeroTheme.colors.brandPrimary} />}
        text={translate('common.logRecipe')}
        containerStyle={{ borderRadius: 12 }}
        onPress={press}
      />
    </ActionBar>
  )
}
