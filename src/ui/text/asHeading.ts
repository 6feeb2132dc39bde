/** The page's own name, where the bar above it only says what kind of page it is. */
export const asPageTitle = { accessibilityRole: 'header', 'aria-level': 1 } as const

/** Lets a text count as a headline of the page, below its title. */
export const asHeading = (level: 2 | 3 | 4 | 5 | 6) => ({ accessibilityRole: 'header', 'aria-level': level }) as const
