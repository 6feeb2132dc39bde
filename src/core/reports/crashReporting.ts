import type { core } from 'zod/mini'
import { crashReporting } from '@/platform/reporting'
import { AppError, type SeverityLevel } from './appError'
import { filterEvent, keepsBreadcrumb } from './crashFilters'
import { trackClarity } from './screenRecording'
import { withoutSecrets } from './withoutSecrets'

export const initCrashReporting = (): void => crashReporting.start({ keepsBreadcrumb, filterEvent })

/** Every caught error ends here. Texts and plain records are reported as they are, records without their secrets. */
export function captureException(
  error: unknown,
  { severity, metadata }: { severity?: SeverityLevel; metadata?: AppError['metadata'] } = {},
): void {
  const isOrdinary = error instanceof Error && !(error instanceof AppError)
  crashReporting.captureException(
    isOrdinary
      ? new AppError(error.message, severity, { ...metadata, originalErrorName: error.name, stack: error.stack })
      : withoutSecrets(error),
  )
}

type ApiValidationReport = {
  error: core.$ZodError
  endpoint: string
  method?: string
}

/** An answer that can't be used: the caller goes on to fail. What was wrong with it is reported, not what it held. */
export async function reportApiValidationError(report: ApiValidationReport): Promise<void> {
  const { error, endpoint, method } = report
  const { prettifyError } = await import('./readable')
  crashReporting.captureException(error, {
    tags: { errorType: 'ApiValidationError', endpoint },
    contexts: { apiInteraction: { endpoint, method, readableError: prettifyError(error) } },
  })
}

/** An answer that is crooked and used all the same. */
export function reportApiValidationWarning({ endpoint }: ApiValidationReport): void {
  trackClarity(`api_validation_warning_${endpoint}`)
  crashReporting.captureWarning(`API Validation Warning: ${endpoint}`, {
    tags: { errorType: 'ApiValidationWarning', endpoint },
  })
}

/** The root component inside the crash reporter's own. */
export const { wrap: wrapRoot, registerNavigation } = crashReporting
