import ChevronLeft from 'lucide-react-native/icons/chevron-left'
import { View } from 'react-native'
import { goBack } from '@/core/navigation'
import { translate, useLanguage } from '@/i18n'
import { colors, TouchableOpacity } from '@/ui'

const SIZE = 24

interface BackChevronProps {
  color?: string
  /** Where going back leads elsewhere than to the page before. */
  onPress?: () => void
}

export const BackChevron = ({ color = colors.text, onPress = goBack }: BackChevronProps) => {
  useLanguage()
  return (
    <TouchableOpacity accessibilityRole="button" aria-label={translate('spoken.back')} hitSlop={10} onPress={onPress}>
      <ChevronLeft size={SIZE} color={color} />
    </TouchableOpacity>
  )
}

/** The room of a chevron where there is none. */
export const BackSpace = () => <View style={{ width: SIZE, height: SIZE }} />
