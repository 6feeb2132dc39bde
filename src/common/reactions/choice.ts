import { type TranslationKey, translate } from '@/i18n'
import type { ReactionOption } from '@/model/reactions'

/**
 * Stored reactions as a picker with these options ticks them. It doesn't know those that were noted in the other language
 * or in the other experience: they stay on the log, in front of what is chosen.
 */
export function readReactions(
  options: readonly ReactionOption[],
  stored: readonly string[] = [],
): { chosen: TranslationKey[]; others: string[] } {
  const keys = new Map(options.map(({ label, value }) => [translate(label), value]))
  return {
    chosen: [...new Set(stored.flatMap((text) => keys.get(text) ?? []))],
    others: stored.filter((text) => !keys.has(text)),
  }
}

export const writeReactions = (chosen: readonly TranslationKey[], others: readonly string[]): string[] => [
  ...others,
  ...chosen.map((key) => translate(key)),
]
