/*
 * Draws a titled row that opens and shuts the body below it; the open state lives here, out of the
 * caller's reach. Disabling the item unmounts the body rather than shutting it, so state held by
 * the children is lost. `isOpen` itself survives, and an item that was open is open again once
 * enabled.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down'
import ChevronUp from 'lucide-react-native/icons/chevron-up'
import { memo, type ReactNode, useState } from 'react'
import { Pressable, ScrollView, Text, View } from 'react-native'
import { getColor, tw } from '../styling/tw'
import { Collapsible } from './Collapsible'

interface CollapsibleProfileItemProps {
  title: string
  subtitle?: string
  children?: ReactNode
  disabled?: boolean
}

/** A question of the profile whose body opens under its title. */
export const CollapsibleProfileItem = memo(function CollapsibleProfileItem(props: CollapsibleProfileItemProps) {
  const { title, subtitle, children, disabled = false } = props
  const [isOpen, setIsOpen] = useState(false)
  // `isOpen` may still be true while a disabled item has no body, so the chevron and the spoken
  // state both check `disabled` as well.
  const Chevron = isOpen && !disabled ? ChevronUp : ChevronDown
  return (
    <View>
      <Pressable
        accessibilityRole="button"
        aria-expanded={isOpen && !disabled}
        aria-disabled={disabled}
        disabled={disabled}
        onPress={() => setIsOpen(!isOpen)}
        style={tw('flex-row justify-between py-3')}
      >
        <View style={tw('shrink gap-1')}>
          <Text style={tw('font-sofia-medium text-lg text-primary')}>{title}</Text>
          {subtitle ? <Text style={tw('font-sofia text-sm text-gray-300')}>{subtitle}</Text> : null}
        </View>
        <View style={{ marginTop: 5 }}>
          <Chevron size={24} color={getColor('primary')} />
        </View>
      </Pressable>
      {!disabled && (
        <Collapsible isOpen={isOpen}>
          <ScrollView style={tw('pt-2')}>{children}</ScrollView>
        </Collapsible>
      )}
    </View>
  )
})
