import { useEffect, useRef, useState } from 'react'
import { ReportQuestion, tellReported } from '@/common/path/ReportQuestion'
import { reportAllergens } from '@/common/path/reportAllergens'
import { store } from '@/core/store'
import { translate } from '@/i18n'
import { type OpenReaction, suspectsOf } from '@/model/allergens'
import { forgetRefusal, useOpenSheet } from '@/ui'
import { useLeftToAsk } from './asking'
import { reactionsAnswered } from './slice'

interface ReactionQuestionProps {
  babyId: string
  reactions: readonly OpenReaction[]
  /** Nobody has opened it: it follows a save. */
  isUnasked?: boolean
  /** After it has closed, with or without an answer. */
  onEnd?: (isAnswered: boolean) => void
}

/**
 * Asks whether logged reactions may be an allergy. Only one of the two answers ends the question, no closing of the sheet. It
 * closes by itself once nothing is left to ask: on another phone all is judged, or the logs are gone.
 */
export function ReactionQuestion({ babyId, reactions, isUnasked, onEnd }: ReactionQuestionProps) {
  const { name, sheet, save, close } = useOpenSheet(
    translate('tastara.recipesDisplayAllergenSeriesActions.notReported'),
  )
  const { unjudged, left } = useLeftToAsk(name, babyId, reactions)
  /** What the parent has begun to report stays until that is saved, whatever becomes of the logs. */
  const [reported, setReported] = useState<readonly OpenReaction[]>()
  const last = useRef(reactions)
  const asked = reported ?? (left.length > 0 ? left : last.current)
  const allergens = suspectsOf(asked)
  const isAnswered = useRef(false)
  useEffect(() => {
    last.current = asked
    if (!reported && left.length === 0) close()
  })
  return (
    <ReportQuestion
      {...sheet}
      canBeLeft={false}
      isUnasked={isUnasked}
      allergens={allergens}
      onAnswer={async () => {
        setReported(asked)
        // The reactions are explained as soon as the allergies are known anew.
        const report = async () => {
          isAnswered.current = await reportAllergens(babyId, allergens)
          return isAnswered.current
        }
        if (await save(report)) tellReported(allergens)
      }}
      onOther={() => {
        store.dispatch(reactionsAnswered({ babyId, reactions: asked }))
        isAnswered.current = true
        forgetRefusal(name)
        close()
      }}
      onDismiss={() => {
        sheet.onDismiss()
        onEnd?.(isAnswered.current || unjudged.length === 0)
      }}
    />
  )
}
