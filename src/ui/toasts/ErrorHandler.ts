import { captureException, MIXPANEL_EVENTS, trackMixpanel, withoutSecrets } from '@/core/reports'
import { captureLog, store } from '@/core/store'
import { openLink, settings } from '@/platform'
import { type CardRequest, show } from './shown'
import { toJson } from './toJson'

interface Failure extends Pick<CardRequest, 'type' | 'text1' | 'text2'> {
  error?: unknown
  /** Reports the failure without telling the parent. */
  hideAlert?: boolean
}

export function openContactPage(): void {
  const { selectedLanguage } = store.getState().persistedSettings
  void openLink(selectedLanguage === 'es' ? settings.CONTACT_URL_ES : settings.CONTACT_URL_EN)
}

/** Tells the parent of a failure, counts it, reports it and keeps it for developers. */
export function ErrorHandler({ type = 'error', text1, text2, error, hideAlert = false }: Failure): void {
  if (!hideAlert) show({ type, text1, text2, onPress: openContactPage })
  if (error) trackMixpanel(MIXPANEL_EVENTS.Error, { error: toJson(withoutSecrets(error)) })
  if (error && (error instanceof Error || typeof error === 'string')) captureException(error)
  store.dispatch(captureLog(error))
}
