import { useState } from 'react'
import { translate, useLanguage } from '@/i18n'
import { DateWheels } from '@/platform/dialogs/DateWheels'
import type { BirthDateInputProps } from './birthDateInputProps'

/** The wheels stand on the page itself: a dialog would only bring the same ones. */
export function BirthDateInput({ value, ...date }: BirthDateInputProps) {
  const [today] = useState(() => new Date())
  return (
    <DateWheels
      {...date}
      value={value ?? today}
      locale={useLanguage() === 'es' ? 'es-ES' : 'en-US'}
      label={translate('tastara.onboardingV3.profileBirthDate.title')}
    />
  )
}
