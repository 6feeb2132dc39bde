import type { OpenReaction } from '@/model/allergens'
import { openSheet, renewSheet } from '@/ui'
import { whenNeeded } from '@/ui/loading/whenNeeded'
import { takeOver } from './asking'

const ReactionQuestion = whenNeeded(async () => (await import('./ReactionQuestion')).ReactionQuestion)

const nameOf = (reactions: readonly OpenReaction[]) => `reactions ${reactions.map(({ name }) => name).join()}`

/** Opens the sheet that asks whether reactions may be an allergy; `isUnasked` when no parent has pressed for it. */
export function askAboutReactions(babyId: string, reactions: readonly OpenReaction[], isUnasked = false): void {
  if (reactions.length === 0) return
  const name = nameOf(reactions)
  takeOver(name, reactions)
  openSheet(name, <ReactionQuestion babyId={babyId} reactions={reactions} isUnasked={isUnasked} />)
}

/** The same for what can't go on before that is said. Answers whether the parent has said it. */
export const untilJudged = (babyId: string, reactions: readonly OpenReaction[]): Promise<boolean> =>
  new Promise((end) => {
    const name = `first ${nameOf(reactions)}`
    const question = <ReactionQuestion babyId={babyId} reactions={reactions} isUnasked onEnd={end} />
    takeOver(name, reactions)
    // One that was closed after a refused report is there still, and would answer whoever asked then.
    renewSheet(name, question)
    openSheet(name, question)
  })
