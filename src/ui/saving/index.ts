export { OpenSheets, onGivenUp, openSheet, renewSheet, useOpenSheet } from './openSheet'
export { type Outcome, startSave } from './saves'
export { useIsInSight, useSave, useStateOfSave } from './useSave'
