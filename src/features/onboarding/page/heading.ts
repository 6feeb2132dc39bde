import type { TextStyle } from 'react-native'
import { aeroTheme } from '@/ui'

/** The large titles, which often need a second line. */
export const heading: TextStyle = {
  ...aeroTheme.text.regular['4xl'],
  lineHeight: 40,
  color: aeroTheme.colors.brandPrimary,
  textAlign: 'center',
}
