import { Mutex } from 'async-mutex'

const turn = new Mutex()

/**
 * For what the service takes only whole: `work` reads it right before it writes, so that it changes nothing that the
 * other parent has changed since it was shown. No two of them overlap, or the second would undo the first.
 */
export const inTurn = <Answer>(work: () => Promise<Answer>): Promise<Answer> => turn.runExclusive(work)
