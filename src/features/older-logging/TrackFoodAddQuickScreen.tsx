/*
 * Logs one food on a single page that is ready to be saved as it opens. The food comes from the
 * route, the form from useNewLog, and the shared page, fields and footer show it. After a
 * successful save the page gives way to the summary of that food.
 */
import { Routes, useParams, usePlace } from '@/core/navigation'
import { translate } from '@/i18n'
import { AeroButton } from '@/ui'
import { FoodLogFields } from './FoodLogFields'
import { Footer } from './Footer'
import { LogPage } from './LogPage'
import { useBabyOfPage } from './useBabyOfPage'
import { useFoodToLog } from './useFoodToLog'
import { useNewLog } from './useNewLog'

/** A food that was eaten before is logged again with one press; everything else is there for who wants to tell more. */
export function TrackFoodAddQuickScreen() {
  // The baby's id is split off, so that what remains describes only the food.
  const { babyId: named, ...opened } = useParams(Routes.trackFoodAddQuick)
  const babyId = useBabyOfPage(named)
  const food = useFoodToLog(opened)
  const form = useNewLog({ babyId, food })
  const { replaceWith } = usePlace()

  const save = async () => {
    // A save that fails stays here, with its reason in the footer and the input kept.
    if (await form.submit()) replaceWith(Routes.trackFoodSummary, food)
  }

  return (
    <LogPage
      titleTx="pageTitle.logFood"
      form={form}
      footer={
        <Footer failure={form.failure} noteFault={form.noteFault}>
          <AeroButton text={translate('common.save')} loading={form.isSaving} onPress={save} />
        </Footer>
      }
    >
      <FoodLogFields form={form} onNoteLeft={form.judgeNote} />
    </LogPage>
  )
}
