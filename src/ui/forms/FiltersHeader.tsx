/*
 * Lays out a form's heading with an optional text button opposite it.
 */
import { View } from 'react-native'
import { tw } from '../styling/tw'
import { Text } from '../text/Text'

interface FiltersHeaderProps {
  title: string
  /**
   * Decides whether the action exists: without a label, or with an empty one, nothing is drawn
   * even if `onPress` is given.
   */
  label?: string
  /**
   * May be missing while a label is shown; a press then does nothing.
   */
  onPress?: () => void
}

/** The title row of a filter form, with an action at its end. */
export const FiltersHeader = ({ title, label, onPress }: FiltersHeaderProps) => (
  <View style={tw('w-full flex-row items-center justify-between')}>
    <Text accessibilityRole="header" style={tw('shrink font-sofia-medium text-lg text-primary')}>
      {title}
    </Text>
    {label ? (
      <Text
        accessibilityRole="button"
        onPress={() => onPress?.()}
        style={tw('flex-1 py-3 pl-4 text-right font-sofia-bold text-normal text-accent')}
      >
        {label}
      </Text>
    ) : null}
  </View>
)
