/*
 * Turns a baby's record and its open reactions into the rows of the allergen list, the common ones
 * first.
 */
import { translate } from '@/i18n'
import {
  ALLERGENS,
  allergiesOf,
  getAllergenStatus,
  nameOfAllergen,
  type OpenReaction,
  reactedToBeyond,
  statusesIn,
  suspectsOf,
  toAllergenId,
} from '@/model/allergens'
import type { BabyRecord } from '@/model/babies'

/**
 * Ids don't depend on the language and are worked out once. Names are translated in each call, so
 * they follow a change of language.
 */
const listed = ALLERGENS.map((allergen) => ({ ...allergen, id: toAllergenId(allergen.name) }))

/** The common allergens, and what else the baby has reacted to. */
export function rowsOf(baby: BabyRecord, reactions: readonly OpenReaction[]) {
  const statuses = statusesIn(baby)
  const suspects = allergiesOf(suspectsOf(reactions))
  const others = reactedToBeyond(
    listed.map(({ id }) => id),
    statuses,
    suspects,
  )
  const rows = [
    ...listed.map(({ id, translationKey, imageUrl }) => ({ id, name: translate(translationKey), picture: imageUrl })),
    ...others.map((id) => ({ id, name: nameOfAllergen(id), picture: undefined })),
  ]
  return rows.map((row) => {
    // The row shows 'allergic' as 'reported', but `canRetry` looks at the status before that
    // change: 'allergic' may always be retried, 'reported' only if the record lists the id.
    const status = getAllergenStatus(row.id, statuses, suspects)
    return {
      ...row,
      status: status === 'allergic' ? 'reported' : status,
      open: reactions.filter(({ allergens }) => allergens.includes(row.id)),
      canRetry: status === 'allergic' || (status === 'reported' && baby.retryAllergensAvailable?.includes(row.id)),
    } as const
  })
}
