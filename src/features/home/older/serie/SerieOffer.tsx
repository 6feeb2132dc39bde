/*
 * Runs the offer of a series through two sheets: the first offers it, the second asks again when
 * it is put off. `item` from the parent opens the first and `delayed` the second. Starting and
 * skipping each have a `useSave`, whose action returns true when the sheets may close and false
 * when a failure is to be shown.
 */
import { useState } from 'react'
import { objectionTo, tellObjection } from '@/common/path'
import { reactionsNow } from '@/common/reactions/answer'
import { askNow, type OfferedSerie, orvantaApi } from '@/core/rest'
import { store } from '@/core/store'
import { translate } from '@/i18n'
import { calculateIsBabyAllergic, nameOfAllergen } from '@/model/allergens'
import { CustomToast, useSave } from '@/ui'
import { chapterRenewed } from '../chapter/chapterRenewed'
import { IntroduceLaterSheet } from './IntroduceLaterSheet'
import { IntroduceNewAllergenSheet } from './IntroduceNewAllergenSheet'

const { endpoints } = orvantaApi

/** The other parent may have begun a series meanwhile, which this one would end, or told of a reaction. */
async function startSerie(babyId: string, { serieId, serieAllergen = '' }: OfferedSerie): Promise<boolean> {
  // The two questions don't depend on each other and are asked together. If either goes unanswered
  // the series isn't started, as the tests below need both.
  const [chapter, reactions] = await Promise.all([
    store.dispatch(askNow(endpoints.getCurrentOrvantaItem, { babyId })),
    reactionsNow(babyId),
  ])
  if (chapter.error || !reactions) return false
  const objection = objectionTo(babyId, [serieAllergen], reactions)
  if (objection) {
    tellObjection(objection)
    // x
    return true
  }
  // The service may keep the series of an allergen that was reported by its name: nobody goes on with that one.
  const running = chapter.data?.currentSerie?.allergen
  // A series already under way is named in a toast and kept, unless the baby is allergic to its
  // allergen; then the new one may take its place. True means here that the matter is settled, not
  // that a series was started.
  if (running && !calculateIsBabyAllergic([running], reactions.allergic)) {
    CustomToast.show({ message: `${translate('orvanta.allergenIntroduccion.title')} ${nameOfAllergen(running)}` })
    return true
  }
  const { error } = await store.dispatch(endpoints.startSerie.initiate({ babyId, serieId }))
  if (!error) await chapterRenewed(babyId)
  return !error
}

async function skipSerie(babyId: string, serieId: string): Promise<boolean> {
  const { data, error } = await store.dispatch(endpoints.skipSerie.initiate({ babyId, serieId }))
  // Having no further series is told as good news. Whether the sheets close depends on `error`
  // alone.
  if (data?.reason === 'NO_MORE_SERIES') {
    CustomToast.show({ type: 'success', message: translate('error.noMoreSeries') })
  }
  return !error
}

interface SerieOfferProps {
  babyId: string
  /** The series that the parent has opened. */
  item: OfferedSerie | undefined
  onClose: () => void
}

/** The series of an allergen is begun or put off. Its sheets stay until that is saved. */
export function SerieOffer({ babyId, item, onClose }: SerieOfferProps) {
  // The series is held here for the second sheet, because `onClose` has by then told the parent to
  // let go of `item`.
  const [delayed, setDelayed] = useState<OfferedSerie>()
  const starting = useSave(translate('error.HavingTroubleStartingSeries'))
  const skipping = useSave(translate('error.HavingTroubleSkippingSeries'))
  const close = () => {
    starting.forget()
    skipping.forget()
    setDelayed(undefined)
    onClose()
  }
  const start = async (serie: OfferedSerie) => {
    // The second sheet shows the failure of either action, so an old one from skipping must go
    // before a start is tried.
    skipping.forget()
    if (await starting.save(() => startSerie(babyId, serie))) close()
  }
  const skip = async ({ serieId }: OfferedSerie) => {
    // A failure to start is shown ahead of one to skip and would hide it if it stayed.
    starting.forget()
    if (await skipping.save(() => skipSerie(babyId, serieId))) close()
  }
  const answers = { isStarting: starting.isSaving, onStartIntroduction: start }

  return (
    <>
      <IntroduceNewAllergenSheet
        item={item}
        {...answers}
        failure={starting.failure}
        onIntroduceLater={(serie) => {
          // The order matters: `close` empties `delayed`, and the later call wins. The other way
          // round the second sheet wouldn't open.
          close()
          setDelayed(serie)
        }}
        onDismiss={() => {
          // Doesn't call `close`, which would empty `delayed`: if this dismissal came after the
          // series was put off, the second sheet would shut again.
          starting.forget()
          onClose()
        }}
      />
      <IntroduceLaterSheet
        item={delayed}
        {...answers}
        isSkipping={skipping.isSaving}
        failure={starting.failure || skipping.failure}
        onIntroduceLater={skip}
        onDismiss={close}
      />
    </>
  )
}
