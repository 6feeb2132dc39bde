/**
 * Devices keep answers of the services for a while. Raise this number whenever a component reads an answer otherwise
 * than before (the hosted searches' answers too): what earlier builds stored is then asked for anew. A test notices when
 * that may be so.
 */
export const ANSWERS_SHAPE = 1
