export { OpenSheets, openSheet, useOpenSheet } from './openSheet'
export { useSave } from './useSave'
