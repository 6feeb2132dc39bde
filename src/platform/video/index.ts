export { allowRotation } from './rotation'
export { VideoView, type VideoViewProps } from './VideoView'
