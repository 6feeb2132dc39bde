/** Phones draw their own dialogs. */
export const DialogHost = () => null
