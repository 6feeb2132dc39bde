import type { TranslationKey } from '@/i18n'

/** Logs store the translated label, in the language in which it was picked. */
export type ReactionOption = { label: TranslationKey; value: TranslationKey }

const REACTIONS = [
  'vomiting',
  'stomachPain',
  'coughing',
  'shortnessOfBreath',
  'skinColorChange',
  'itching',
  'sneezing',
  'runnyNose',
  'swelling',
  'hives',
  'lethargy',
  'other',
] as const

export const getReactions = (): ReactionOption[] =>
  REACTIONS.map((reaction) => {
    const key = `reactions.option.${reaction}` as const
    return { label: key, value: key }
  })

/** Stored reactions as one text. */
export const getReactionsString = (reactions: readonly string[]): string => reactions.join(', ')
