import { navigate, Routes } from '@/core/navigation'
import type { SizedImage } from '@/model/records'

export interface ReactionRequest {
  /** The one food that the baby had; otherwise the allergens stand at the top. */
  food?: { title: string; image?: { sizes?: Partial<SizedImage['sizes']> } }
  /** What the baby may have reacted to, and what the parent can report as an allergy. */
  allergens?: readonly string[]
  /** As the log stores them. */
  reactions?: readonly string[]
}

export type AskedReactions = ReactionRequest & {
  /** The first answer counts. */
  answer: (reactions?: string[]) => void
}

let asked: AskedReactions | undefined

/**
 * Opens the reaction picker on top of the screen in use, and answers when the parent is back: with the whole new list,
 * or with nothing when they left it without one. Whoever closed a sheet for it presents the sheet again then.
 */
export const pickReactions = (request: ReactionRequest): Promise<string[] | undefined> =>
  new Promise((answer) => {
    asked = { ...request, answer }
    navigate(Routes.recipeAllergenReaction)
  })

/** For the picker: nothing when the app was started anew since, and nobody waits any more. */
export const askedReactions = (): AskedReactions | undefined => asked
