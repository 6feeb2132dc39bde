/*
 * Presents the disclaimer half a second after the tab gains focus, unless it was seen or an offer
 * is open. Closing it sets the stored flag that keeps it away from then on.
 */
import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { useIsOfferOpen } from '@/common/migration/automaticOffer'
import { hasSeenFoodDisclaimerSelector, setSeenFoodAgeDisclaimer, useAppDispatch, useAppSelector } from '@/core/store'
import { useBottomSheetModalRef } from '@/ui'
import { FoodsDisclaimerSheet } from './FoodsDisclaimerSheet'

/** Comes up on the foods tab until the parent has closed it once. */
export function AgeNotice() {
  const dispatch = useAppDispatch()
  const sheet = useBottomSheetModalRef()
  const isSeen = useAppSelector(hasSeenFoodDisclaimerSelector)
  const isOfferOpen = useIsOfferOpen()
  useFocusEffect(
    useCallback(() => {
      if (isSeen || isOfferOpen) return
      const timer = setTimeout(() => sheet.current?.present(), 500)
      // Leaving the tab or a change of either flag within the 500 ms cancels the sheet.
      return () => clearTimeout(timer)
    }, [isSeen, isOfferOpen, sheet]),
  )
  return <FoodsDisclaimerSheet ref={sheet} onClose={() => dispatch(setSeenFoodAgeDisclaimer(true))} />
}
