export { SnapRow } from './SnapRow'
export type { SnapHandle } from './types'
