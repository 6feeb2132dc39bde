/** Browsers turn with the device by themselves. */
export const allowRotation = (): (() => void) => () => {}
