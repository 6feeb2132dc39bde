import { type TranslationKey, translate, useLanguage } from '@/i18n'
import { mayContainAllergen } from '@/model/allergens'
import type { KnownFood } from '@/model/foods'
import { translateAge } from '@/model/records'

export type FoodFacts = NonNullable<KnownFood['attributes']>

type Row = { label: TranslationKey; value: string }

const yesOrNo = (isYes: boolean) => translate(isYes ? 'common.yes' : 'common.no')

/** What parents ask first about a food. The age is empty where editors left it out. */
export function useFactRows(facts: FoodFacts): [age: Row, ...others: Row[]] {
  const { age = '', ironRich } = facts
  const language = useLanguage()
  // Search results write "6 months +", pages "6 months": the row shouldn't change when the page arrives.
  const from = age.replace(/ \+$/, '')
  return [
    { label: 'common.ageSuggestion', value: language === 'es' ? translateAge(from) : from },
    { label: 'common.commonAllergen', value: yesOrNo(mayContainAllergen({ attributes: facts })) },
    { label: 'common.ironRich', value: yesOrNo(ironRich === true) },
  ]
}
