/*
 * Takes what a parent says about an allergen and turns it into a change on the baby. Reports go
 * through reportAllergen together with the rest of the call's context, while "tolerated" and
 * "retry" only set a status through markAllergen. An id is checked before anything is changed. The
 * guard against allergies also lives here, and the chapter calls use it before they start a
 * series.
 */
import { z } from 'zod'
import { serieById, skillById } from '../catalogue'
import { allergenId, allergenOfSerie, isAllergen } from '../catalogue/allergens'
import { markAllergen, reportAllergen } from '../changes/allergens'
import { allergicTo } from '../derived/allergens'
import type { Baby } from '../state/types'
import { HttpError, lookUp, type Routes, success } from './routes'

/**
 * The transform runs while the body is parsed, so handlers receive the mapped id and not the text
 * that was sent. It does not prove that the allergen exists, which is why handlers still ask
 * isAllergen.
 */
const AllergenBody = z.object({ allergen: z.string().transform(allergenId) })

/** What the baby is allergic to gets onto no path, also when a report has only just come from another phone. */
export const refuseAllergic = (baby: Baby, type: 'food' | 'recipe' | 'serie', ids: string[]) => {
  // Stops at the first match, so the message names one id even if several are refused. An empty
  // list passes.
  const refused = ids.find(allergicTo(baby)[type])
  if (refused) throw new HttpError(409, `The baby is allergic to ${refused}.`)
}

/** What parents say about allergens: a reaction, none, or that they try again. */
export const allergens = ({ forBaby }: Routes) => {
  forBaby.write(
    'POST',
    '/v3/orvanta/:babyId/skills/:skillId/report-allergen',
    z.object({ serieId: z.string() }),
    ({ baby, params, body: { serieId }, ...at }) => {
      // The skill is looked up but does not decide what is reported: the allergen comes from the
      // series.
      lookUp(skillById, 'skill', params.skillId)
      lookUp(serieById, 'series', serieId)
      reportAllergen(baby, allergenOfSerie(serieId), at)
      return { ...success, serieId }
    },
  )

  const knownAllergen = (id: string) => {
    if (!isAllergen(id)) throw new HttpError(400, `There is no allergen ${id}.`)
  }

  forBaby.write(
    'POST',
    '/v3/orvanta/:babyId/mark-allergen-reported',
    AllergenBody,
    ({ baby, body: { allergen }, ...at }) => {
      knownAllergen(allergen)
      reportAllergen(baby, allergen, at)
      return { ...success, allergen }
    },
  )

  forBaby.write('POST', '/v3/orvanta/:babyId/mark-allergen-tolerated', AllergenBody, ({ baby, body: { allergen } }) => {
    knownAllergen(allergen)
    markAllergen(baby, allergen, 'done')
    return { ...success, allergen }
  })

  for (const version of ['v1', 'v3'] as const) {
    forBaby.write(
      'POST',
      `/${version}/orvanta/:babyId/retry-allergen`,
      AllergenBody,
      ({ baby, body: { allergen } }) => {
        // An unknown allergen gets an ordinary answer with success false here, not the 400 of the
        // two calls above.
        if (!isAllergen(allergen)) return { success: false, message: `There is no allergen ${allergen}.`, allergen }
        markAllergen(baby, allergen, 'not-started')
        return { ...success, allergen }
      },
    )
  }
}
