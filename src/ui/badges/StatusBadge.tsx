/*
 * Turns a status into a coloured pill with a word. `looks` gives the label and two colour names,
 * from which the component builds its style classes. Only `done` can have an icon.
 */
import Check from 'lucide-react-native/icons/check'
import { View } from 'react-native'
import { getColor, tw } from '../styling/tw'
import { Text } from '../text/Text'

/**
 * `ink` and `background` are the ends of class names: `done` becomes `text-success-secondary` on
 * `bg-success-primary`. `suspected` and `reported` share their colours, so the word alone tells
 * them apart.
 */
const looks = {
  done: { label: 'Done', ink: 'success-secondary', background: 'success-primary' },
  suspected: { label: 'Reaction', ink: 'yellow-500', background: 'yellow-10' },
  reported: { label: 'Allergic', ink: 'yellow-500', background: 'yellow-10' },
  'in-progress': { label: 'In progress', ink: 'blue-500', background: 'blue-10' },
  'not-started': { label: 'Not started yet', ink: 'primary', background: 'secondary' },
} as const

export type StatusBadgeKind = keyof typeof looks

interface StatusBadgeProps {
  status: StatusBadgeKind
  /**
   * Sets the least height only, 19 or 24; text and icon stay the same.
   */
  size?: 'small' | 'medium'
  showIcon?: boolean
}

/** How far the introduction of an allergen has come. Its words are English in every language. */
export function StatusBadge({ status, size = 'medium', showIcon = true }: StatusBadgeProps) {
  // There is no fallback: a status outside the table would throw here.
  const { label, ink, background } = looks[status]
  return (
    <View
      style={[
        tw(`flex-row items-center self-start rounded-full px-2 gap-1 bg-${background}`),
        { minHeight: size === 'small' ? 19 : 24 },
      ]}
    >
      {status === 'done' && showIcon && <Check size={12} color={getColor(ink)} />}
      <Text style={tw(`font-sofia text-xs uppercase text-${ink}`)}>{label}</Text>
    </View>
  )
}
