/*
 * Reads the two disclaimers from the site settings in the given language and turns them into HTML.
 * Both functions correct the locale, ask for their own document and pass the answer to
 * transformDisclaimer with the matching field. A failed request rejects, whereas missing text
 * gives data: null.
 */
import { itemsOf } from '@/model/records/collections'
import type { Maybe } from '@/model/records/maybe'
import { richTextHtmlWithNotes } from '@/model/records/richTextHtml'
import type { SiteSettingsAnswer } from './answers'
import { contentClient } from './client'
import { setCorrectLocaleString } from './locale'

type Language = { locale: Maybe<string> }

/** The HTML of a disclaimer, or null when the site settings hold none. */
export function transformDisclaimer(
  answer: Maybe<SiteSettingsAnswer>,
  field: 'appTermOfUse' | 'foodPreparationDisclaimer',
): string | null {
  // Settings without the field add nothing to the list, so its length counts the texts that exist.
  const texts = itemsOf(answer?.siteSettingsCollection).flatMap((settings) => settings[field] ?? [])
  // The last text wins: of [A, B] it is B.
  return texts.length > 0 ? richTextHtmlWithNotes(texts.at(-1)) : null
}

export async function apiGetDisclaimerGlobal({ locale: language }: Language) {
  const locale = setCorrectLocaleString(language)
  const answer = await contentClient.query((documents) => documents.QUERY_DISCLAIMER_GLOBAL, { locale })
  return { data: transformDisclaimer(answer, 'appTermOfUse') }
}

export async function apiGetDisclaimerFood({ locale: language }: Language) {
  const locale = setCorrectLocaleString(language)
  const answer = await contentClient.query((documents) => documents.QUERY_DISCLAIMER_FOOD, { locale })
  return { data: transformDisclaimer(answer, 'foodPreparationDisclaimer') }
}
