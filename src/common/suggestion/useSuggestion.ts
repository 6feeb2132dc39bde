/*
 * Holds the text and the progress of one suggestion for both forms and passes it to
 * sendSuggestion. Progress goes from 'writing' to 'sending' and then to 'sent', or back to
 * 'writing' on failure.
 */
import { useState } from 'react'
import { translate } from '@/i18n'
import { CustomToast, ErrorHandler } from '@/ui'
import { type Suggestion, sendSuggestion } from './sendSuggestion'

export interface SuggestionProps extends Omit<Suggestion, 'suggestion'> {
  onSubmitError?: (error: unknown) => void
}

/** What a parent types and sends once. A refusal is told and leaves the text, to be sent again. */
export function useSuggestion({ onSubmitError, ...about }: SuggestionProps, onSent?: () => void) {
  const [text, setText] = useState('')
  const [progress, setProgress] = useState<'writing' | 'sending' | 'sent'>('writing')

  async function submitSuggestion() {
    setProgress('sending')
    CustomToast.hideFailures()
    try {
      await sendSuggestion({ ...about, suggestion: text })
      setProgress('sent')
      onSent?.()
    } catch (error) {
      // Makes the button usable again. Unchanged text sent again keeps its first timestamp,
      // because sendSuggestion forgets it only after success.
      setProgress('writing')
      ErrorHandler({ error, text1: translate('library.errorTitle') })
      onSubmitError?.(error)
    }
  }

  return { text, setText, progress, submitSuggestion }
}
