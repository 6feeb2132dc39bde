import { whenNeeded } from '@/core/whenNeeded'

export { askVideoService, posterOf } from './resolveVideo'
export type { VideoPlayerProps } from './VideoPlayer'

/** Plays a video of the video service inside a page. */
export const VideoPlayer = whenNeeded(async () => (await import('./VideoPlayer')).VideoPlayer)
