export { CardStack } from './CardStack'
export { cardsInView } from './places'
export type { CardStackHandle } from './types'
export { useIsReachable } from './useIsReachable'
