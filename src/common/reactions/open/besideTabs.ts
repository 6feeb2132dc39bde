import { whenNeeded } from '@/ui/loading/whenNeeded'

/** Stands beside the tabs. */
export const ReactionKeeper = whenNeeded(async () => (await import('./ReactionKeeper')).ReactionKeeper)
