/** How a button says that what it stands for is chosen. */
export const chosen = (isChosen: boolean | undefined) => ({ 'aria-selected': isChosen })
