import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { hasSeenFoodDisclaimerSelector, setSeenFoodAgeDisclaimer, useAppDispatch, useAppSelector } from '@/core/store'
import { useBottomSheetModalRef } from '@/ui'
import { FoodsDisclaimerSheet } from './FoodsDisclaimerSheet'

/** Comes up on the foods tab until the parent has closed it once. */
export function AgeNotice() {
  const dispatch = useAppDispatch()
  const sheet = useBottomSheetModalRef()
  const isSeen = useAppSelector(hasSeenFoodDisclaimerSelector)
  useFocusEffect(
    useCallback(() => {
      if (isSeen) return
      const timer = setTimeout(() => sheet.current?.present(), 500)
      return () => clearTimeout(timer)
    }, [isSeen, sheet]),
  )
  return <FoodsDisclaimerSheet ref={sheet} onClose={() => dispatch(setSeenFoodAgeDisclaimer(true))} />
}
