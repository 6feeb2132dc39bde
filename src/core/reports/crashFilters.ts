/*
 * Decides on the device what crash reporting may record: one function judges breadcrumbs by
 * category, the other judges events by category, message, level and severity. An event has to pass
 * every check in turn, and null drops it.
 */
import type { CrashEvent } from '@/platform/reporting'
import { AppError } from './appError'

const NOISY_CATEGORIES = ['TouchEvents', 'ViewManager', 'ReactNative', 'Navigation', 'Redux']

const NOISY_MESSAGES = [
  'Network request failed',
  'Failed to fetch',
  'The network connection was lost',
  'cancelled',
  'App hanging',
  'Non-Error exception captured',
  '[TouchEvents]',
  'Touch event within element',
  'ViewManager',
  'ReactNative',
  'Warning:',
]

export function keepsBreadcrumb(category?: string): boolean {
  if (!category) return false
  const lowered = category.toLowerCase()
  // Compared in lower case and as a part, so "ui.touchevents" is noisy too; events below need the
  // exact category.
  return !NOISY_CATEGORIES.some((noisy) => lowered.includes(noisy.toLowerCase()))
}

function messageOf(cause: unknown): unknown {
  return typeof cause === 'object' && cause !== null && 'message' in cause ? cause.message : undefined
}

/** Only errors leave the device, and of the app's own only those that matter. */
export function filterEvent(event: CrashEvent, cause: unknown): CrashEvent | null {
  // The cause's own message goes before the event's; a thrown text has none and falls back.
  const message = messageOf(cause) || event.message
  if (NOISY_CATEGORIES.some((noisy) => event.tags?.category === noisy)) return null
  if (typeof message === 'string' && NOISY_MESSAGES.some((noisy) => message.includes(noisy))) return null
  if (event.level && event.level !== 'error' && event.level !== 'fatal') return null
  if (!(cause instanceof AppError)) return event
  if (cause.severity !== 'critical' && cause.severity !== 'error') return null
  // Later spreads win: metadata replaces event tags of the same name, and severity can't be
  // replaced by either.
  return { ...event, tags: { ...event.tags, ...cause.metadata, severity: cause.severity } }
}
