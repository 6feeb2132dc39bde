import 'react-native-get-random-values'
import { decode, encode } from 'base-64'

/** What browsers have and the phones' engine lacks, or has only since lately. Much reads it while it loads, so the entry imports this file first. */
globalThis.atob ??= decode
globalThis.btoa ??= encode
AbortSignal.abort ??= (reason?: unknown) => {
  const controller = new AbortController()
  controller.abort(reason)
  return controller.signal
}
