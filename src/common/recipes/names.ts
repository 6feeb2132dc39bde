/** Lists stand on small cards and buttons. */
export const LONGEST_NAME = 20
