import { whenNeeded } from '@/ui/loading/whenNeeded'

/** Plays a video of the video service inside a page. */
export const VideoPlayer = whenNeeded(async () => (await import('./VideoPlayer')).VideoPlayer)
