/** A phone runs the app once. */
export const tellOtherTabs = (): void => {}

export const onNewSession = (_prepare: () => void) => (): void => {}
