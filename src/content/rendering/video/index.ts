export { getVimeoThumbnailFallback, getVimeoVideoInfo } from './resolveVideo'
export { VideoPlayer } from './VideoPlayer'
