/**
 * Marks a chosen button on the web as a pressed toggle.
 */
export const chosen = (isChosen: boolean | undefined) => ({ 'aria-pressed': isChosen })
