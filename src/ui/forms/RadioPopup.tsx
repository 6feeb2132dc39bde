/*
 * Shows the current choice of a keyed set inside a full-width button, or the select text when
 * there is none. It changes no value itself: a press calls `onOpen`, and the chip follows the
 * `value` that the caller passes next.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down'
import { Pressable, View } from 'react-native'
import { getColor, tw } from '../styling/tw'
import { Text } from '../text/Text'
import type { KeyedOptions } from './options'

interface RadioPopupProps<Key extends string> {
  /**
   * An empty string counts as no choice, just as null and undefined do.
   */
  value?: Key | '' | null
  options: KeyedOptions<Key>
  onOpen: () => void
  invertColors?: boolean
}

/** The chosen option as a chip; a press opens the choice. */
export function RadioPopup<Key extends string>({ value, options, onOpen, invertColors }: RadioPopupProps<Key>) {
  // Set against the chip's own ground: primary on white when inverted, white on grey otherwise.
  const ink = invertColors ? 'primary' : 'white'
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onOpen}
      style={tw(
        `w-full min-h-11 flex-row flex-wrap items-center content-center rounded-2xl ${value ? '' : 'bg-white px-4'}`,
      )}
    >
      {value ? (
        <View
          style={tw(`min-h-9 flex-row items-center gap-2 rounded-lg px-3 ${invertColors ? 'bg-white' : 'bg-gray-300'}`)}
        >
          <Text style={tw(`font-sofia-medium text-normal text-${ink}`)}>{options[value]?.label}</Text>
          <ChevronDown size={8} strokeWidth={4} color={getColor(ink)} />
        </View>
      ) : (
        <Text tx="common.select" style={tw('font-sofia-medium text-normal text-gray-300')} />
      )}
    </Pressable>
  )
}
