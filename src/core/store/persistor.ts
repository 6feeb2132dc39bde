import type { Persistor } from 'redux-persist'
import { withTimeout } from '@/platform/withTimeout'

const WRITING_MS = 1000

/** Writes answers later than the rest; until then they wait in it. */
type AnswerWriter = { flush: () => Promise<void>; drop: () => void }

let current: { state: Persistor; answers: AnswerWriter } | undefined

export const providePersistor = (state: Persistor, answers: AnswerWriter) => {
  current = { state, answers }
}

/** What the rest of the app may do with the stored state. */
export const persistor = {
  /** Writes at once what would be written soon. A page that is being left doesn't wait, so both begin before either ends. */
  async flush(): Promise<void> {
    await Promise.all([current?.state.flush(), current?.answers.flush()])
  },
  /**
   * Once all but the cached answers is written, for what must be there before a request leaves. A device that can't write
   * must not keep the parent waiting, so it ends soon in any case.
   */
  async written(): Promise<void> {
    await withTimeout(Promise.resolve(current?.state.flush()), WRITING_MS).catch(() => {})
  },
  /** Nothing of this run is written any more: what is stored belongs to another. */
  stop(): void {
    current?.state.pause()
    current?.answers.drop()
  },
  purge: async (): Promise<void> => {
    await current?.state.purge()
  },
}
