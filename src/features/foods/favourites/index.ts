export * from './bookmarksApi'
export * from './favouritesApi'
export { useFavouriteIds, useFoodFavourites, useIsFavourite, useToggleFavourite } from './useFoodFavourites'
