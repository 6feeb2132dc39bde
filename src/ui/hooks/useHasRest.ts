import { useDrawnSoFar } from './useDrawnSoFar'

/**
 * False when a page is first drawn, so that its title and picture show at once, even when everything is known. What
 * follows doesn't wait for the long list below the page, which may still be drawing its rows.
 */
export const useHasRest = (): boolean => useDrawnSoFar(1, 0, 1) === 1
