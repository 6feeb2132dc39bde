import type { TagValue } from '@/platform/reporting'

export const SeverityLevel = {
  Critical: 'critical',
  Error: 'error',
  Warning: 'warning',
  Info: 'info',
  Debug: 'debug',
} as const

export type SeverityLevel = (typeof SeverityLevel)[keyof typeof SeverityLevel]

/** The app's one error record; crash reports carry its metadata as tags. */
export class AppError extends Error {
  override readonly name = 'AppError'

  constructor(
    message: string,
    readonly severity: SeverityLevel = SeverityLevel.Error,
    readonly metadata: Readonly<Record<string, TagValue>> = {},
  ) {
    super(message)
  }
}
