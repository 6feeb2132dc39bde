import type { Baby, Occasion } from '../state/types'

/** What follows from any change by itself. */
export const settle = (_baby: Baby, _occasion: Occasion) => {}
