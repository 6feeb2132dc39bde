/*
 * Shows the birth date question as a date field that hands the confirmed date to `onChange`.
 */
import { translate } from '@/i18n'
import { DateField } from '@/ui'
import type { BirthDateInputProps } from './birthDateInputProps'

export const BirthDateInput = ({ onChange, ...date }: BirthDateInputProps) => (
  <DateField {...date} label={translate('tastara.onboardingV3.profileBirthDate.title')} onConfirm={onChange} />
)
