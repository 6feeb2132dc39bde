import { useEffect } from 'react'
import { getFoodOfTheDay } from '@/content/keptInSettings'
import { ACTIVE_BABY_DOB_STORAGE_KEY } from '@/core/reports'
import { babiesApi, untilAnswered, useGetFlagsQuery } from '@/core/rest'
import { selectActiveBabyId, selectedLanguageSelector, useAppDispatch, useAppSelector } from '@/core/store'
import { fastStorage } from '@/platform'

/** Keeps the active baby's flags loaded. */
export const FlagsInitializer = () => {
  useGetFlagsQuery(useAppSelector(selectActiveBabyId))
  return null
}

/** Asks at each start and in each language for the food of the day. */
export const FoodOfTheDayInitializer = () => {
  const dispatch = useAppDispatch()
  const isDrawn = useAppSelector(({ ui }) => ui.isFirstTabDrawn)
  const language = useAppSelector(selectedLanguageSelector)
  // biome-ignore lint/correctness/useExhaustiveDependencies: the food has another name in another language
  useEffect(
    () => (isDrawn ? untilAnswered(() => dispatch(getFoodOfTheDay()).unwrap()) : undefined),
    [dispatch, isDrawn, language],
  )
  return null
}

/** Product analytics sends the baby's age with every event and reads the birth date from here. */
export const ActiveBabyDobInitializer = () => {
  const babyId = useAppSelector(selectActiveBabyId)
  const dob = babiesApi.useGetBabyQuery(babyId).currentData?.dob
  useEffect(() => {
    if (dob && !Number.isNaN(Date.parse(dob))) fastStorage.saveString(ACTIVE_BABY_DOB_STORAGE_KEY, dob)
    else fastStorage.remove(ACTIVE_BABY_DOB_STORAGE_KEY)
  }, [dob])
  return null
}
