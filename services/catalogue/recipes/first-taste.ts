import type { Pair } from '../foods/facts'

/** The last step of every meal that introduces an allergen. */
export const FIRST_TASTE: Pair = [
  'The first time, offer a taste on the tip of a spoon and wait 10 minutes. If all is well, let baby eat as much as they like, and keep an eye on them for the next two hours.',
  'La primera vez, ofrece una pizca en la punta de la cuchara y espera 10 minutos. Si todo va bien, deja que coma lo que quiera y observa a tu bebé durante las dos horas siguientes.',
]
