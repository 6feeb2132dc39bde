import { captureException } from '@/core/reports'

/** Patient, so that a service in trouble isn't held down by those who wait for it. */
const FIRST_PAUSE = 4_000
const LONGEST_PAUSE = 120_000

const waiting = new Set<() => void>()

/** What has failed is worth another try: the connection is back, or the parent looks again. */
export function retryNow(): void {
  for (const tryNow of [...waiting]) tryNow()
}

/** Repeats what has failed at growing intervals, and whenever `retryNow` says so, until it is stopped. Never twice at once. */
export function keepRetrying(ask: () => unknown): () => void {
  let pause = FIRST_PAUSE
  let timer: ReturnType<typeof setTimeout>
  let isAsking = false

  const wait = () => {
    timer = setTimeout(tryAgain, pause)
    pause = Math.min(2 * pause, LONGEST_PAUSE)
  }
  const tryAgain = async () => {
    isAsking = true
    try {
      await ask()
    } catch {
      // It is asked again all the same.
    }
    isAsking = false
    if (waiting.has(tryNow)) wait()
  }
  const tryNow = () => {
    pause = FIRST_PAUSE
    // One that is under way may have been lost with the connection; the next follows it soon.
    if (isAsking) return
    clearTimeout(timer)
    void tryAgain()
  }

  waiting.add(tryNow)
  wait()
  return () => {
    waiting.delete(tryNow)
    clearTimeout(timer)
  }
}

/** Asks now, and goes on asking as long as that fails, of which it tells once. Returns how to give up. */
export function untilAnswered<Answer>(
  ask: () => Promise<Answer>,
  onAnswer?: (answer: Answer) => void,
  onFailure?: (retry: () => Promise<void>) => void,
): () => void {
  let stop: (() => void) | undefined
  let isOver = false

  const end = () => {
    isOver = true
    stop?.()
  }
  const attempt = (): Promise<void> =>
    ask().then(
      (answer) => {
        if (isOver) return
        end()
        onAnswer?.(answer)
      },
      (reason) => {
        if (isOver || stop) return
        stop = keepRetrying(attempt)
        // Refusals of a service come as plain records and say nothing new.
        if (reason instanceof Error) captureException(reason)
        onFailure?.(attempt)
      },
    )

  void attempt()
  return end
}
