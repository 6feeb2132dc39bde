export { OpenSheets, onGivenUp, openSheet, renewSheet, useOpenSheet } from './openSheet'
export { forgetRefusal, type Outcome, startSave, stateOf as stateOfSave } from './saves'
export { useIsInSight, useSave, useStateOfSave } from './useSave'
