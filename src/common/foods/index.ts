export { FoodIcon } from './FoodIcon'
export { FoodTile } from './FoodTile'
