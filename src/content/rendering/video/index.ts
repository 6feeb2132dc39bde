export { askVideoService, posterOf } from './resolveVideo'
export { VideoCaption } from './VideoCaption'
export { VideoPlayer, type VideoPlayerProps } from './VideoPlayer'
