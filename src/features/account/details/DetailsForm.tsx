import type { ReactNode } from 'react'
import { ErrorMessage, Text, tw } from '@/ui'
import { PasswordPage, SubmitButton } from '../password/parts'
import { SuccessMessage } from './SuccessMessage'

/** How the last attempt to save went. */
export type Outcome = { error?: string; success?: string }

interface DetailsFormProps {
  label: string
  outcome: Outcome
  submitLabel: string
  onSubmit: () => void
  children: ReactNode
}

/** What both forms of the account share: a label over the fields, the outcome below them and the button that saves. */
export const DetailsForm = ({ label, outcome, submitLabel, onSubmit, children }: DetailsFormProps) => (
  <PasswordPage>
    <Text text={label.toUpperCase()} style={tw('font-sofia-medium text-xs text-gray-300')} />
    {children}
    {outcome.error ? <ErrorMessage error={outcome.error} /> : null}
    {outcome.success ? <SuccessMessage message={outcome.success} /> : null}
    <SubmitButton label={submitLabel} width={180} onPress={onSubmit} />
  </PasswordPage>
)
