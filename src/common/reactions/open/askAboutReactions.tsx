import type { OpenReaction } from '@/model/allergens'
import { openSheet } from '@/ui'
import { whenNeeded } from '@/ui/loading/whenNeeded'

const ReactionQuestion = whenNeeded(async () => (await import('./ReactionQuestion')).ReactionQuestion)

/** Opens the sheet that asks whether reactions may be an allergy; `isUnasked` when no parent has pressed for it. */
export function askAboutReactions(babyId: string, reactions: readonly OpenReaction[], isUnasked = false): void {
  if (reactions.length === 0) return
  const name = `reactions ${reactions.map((reaction) => reaction.name).join()}`
  openSheet(name, <ReactionQuestion babyId={babyId} reactions={reactions} isUnasked={isUnasked} />)
}
