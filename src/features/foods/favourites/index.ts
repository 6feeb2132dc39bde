export * from './bookmarksApi'
export * from './favouritesApi'
export { useFoodFavourites, useIsFavourite } from './useFoodFavourites'
