/** The home stays open for days: without asking anew it would go on showing what was meant for the first of them. */
export const A_DAY_OPEN = { pollingInterval: 3_600_000 }
