import { useEffect, useState } from 'react'
import type { Known } from '../known'
import { untilAnswered } from './retrying'

/** The answer to a question that no cache keeps for the screens. `ask` has to stay the same as long as the question does. */
export function useAnswer<Answer>(ask: () => Promise<Answer>): Known<Answer> {
  const [seen, setSeen] = useState<{ ask: typeof ask; answer: Known<Answer> }>()
  useEffect(
    () =>
      untilAnswered(
        ask,
        (data) => setSeen({ ask, answer: { state: 'known', data } }),
        (retry) => setSeen({ ask, answer: { state: 'failed', retry } }),
      ),
    [ask],
  )
  return seen?.ask === ask ? seen.answer : { state: 'loading' }
}
