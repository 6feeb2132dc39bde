export { SightRow } from './SightRow'
export { SnapRow } from './SnapRow'
export type { SnapHandle } from './types'
