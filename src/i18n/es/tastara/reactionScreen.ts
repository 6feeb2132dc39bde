/*
 * Emergency instructions in Spanish for a severe allergic reaction, cut into fragments so that
 * parts of the sentence can be styled differently.
 */
import type { reactionScreen as english } from '../../en/tastara/reactionScreen'

/**
 * The fragments read as one sentence in the order written here, so a change to one must still fit
 * its neighbours in grammar. The trailing spaces keep words apart where the fragments meet.
 */
export const reactionScreen: typeof english = {
  description1Start: 'Si tu bebé tiene un síntoma grave o varios síntomas de una',
  allergicReaction: 'reacción alérgica ',
  description1Middle: 'en este momento, llama ',
  description1Bold: 'de inmediato al servicio de emergencias ',
  description1End: 'y pide una ambulancia con ',
  description1EndRed: 'epinefrina (adrenalina).',
}
