import { reportAllergens } from '@/common/path/changeAllergens'
import { ReportQuestion, tellReported } from '@/common/path/ReportQuestion'
import { store } from '@/core/store'
import { translate } from '@/i18n'
import { type OpenReaction, suspectsOf } from '@/model/allergens'
import { useOpenSheet } from '@/ui'
import { reactionsAnswered } from './slice'

interface ReactionQuestionProps {
  babyId: string
  reactions: readonly OpenReaction[]
  /** Nobody has opened it: it follows a save. */
  isUnasked?: boolean
}

/** Asks whether logged reactions may be an allergy. Only one of the two answers ends the question, no closing of the sheet. */
export function ReactionQuestion({ babyId, reactions, isUnasked }: ReactionQuestionProps) {
  const { sheet, save, close } = useOpenSheet(translate('tastara.recipesDisplayAllergenSeriesActions.notReported'))
  const allergens = suspectsOf(reactions)
  return (
    <ReportQuestion
      {...sheet}
      canBeLeft={false}
      isUnasked={isUnasked}
      allergens={allergens}
      onAnswer={async () => {
        // The reactions are explained as soon as the allergies are known anew.
        if (await save(() => reportAllergens(babyId, allergens))) tellReported(allergens)
      }}
      onOther={() => {
        store.dispatch(reactionsAnswered({ babyId, names: reactions.map(({ name }) => name) }))
        close()
      }}
    />
  )
}
