export { Toggle } from './Toggle'
