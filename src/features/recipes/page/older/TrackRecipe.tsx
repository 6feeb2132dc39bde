import Plus from 'lucide-react-native/icons/plus'
import { logWholeMeal } from '@/common/logging/logWholeMeal'
import { useBadgeRecord } from '@/common/milestones'
import { trackerApi } from '@/core/rest'
import { selectActiveBabyId, store } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { AeroButton, aeroTheme, CustomToast, useBusy } from '@/ui'
import { ActionBar } from '../marking/BottomBar'

const { logRecipe } = trackerApi.endpoints

/** Who presses again that soon hasn't seen yet that the meal is logged: the baby had it once. */
const SECOND_PRESS = 1500

async function log(recipeId: string) {
  const babyId = selectActiveBabyId(store.getState())
  const isLogged = await logWholeMeal(babyId, recipeId, (earlierLogIds) =>
    store.dispatch(logRecipe.initiate({ babyId, recipeId, earlierLogIds })),
  )
  if (isLogged) await new Promise((resolve) => setTimeout(resolve, SECOND_PRESS))
  else CustomToast.show({ type: 'error', text1: translate('error.SorryHavingTroubleAddingThisToYourTracker') })
}

/** Logs a meal with all its foods, as eaten now. */
export function TrackRecipe({ recipeId }: { recipeId: string }) {
  const [, press] = useBusy(() => log(recipeId))
  useBadgeRecord()
  useLanguage()
  return (
    <ActionBar>
      <AeroButton
        variant="secondary"
        leftIcon={<Plus size={20} color={aeroTheme.colors.brandPrimary} />}
        text={translate('common.logRecipe')}
        onPress={press}
      />
    </ActionBar>
  )
}
