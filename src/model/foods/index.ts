export type { KnownFood } from './knownFood'
export * from './otherFood'
export { isOwnFood, type OpenedFood, ownFood, type PickedFood, storedIdOf, titleInAddress } from './ownFood'
