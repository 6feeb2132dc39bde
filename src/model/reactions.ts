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

const option = (key: TranslationKey): ReactionOption => ({ label: key, value: key })

export const getReactions = (): ReactionOption[] => REACTIONS.map((reaction) => option(`reactions.option.${reaction}`))

/** The reactions of the current experience, the severe ones in front. */
export const reactionOptionsV3: readonly ReactionOption[] = (
  [
    'shortnessOfBreath',
    'repetitiveCough',
    'paleOrBluishSkin',
    'swellingOfFace',
    'widespreadHives',
    'repetitiveVomitingDiarrhea',
    'lethargyLimp',
    'itchyOrRunnyNoseSneezing',
    'itchyMouth',
    'mildItching',
    'mildNausea',
    'singleEpisodeOfVomiting',
  ] as const
).map((reaction) => option(`tastara.reactions.option.${reaction}`))

/** Stored reactions as one text. */
export const getReactionsString = (reactions: readonly string[]): string => reactions.join(', ')
