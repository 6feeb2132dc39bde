/*
 * Wraps a send in a busy flag and keeps whether the last one was refused.
 */
import { useState } from 'react'
import { useBusy } from '@/ui'

export function useSave(refusal: string, _leaving: { name: string; comeBack: () => void }) {
  const [hasFailed, setFailed] = useState(false)
  const [isSaving, run] = useBusy(async (send: () => Promise<boolean>, done: (isStored: boolean) => void) => {
    const isStored = await send()
    setFailed(!isStored)
    done(isStored)
  })
  return {
    isSaving,
    failure: hasFailed && refusal,
    // The promise's resolver travels along as done, so callers get the outcome after the failure
    // is set or cleared.
    save: (send: () => Promise<boolean>) => new Promise<boolean>((done) => run(send, done)),
  }
}
