import { useEffect } from 'react'
import { getFoodOfTheDay } from '@/content/keptInSettings'
import { ACTIVE_BABY_DOB_STORAGE_KEY } from '@/core/reports'
import { babiesApi, useGetFlagsQuery } from '@/core/rest'
import { selectActiveBabyId, useAppDispatch, useAppSelector } from '@/core/store'
import { fastStorage } from '@/platform'

/** Keeps the active baby's flags loaded, and asks at each start for the food of the day. */
export const FlagsInitializer = () => {
  const dispatch = useAppDispatch()
  useGetFlagsQuery(useAppSelector(selectActiveBabyId))
  useEffect(() => {
    dispatch(getFoodOfTheDay())
  }, [dispatch])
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
