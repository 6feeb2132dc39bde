import type { TextInputProps } from 'react-native'

/**
 * For a field of several lines whose return key closes the keyboard. Browsers know the older option alone, and write a
 * new line first where nobody listens.
 */
export const endsOnReturn = {
  multiline: true,
  returnKeyType: 'done',
  submitBehavior: 'blurAndSubmit',
  blurOnSubmit: true,
  onSubmitEditing: () => {},
} as const satisfies TextInputProps
