import { Mutex } from 'async-mutex'
import { useSyncExternalStore } from 'react'
import { keepAsking, onboardingV3Api } from '@/core/rest'
import { selectActiveBabyId, store } from '@/core/store'
import type { OnboardingAnswersUpdate } from '@/model/babies'
import { watched } from '@/platform/watched'

interface Answers {
  babyId: string
  data: OnboardingAnswersUpdate
}

/**
 * What was answered and isn't stored yet. It goes out as one, together with the screen that follows: a questionnaire
 * that is left before that goes on at the first answer that is missing.
 */
const unsaved = watched<Answers | undefined>(undefined)
const turn = new Mutex()
let stopRepeating: (() => void) | undefined

/** One at a time, or a late answer would bring an earlier screen back. */
export const sendUnsaved = () =>
  turn.runExclusive(async (): Promise<{ error?: unknown }> => {
    const answers = unsaved.get()
    // Whoever left the questionnaire for another baby, or signed out, is asked again.
    if (answers && selectActiveBabyId(store.getState()) === answers.babyId) {
      const { error } = await store.dispatch(
        onboardingV3Api.endpoints.updateOnboarding.initiate(answers, { track: false }),
      )
      if (error) return { error }
    }
    if (unsaved.get() === answers) unsaved.set(undefined)
    stopRepeating?.()
    stopRepeating = undefined
    return {}
  })

/** Answers once the first try has ended. What was refused goes out again by itself, and with the next answer. */
export async function saveAnswers({ babyId, data }: Answers): Promise<{ error?: unknown }> {
  const open = unsaved.get()
  unsaved.set({ babyId, data: { ...(open?.babyId === babyId && open.data), ...data } })
  const result = await sendUnsaved()
  if (result.error) stopRepeating ??= keepAsking(sendUnsaved)
  return result
}

export const useAreAnswersStored = (): boolean => !useSyncExternalStore(unsaved.subscribe, unsaved.get)
