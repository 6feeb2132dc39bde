export { OpenSheets, onGivenUp, openSheet, renewSheet, useOpenSheet } from './openSheet'
export { startSave } from './saves'
export { useIsInSight, useSave, useStateOfSave } from './useSave'
