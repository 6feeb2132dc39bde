import type { Persistor } from 'redux-persist'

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
  /** The same without the cached answers, which take longer: for what has to be there before the app goes on. */
  async flushSettings(): Promise<void> {
    await current?.state.flush()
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
