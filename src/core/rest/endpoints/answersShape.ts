/**
 * Devices keep answers of the services for a day. Raise this number when the code can't use what earlier builds stored (of
 * the hosted searches too): it is then asked for anew. A test notices when that may be so.
 */
export const ANSWERS_SHAPE = 4
