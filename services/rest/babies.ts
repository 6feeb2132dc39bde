/*
 * Lists, reads, creates, edits and removes the babies of an account. The baby itself is kept in
 * context.state.babies, while the account holds just its id, so making and removing a baby must
 * change both places. Creation and editing share one body schema in which each field may be
 * missing, and babyRecord builds the answer, with allergen progress worked out at the time of
 * reading.
 */
import { z } from 'zod'
import { declareAllergies } from '../changes/allergens'
import type { Context } from '../context'
import { allergensProgress, reportedAllergens } from '../derived/allergens'
import { type Baby, newBaby } from '../state/types'
import { anyBody, notFound, type Routes } from './routes'

const record = z.record(z.string(), z.unknown())
/**
 * Zod drops keys that are not listed here, so a body cannot set fields such as id or
 * orvantaVersion through the Object.assign below.
 */
const BabyWrite = z.object({
  name: z.string().optional(),
  dob: z.string().optional(),
  icon: z.string().optional(),
  theme: z.object({ colour: z.string().optional() }).optional(),
  onboarding: record.optional(),
  allergens: z.array(z.string()).optional(),
  dietary: z.array(z.string()).optional(),
})

const babyRecord = (baby: Baby) => ({
  id: baby.id,
  name: baby.name,
  dob: baby.dob,
  icon: baby.icon,
  theme: baby.theme,
  onboarding: baby.onboarding,
  allergens: baby.allergens,
  dietary: baby.dietary,
  allergensProgress: allergensProgress(baby),
  retryAllergensAvailable: reportedAllergens(baby),
  onboardingV2: baby.onboardingV2,
  readinessquiz: baby.readinessquiz,
})

export const babies = ({ forAccount, forBaby }: Routes, context: Context) => {
  forAccount.get('/v2/babies', ({ user }) => user.account.babyIds)

  forAccount.get('/v2/babies/data', ({ user }) =>
    user.account.babyIds.flatMap((id) => {
      // An id without a stored baby is left out of the list instead of failing the whole call.
      const baby = context.state.babies[id]
      return baby ? [{ id, name: baby.name, dob: baby.dob }] : []
    }),
  )

  forBaby.get('/v2/babies/:babyId', ({ baby }) => babyRecord(baby))

  forBaby.get('/v3/flags/:babyId', ({ baby }) => ({ orvantaVersion: baby.orvantaVersion }))

  forAccount.write('POST', '/v3/babies', BabyWrite, ({ user, body, now, newId }) => {
    const id = newId('baby')
    // The body is spread last, so given values win over the empty defaults.
    const baby = newBaby(id, { name: '', dob: '', ...body }, now)
    context.state.babies[id] = baby
    user.account.babyIds.push(id)
    return babyRecord(baby)
  })

  // Allergens and theme are taken out first so that Object.assign does not overwrite them. An
  // empty allergens list still counts as a declaration, unlike a missing one.
  forBaby.write('PUT', '/v2/babies/:babyId', BabyWrite, ({ baby, body: { theme, allergens, ...given }, ...at }) => {
    Object.assign(baby, given)
    if (allergens) declareAllergies(baby, allergens, at)
    if (theme?.colour) baby.theme = theme
  })

  forAccount.write('DELETE', '/v2/babies/:babyId', anyBody, ({ user, params: { babyId } }) => {
    // The search in the account's own list is also the check of ownership. It must stop at -1,
    // since splice would then remove the last baby of the account.
    const position = user.account.babyIds.indexOf(babyId)
    if (position < 0) throw notFound('baby', babyId)
    user.account.babyIds.splice(position, 1)
    delete context.state.babies[babyId]
  })
}
