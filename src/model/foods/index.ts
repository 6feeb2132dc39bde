export type { KnownFood } from './knownFood'
export * from './otherFood'
export { isOwnFood, type OpenedFood, openedFood, ownFood, type PickedFood, storedIdOf } from './ownFood'
