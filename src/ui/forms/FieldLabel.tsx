/*
 * Draws a form label in white or in the primary colour, with the caller's classes put last in the
 * class string.
 */
import { tw } from '../styling/tw'
import { Text } from '../text/Text'

interface FieldLabelProps {
  children: string
  light?: boolean
  /** Further utility classes, such as the insets. */
  textTwStyle?: string
}

export const FieldLabel = ({ children, light = false, textTwStyle = '' }: FieldLabelProps) => (
  <Text style={tw(`font-sofia-medium text-lg mb-2 ${light ? 'text-white' : 'text-primary'} ${textTwStyle}`)}>
    {children}
  </Text>
)
