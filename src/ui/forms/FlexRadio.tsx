/*
 * Lists keyed options as radio rows inside a `ChoicePanel`, followed by a row that clears the
 * choice. Nothing is stored here: a press reports a key or a clearing, and the mark moves when the
 * caller passes the new `value`. The panel's button only calls `onClose`.
 */
import { Pressable, View } from 'react-native'
import { translate, useLanguage } from '@/i18n'
import { tw } from '../styling/tw'
import { Text } from '../text/Text'
import { ChoicePanel } from './ChoicePanel'
import { type KeyedOptions, listOptions } from './options'

interface FlexRadioProps<Key extends string> {
  options: KeyedOptions<Key>
  /**
   * An empty string, null and undefined all mean no choice and mark the last row.
   */
  value?: Key | '' | null
  onChange: (key: Key) => void
  onClear: () => void
  onClose: () => void
  title?: string
}

/** One choice, with a last row for none. */
export function FlexRadio<Key extends string>(props: FlexRadioProps<Key>) {
  const { options, value, onChange, onClear, onClose, title } = props
  useLanguage()
  return (
    <ChoicePanel title={title} button={translate('common.apply')} onClose={onClose}>
      {listOptions(options).map(({ key, label }) => (
        <Row key={key} label={label} isChosen={value === key} onPress={() => onChange(key)} />
      ))}
      <Row label={translate('common.none')} isChosen={!value} onPress={onClear} />
    </ChoicePanel>
  )
}

/**
 * Only the circle takes presses, not the text beside it. Its 18 points grow by a `hitSlop` of 13
 * on each side to a touch area of 44.
 */
const Row = ({ label, isChosen, onPress }: { label: string; isChosen: boolean; onPress: () => void }) => (
  <View style={tw('min-h-12 py-1 flex-row items-center justify-between px-4')}>
    <Text style={tw('shrink font-sofia-medium text-normal text-primary')}>{label}</Text>
    <Pressable
      accessibilityRole="radio"
      aria-label={label}
      aria-checked={isChosen}
      hitSlop={13}
      onPress={onPress}
      style={[tw('items-center justify-center rounded-full border border-primary'), { width: 18, height: 18 }]}
    >
      {isChosen && <View style={[tw('rounded-full bg-gray-300'), { width: 10, height: 10 }]} />}
    </Pressable>
  </View>
)
