import { askAboutReactions } from '@/common/reactions/open/askAboutReactions'
import { store } from '@/core/store'
import { type TranslationKey, translate } from '@/i18n'
import { namesOfAllergens, reactionsTo } from '@/model/allergens'
import { CustomToast } from '@/ui'
import type { Objection } from './clearAllergens'

const words: Record<Objection['status'], TranslationKey> = {
  suspected: 'tastara.homeScreen.alertBanners.reaction.title',
  reactedAgain: 'tastara.recipesDisplayAllergenSeriesActions.newReaction',
  reported: 'tastara.recipesDisplayAllergenSeriesActions.reported',
  allergic: 'tastara.recipesDisplayAllergenSeriesActions.reported',
}

export const wordsOf = ({ status, allergens }: Objection): string =>
  translate(words[status], { allergens: namesOfAllergens(allergens) })

/** For a page that shows by itself how to go on. */
export const tellObjection = (objection: Objection) =>
  CustomToast.show({ type: 'warning', message: wordsOf(objection), about: 'objection' })

/** What a `QuestionSheet` shows in place of its own question after a reaction that nobody has judged yet. */
export function questionOfSuspects(babyId: string, allergens: readonly string[], close: () => void) {
  const objection = { status: 'suspected', allergens } as const
  return {
    title: wordsOf(objection),
    text: translate('tastara.homeScreen.alertBanners.reaction.description'),
    answer: translate('tastara.homeScreen.alertBanners.reaction.cta'),
    onAnswer() {
      close()
      const reactions = reactionsTo(allergens, store.getState().openReactions.byBaby[babyId]?.open ?? [])
      // One in a log that isn't stored yet can't be asked about.
      if (reactions.length > 0) askAboutReactions(babyId, reactions)
      else tellObjection(objection)
    },
  }
}
