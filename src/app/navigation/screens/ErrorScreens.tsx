/*
 * Two screens that sign the parent out as a consequence of being opened: each dispatches the
 * logout in an effect and draws the same page with its own words. Navigating to either one is
 * therefore never just a display.
 */
import { useRoute } from '@react-navigation/native'
import { useEffect } from 'react'
import { useParams } from '@/core/navigation'
import { MIXPANEL_EVENTS, trackMixpanel } from '@/core/reports'
import { useAppDispatch } from '@/core/store'
import { handleLogout } from '@/features/account/state'
import { translate, useLanguage } from '@/i18n'
import { SessionEnded } from './SessionEnded'

export const ErrorScreen = () => {
  const dispatch = useAppDispatch()
  // Read only as a dependency of the effect below.
  const { params } = useRoute()
  useLanguage()
  // biome-ignore lint/correctness/useExhaustiveDependencies: opened again with other parameters, it signs out again
  useEffect(() => {
    dispatch(handleLogout({}))
  }, [dispatch, params])
  return <SessionEnded title={translate('error.somethingWrong')} line={translate('error.signedOut')} />
}

export const ErrorAuthScreen = () => {
  const dispatch = useAppDispatch()
  // The message goes to the report and isn't shown. Opening the screen again with the same text
  // doesn't repeat the effect; another text does.
  const { message = '' } = useParams('ErrorAuth')
  useLanguage()
  useEffect(() => {
    trackMixpanel(MIXPANEL_EVENTS.VisitedErrorAuthScreen, { message })
    dispatch(handleLogout({}))
  }, [dispatch, message])
  return <SessionEnded title="Your current session has expired" line="Please sign in again to keep tracking." />
}
