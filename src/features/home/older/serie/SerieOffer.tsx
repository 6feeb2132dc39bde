import { useState } from 'react'
import { type OfferedSerie, orvantaApi } from '@/core/rest'
import { store } from '@/core/store'
import { translate } from '@/i18n'
import { CustomToast, useBusy } from '@/ui'
import { chapterRenewed } from '../chapter/chapterRenewed'
import { IntroduceLaterSheet } from './IntroduceLaterSheet'
import { IntroduceNewAllergenSheet } from './IntroduceNewAllergenSheet'

const { getCurrentOrvantaItem, startSerie, skipSerie } = orvantaApi.endpoints

interface SerieOfferProps {
  babyId: string
  /** The series that the parent has opened. */
  item: OfferedSerie | undefined
  onClose: () => void
}

/** The series of an allergen is begun or put off. Its sheets stay until that is saved. */
export function SerieOffer({ babyId, item, onClose }: SerieOfferProps) {
  const [delayed, setDelayed] = useState<OfferedSerie>()
  const [failure, setFailure] = useState('')
  const close = () => {
    setFailure('')
    setDelayed(undefined)
    onClose()
  }

  const [isStarting, start] = useBusy(async ({ serieId }: OfferedSerie) => {
    setFailure('')
    const { error } = await store.dispatch(startSerie.initiate({ babyId, serieId }))
    if (error) {
      setFailure(translate('error.HavingTroubleStartingSeries'))
      // The other parent may have reported the allergen: then the series is no longer on offer.
      void store.dispatch(getCurrentOrvantaItem.initiate({ babyId }, { forceRefetch: true, subscribe: false }))
      return
    }
    await chapterRenewed(babyId)
    close()
  })
  const [isSkipping, skip] = useBusy(async ({ serieId }: OfferedSerie) => {
    setFailure('')
    const { data, error } = await store.dispatch(skipSerie.initiate({ babyId, serieId }))
    if (error) return setFailure(translate('error.HavingTroubleSkippingSeries'))
    if (data?.reason === 'NO_MORE_SERIES') {
      CustomToast.show({ type: 'success', text1: translate('error.noMoreSeries') })
    }
    close()
  })

  return (
    <>
      <IntroduceNewAllergenSheet
        item={item}
        isStarting={isStarting}
        failure={failure}
        onStartIntroduction={start}
        onIntroduceLater={(serie) => {
          close()
          setDelayed(serie)
        }}
        onDismiss={onClose}
      />
      <IntroduceLaterSheet
        item={delayed}
        isStarting={isStarting}
        isSkipping={isSkipping}
        failure={failure}
        onStartIntroduction={start}
        onIntroduceLater={skip}
        onDismiss={close}
      />
    </>
  )
}
