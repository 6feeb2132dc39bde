export { InUse, isInUse } from './InUse'
export { whenQuiet } from './whenQuiet'
