import ChevronRight from 'lucide-react-native/icons/chevron-right'
import { Pressable } from 'react-native'
import { aeroTheme, Text, tw } from '@/ui'

interface ProfileNavigationItemProps {
  title: string
  onPress: () => void
  disabled?: boolean
}

/** Looks like the title of a collapsible block, but leads to a screen of its own. */
export const ProfileNavigationItem = ({ title, onPress, disabled = false }: ProfileNavigationItemProps) => (
  <Pressable
    accessibilityRole="link"
    disabled={disabled}
    onPress={onPress}
    style={({ pressed }) => [
      tw('flex-row items-center justify-between py-3'),
      { opacity: disabled ? 0.5 : pressed ? 0.7 : 1 },
    ]}
  >
    <Text text={title} style={[tw('shrink font-sofia-medium text-lg text-primary'), { lineHeight: 32 }]} />
    <ChevronRight size={24} color={aeroTheme.colors.brandPrimary} />
  </Pressable>
)
