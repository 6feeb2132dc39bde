export { FoodIcon } from './FoodIcon'
export { FoodTile } from './FoodTile'
export { HorizontalFoodCardsCarousel } from './HorizontalFoodCardsCarousel'
export { LikeButton } from './LikeButton'
