import { isGone } from '@/core/rest'
import { translate } from '@/i18n'

/** For `useSave`, of a correction: whether it is stored, or that somebody has deleted what was to be corrected. */
export const whetherSaved = ({ error }: { error?: unknown }): boolean | string =>
  isGone(error) ? translate('common.isGone') : !error
