import { whenNeeded } from '@/ui/loading/whenNeeded'

/** The player's code comes with the first video. */
export const Player = whenNeeded(async () => (await import('./Player')).Player)
