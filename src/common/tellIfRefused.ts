import { translate } from '@/i18n'
import { CustomToast } from '@/ui'

/** For a heart, a mark or a removal, which has no place of its own to say so. */
export const tellIfRefused = (isSaved: boolean): void => {
  if (!isSaved) CustomToast.show({ type: 'error', text1: translate('library.errorTitle') })
}
