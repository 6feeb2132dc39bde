import { BabyNotKnown } from '@/common/babies'
import type { Known } from '@/core/rest'
import { PATIENCE } from './certaintyAt'
import { useReactions } from './useReactions'

interface ReactionsNotKnownProps {
  ofBaby?: string
  /** Where more has to be known than the reactions. */
  needs?: Known<unknown>
}

/** Stands above what invites to food, praises it or buys it, while nobody can tell the latest reactions. */
export function ReactionsNotKnown({ ofBaby, needs }: ReactionsNotKnownProps) {
  const { doubt } = useReactions(ofBaby)
  const answer = needs ?? doubt
  // What isn't late yet would push the page down for a moment.
  return answer ? <BabyNotKnown what="reactions" answer={answer} patience={doubt ? undefined : PATIENCE} /> : null
}
