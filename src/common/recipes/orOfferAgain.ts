import { translate } from '@/i18n'
import { CustomToast } from '@/ui'

type Write = () => PromiseLike<{ error?: unknown }>

/** For a write whose form has closed: what the service refuses is told, and a tap sends it once more. */
export async function orOfferAgain(write: Write): Promise<void> {
  const { error } = await write()
  if (!error) return
  CustomToast.show({
    type: 'error',
    text1: translate('library.errorTitle'),
    text2: translate('common.askAgain'),
    onPress: () => {
      CustomToast.hide()
      void orOfferAgain(write)
    },
  })
}
