import { navigate, Routes } from '@/core/navigation'
import type { SizedImage } from '@/model/records'

export interface ReactionRequest {
  /** Whose log it is, for a sheet: another baby may be the active one by then. */
  babyId?: string
  /** The one food that the baby had; otherwise the allergens stand at the top. */
  food?: { title: string; image?: { sizes?: Partial<SizedImage['sizes']> } }
  /** What the baby may have reacted to, and what the parent can report as an allergy. */
  allergens?: readonly string[]
  /** As the log stores them. */
  reactions?: readonly string[]
  /** Answers whether the choice is stored: the picker stays until it is, and comes back to whoever left it. */
  save?: (reactions: string[]) => Promise<boolean>
}

export type OpenRequest = ReactionRequest & {
  /** The first answer counts. */
  answer: (reactions?: string[]) => void
}

/** What the picker in front was opened with. */
let inFront: OpenRequest | undefined

type Picker = typeof Routes.recipeAllergenReaction | typeof Routes.reactionsModal

function open(picker: Picker, request: OpenRequest) {
  inFront = request
  navigate(picker)
}

const ask = (picker: Picker, request: ReactionRequest) =>
  new Promise<string[] | undefined>((answer) => open(picker, { ...request, answer }))

/**
 * Opens the reaction picker on top of the screen in use, and answers when the parent leaves it: with the whole new list,
 * or with nothing when they chose none.
 */
export const pickReactions = (request: ReactionRequest) => ask(Routes.recipeAllergenReaction, request)

/** For the picker: brings back a choice that was refused when the parent had left. */
export const comeBackToReactions = (request: OpenRequest) => open(Routes.recipeAllergenReaction, request)

/** The same with the options of the older experience, of which none is an answer too: an empty list. */
export const pickOlderReactions = (reactions: readonly string[]) => ask(Routes.reactionsModal, { reactions })

/** The way back takes this long. A sheet presented on it would be closed by it. */
const WAY_BACK = 300

export const wayBack = () => new Promise((resolve) => setTimeout(resolve, WAY_BACK))

/** The same for a sheet that gave way to the picker: it answers when the sheet can be presented again. */
export async function pickReactionsForSheet(request: ReactionRequest): Promise<string[] | undefined> {
  const reactions = await pickReactions(request)
  await wayBack()
  return reactions
}

/** For the picker: nothing when the app was started anew since, and nobody waits any more. */
export const openRequest = (): OpenRequest | undefined => inFront
