import { translate, useLanguage } from '@/i18n'
import { DateWheels } from '@/platform/dialogs/DateWheels'
import type { BirthDateInputProps } from './birthDateInputProps'

/** The wheels stand on the page itself: a dialog would only bring the same ones. */
export const BirthDateInput = (date: BirthDateInputProps) => (
  <DateWheels
    {...date}
    locale={useLanguage() === 'es' ? 'es-ES' : 'en-US'}
    label={translate('tastara.onboardingV3.profileBirthDate.title')}
  />
)
