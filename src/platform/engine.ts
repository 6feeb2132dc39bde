import 'expo'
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

const ask = globalThis.fetch

/** Libraries tell a lost connection from a refusal by the standard's kind of error, which the phones' own request doesn't throw. */
globalThis.fetch = async (address, options) => {
  try {
    return await ask(address, options)
  } catch (cause) {
    if (options?.signal?.aborted) throw new DOMException('The request was cancelled', 'AbortError')
    throw new TypeError('Network request failed', { cause })
  }
}
