export { VideoPlayer } from './VideoPlayer'
