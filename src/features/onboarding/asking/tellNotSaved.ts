import { translate } from '@/i18n'
import { ErrorHandler } from '@/ui'

/** What was chosen stays on the screen, to be sent again. */
export const tellNotSaved = (error: unknown): void =>
  ErrorHandler({
    text1: translate('error.SorryHavingTroubleUpdatingBabyDetails'),
    text2: translate('error.PleaseTryAgainOrEmailForSupport'),
    error,
  })
