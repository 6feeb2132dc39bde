/*
 * Starts the screen recording and sends it events, but does neither unless the setting for it is
 * on.
 */
import { settings } from '@/platform'
import { screenRecording } from '@/platform/reporting'

export function initScreenRecording(): void {
  if (settings.MICROSOFT_CLARITY) screenRecording.start()
}

export function trackClarity(event: string): void {
  if (settings.MICROSOFT_CLARITY) screenRecording.sendEvent(event)
}
