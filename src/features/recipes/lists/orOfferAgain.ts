import { isGone } from '@/core/rest'
import { translate } from '@/i18n'
import { CustomToast } from '@/ui'

/** What was typed lasts as long as this message, and the parent is doing something else by then. */
const SEEN_MS = 12_000

type Write = () => PromiseLike<{ error?: unknown }>

/** For a write whose form has closed: what the service refuses is told, and its action sends it once more. */
export async function orOfferAgain(write: Write): Promise<void> {
  const { error } = await write()
  if (!error) return
  if (isGone(error)) {
    CustomToast.show({ type: 'error', message: translate('common.isGone'), visibilityTime: SEEN_MS })
    return
  }
  CustomToast.show({
    type: 'error',
    message: translate('library.errorTitle'),
    visibilityTime: SEEN_MS,
    action: { text: translate('common.askAgain'), onPress: () => void orOfferAgain(write) },
  })
}
