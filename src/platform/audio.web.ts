/** Browsers have no silent switch. */
export const playInSilentMode = async (): Promise<void> => {}
