export * from './amounts'
export type { ShoppingListSelectedItem } from './picked'
