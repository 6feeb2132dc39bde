import Plus from 'lucide-react-native/icons/plus'
import { logWholeMeal } from '@/common/logging/logWholeMeal'
import { useBadgeRecord } from '@/common/milestones'
import { trackerApi } from '@/core/rest'
import { selectActiveBabyId, store } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { AeroButton, aeroTheme, CustomToast } from '@/ui'
import { ActionBar } from '../marking/BottomBar'

const { logRecipe } = trackerApi.endpoints

async function log(recipeId: string) {
  const babyId = selectActiveBabyId(store.getState())
  const isLogged = await logWholeMeal(babyId, recipeId, (earlierLogIds) =>
    store.dispatch(logRecipe.initiate({ babyId, recipeId, earlierLogIds })),
  )
  if (isLogged) return
  CustomToast.show({ type: 'error', text1: translate('error.SorryHavingTroubleAddingThisToYourTracker') })
}

/** Logs a meal with all its foods, as eaten now. */
export function TrackRecipe({ recipeId }: { recipeId: string }) {
  useBadgeRecord()
  useLanguage()
  return (
    <ActionBar>
      <AeroButton
        variant="secondary"
        leftIcon={<Plus size={20} color={aeroTheme.colors.brandPrimary} />}
        text={translate('common.logRecipe')}
        onPress={() => void log(recipeId)}
      />
    </ActionBar>
  )
}
