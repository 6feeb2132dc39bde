import { reactionsNow } from '@/common/reactions/answer'
import { sourcesOf } from '@/common/reactions/answer/sources'
import { store } from '@/core/store'
import {
  type AllergenDisplayStatus,
  answerFor,
  getAllergenStatus,
  type NamedReaction,
  notAmong,
  nutsLeftOut,
  progressIn,
  type ReactionKnowledge,
  reactionsTo,
} from '@/model/allergens'
import { reportAllergens, type SaidOfAllergen, sayOfAllergen } from './reportAllergens'

function statusesOf(babyId: string) {
  const { skills, baby } = sourcesOf(store.getState(), babyId)
  return skills.data?.babyAllergens ?? progressIn(baby.data ?? {})
}

/** What speaks against some allergens, by how screens show it; "reactedAgain" to one that is an allergy already. */
export type Objection = {
  status: Extract<AllergenDisplayStatus, 'suspected' | 'reported' | 'allergic'> | 'reactedAgain'
  allergens: readonly string[]
}

function statusAgainst(
  babyId: string,
  allergen: string,
  reactions: ReactionKnowledge,
): Objection['status'] | undefined {
  const answer = answerFor([allergen], reactions, true)
  if (answer !== 'allergic') return answer === 'suspected' ? answer : undefined
  return getAllergenStatus(allergen, statusesOf(babyId), new Set()) === 'reported' ? 'reported' : answer
}

export function objectionTo(
  babyId: string,
  allergens: readonly string[],
  reactions: ReactionKnowledge,
  isAllergyConfirmed = false,
): Objection | undefined {
  const found = allergens.flatMap((allergen) => {
    const status = statusAgainst(babyId, allergen, reactions)
    return status && (status === 'suspected' || !isAllergyConfirmed) ? { allergen, status } : []
  })
  const status = found[0]?.status
  if (!status) return undefined
  return { status, allergens: found.flatMap((one) => (one.status === status ? one.allergen : [])) }
}

export type Cleared = 'saved' | 'refused' | Objection

/**
 * Calls allergens harmless or begins them anew. The other parent may have told of a reaction since the page was opened:
 * then nothing is written, and the answer is what the page has to show. One after another, as with reports.
 *
 * `confirmed`: the page has shown an allergy, and the parent says that it no longer holds, in spite of these reactions.
 */
export async function clearAllergens(
  babyId: string,
  allergens: readonly string[],
  status: Exclude<SaidOfAllergen, 'reported'>,
  confirmed?: readonly NamedReaction[],
): Promise<Cleared> {
  let since: number | undefined
  for (const allergen of allergens) {
    // Before each: on a slow line many take long.
    const reactions = await reactionsNow(babyId, { since })
    since = Date.now()
    if (!reactions) return 'refused'
    const objection = objectionTo(babyId, allergens, reactions, confirmed !== undefined)
    if (objection) return objection
    const { seen = [] } = store.getState().openReactions.byBaby[babyId] ?? {}
    const isNew = confirmed && reactionsTo([allergen], notAmong(confirmed, seen)).length > 0
    if (isNew) return { status: 'reactedAgain', allergens: [allergen] }
    // What counts as an allergy only because every other nut does would be cleared without anybody having said so.
    const isSaved =
      (await reportAllergens(babyId, nutsLeftOut(statusesOf(babyId)))) &&
      (await sayOfAllergen(babyId, allergen, status))
    if (!isSaved) return 'refused'
  }
  return 'saved'
}
