/** Lets a text count as a headline of the page, below its title. */
export const asHeading = (level: 2 | 3 | 4 | 5 | 6) => ({ accessibilityRole: 'header', 'aria-level': level }) as const
