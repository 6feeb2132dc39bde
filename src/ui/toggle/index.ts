export { smallTick } from './smallTick'
export { Toggle } from './Toggle'
