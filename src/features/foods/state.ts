export { bookmarksApi } from './favourites/bookmarksApi'
export { bookmarksMiddleware } from './favourites/bookmarksMiddleware'
export { favouritesApi } from './favourites/favouritesApi'
