export { CardStack } from './CardStack'
export type { CardStackHandle } from './types'
export { useIsReachable } from './useIsReachable'
