/*
 * Starts Microsoft Clarity and sends it custom events through `lazily`.
 */
import { settings } from '../../settings'
import type { ScreenRecording } from '../types'
import { lazily } from './lazily'

const { send } = lazily(async () => {
  const clarity = await import('@microsoft/react-native-clarity')
  clarity.initialize(settings.MICROSOFT_CLARITY)
  return clarity
})

export const screenRecording: ScreenRecording = {
  // An empty call is enough, since loading the client is what initializes Clarity.
  start: () => send(() => {}),
  sendEvent: (event) => send((clarity) => clarity.sendCustomEvent(event)),
}
