import { whenToPraise } from '@/common/reactions/answer'
import { MilestonePopup } from './MilestonePopup'
import type { MilestonePopupContent } from './popupContent'

export interface EarnedBadge {
  content: MilestonePopupContent
  /** Those that it speaks of: it invites to the next taste. */
  allergens: readonly string[]
}

/** Shows the first badge that says nothing but good of what the baby can eat, once that is known and disturbs nobody. */
export async function showBadge(babyId: string, since: number, badges: readonly EarnedBadge[]): Promise<void> {
  if (badges.length === 0) return
  const answerFor = await whenToPraise(babyId, since, true)
  const badge = badges.find(({ allergens }) => answerFor(allergens) === 'fine')
  if (badge) MilestonePopup.show(badge.content)
}
