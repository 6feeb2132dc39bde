import { useDrawnLater } from './useDrawnLater'

/**
 * False when a page is first drawn, so that its title and picture show at once, even when everything is known.
 */
export const useHasRest = (): boolean => useDrawnLater(true, false)
