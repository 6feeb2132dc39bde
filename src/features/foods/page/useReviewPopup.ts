import { useEffect, useState } from 'react'
import { captureException } from '@/core/reports'
import { selectFoodsOpened, setFoodsOpened, store } from '@/core/store'
import { translate } from '@/i18n'
import { alert, openLink, settings, storeReview } from '@/platform'

/** The first food's page says too little of the app to ask for stars, and nobody is asked twice. */
const ASKED_AT = 1

const askForFeedback = () =>
  alert({
    title: translate('recipes.review.feedback.title'),
    buttons: [
      { text: translate('recipes.review.feedback.yes'), onPress: () => void openLink(settings.CONTACT_URL_EN) },
      { text: translate('recipes.review.feedback.no'), style: 'cancel' },
    ],
  })

const askForReview = (review: () => Promise<void>) =>
  alert({
    title: translate('recipes.review.asking.title'),
    buttons: [
      { text: translate('recipes.review.asking.yes'), onPress: () => void review().catch(captureException) },
      { text: translate('recipes.review.asking.no'), onPress: askForFeedback },
    ],
  })

/** Counts the food pages that were opened, and asks once whether the app deserves five stars. */
export function useReviewPopup() {
  const [opened] = useState(() => selectFoodsOpened(store.getState()))
  useEffect(() => {
    if (opened === ASKED_AT && storeReview) askForReview(storeReview)
    store.dispatch(setFoodsOpened(opened + 1))
  }, [opened])
}
