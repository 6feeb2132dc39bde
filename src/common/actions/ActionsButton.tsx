/*
 * Draws a square button with a three-dot icon and leaves what a press does to the caller. A name
 * makes the spoken label specific; without one, or with an empty one, the general label is used.
 */
import EllipsisVertical from 'lucide-react-native/icons/ellipsis-vertical'
import { Pressable } from 'react-native'
import { translate, useLanguage } from '@/i18n'
import { aeroTheme } from '@/ui'

const { colors } = aeroTheme

interface ActionsButtonProps {
  onPress: () => void
  /** The meal, where the button is one of many. */
  name?: string
  /**
   * Side of the square; the icon takes 0.6 of it, so the default 30 gives an icon of 18.
   */
  size?: number
  backgroundColor?: string
  iconColor?: string
}

/** Opens what can be done with the food or meal on show. */
export function ActionsButton(props: ActionsButtonProps) {
  const {
    onPress,
    name,
    size = 30,
    backgroundColor = colors.backgroundPrimary,
    iconColor = colors.brandPrimary,
  } = props
  useLanguage()
  return (
    <Pressable
      accessibilityRole="button"
      aria-label={name ? translate('spoken.actionsFor', { name }) : translate('spoken.actions')}
      hitSlop={8}
      onPress={onPress}
      style={{
        width: size,
        height: size,
        borderRadius: 8,
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor,
      }}
    >
      <EllipsisVertical size={0.6 * size} color={iconColor} />
    </Pressable>
  )
}
