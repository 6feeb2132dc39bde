import { translate } from '@/i18n'
import { CustomToast } from '@/ui'

/** A heart, a mark for later, a recipe's place in a list, or what is removed. */
export type Subject = `${'heart' | 'later' | 'list' | 'removal'} ${string}`

/**
 * For a change that has no place of its own to say so, and answers whether it is saved. Once it is, what was said about
 * the same before isn't true any more.
 */
export function tellIfRefused(isSaved: boolean, about: Subject, message = translate('library.errorTitle')): boolean {
  if (isSaved) CustomToast.hide(about)
  else CustomToast.show({ type: 'error', message, about })
  return isSaved
}
