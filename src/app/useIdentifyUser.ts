import { useEffect } from 'react'
import { identifyUser } from '@/core/reports'
import { setIdentified } from '@/core/session'
import { useAppDispatch, useAppSelector } from '@/core/store'
import { ErrorHandler } from '@/ui'

/** While the tabs show, the analytics services learn who the parent is, once. */
export function useIdentifyUser(): void {
  const dispatch = useAppDispatch()
  const { email, id, identified } = useAppSelector((state) => state.user)

  useEffect(() => {
    if (!email || !id || identified) return
    identifyUser({ email: email.toLowerCase(), id }).catch((error) => ErrorHandler({ error, hideAlert: true }))
    dispatch(setIdentified(true))
  }, [dispatch, email, id, identified])
}
