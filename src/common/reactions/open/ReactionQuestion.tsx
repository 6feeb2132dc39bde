import { useRef } from 'react'
import { ReportQuestion, tellReported } from '@/common/path/ReportQuestion'
import { reportAllergens } from '@/common/path/reportAllergens'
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
  /** After it has closed, with or without an answer. */
  onEnd?: (isAnswered: boolean) => void
}

/** Asks whether logged reactions may be an allergy. Only one of the two answers ends the question, no closing of the sheet. */
export function ReactionQuestion({ babyId, reactions, isUnasked, onEnd }: ReactionQuestionProps) {
  const { sheet, save, close } = useOpenSheet(translate('tastara.recipesDisplayAllergenSeriesActions.notReported'))
  const allergens = suspectsOf(reactions)
  const isAnswered = useRef(false)
  return (
    <ReportQuestion
      {...sheet}
      canBeLeft={false}
      isUnasked={isUnasked}
      allergens={allergens}
      onAnswer={async () => {
        // The reactions are explained as soon as the allergies are known anew.
        const report = async () => {
          isAnswered.current = await reportAllergens(babyId, allergens)
          return isAnswered.current
        }
        if (await save(report)) tellReported(allergens)
      }}
      onOther={() => {
        store.dispatch(reactionsAnswered({ babyId, names: reactions.map(({ name }) => name) }))
        isAnswered.current = true
        close()
      }}
      onDismiss={() => {
        sheet.onDismiss()
        onEnd?.(isAnswered.current)
      }}
    />
  )
}
