export { useFavouriteIds, useFoodFavourites, useIsFavourite, useToggleFavourite } from './useFoodFavourites'
