export { apiSlice, TAG_TYPES, TRACKED_TAGS } from './apiSlice'
export { path } from './path'
