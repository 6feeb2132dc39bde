/*
 * Shows a heading that opens and closes its content and turns its arrow to match. One boolean in
 * local state drives the arrow, the collapsible and what is announced to screen readers, so they
 * can't disagree.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down'
import { type ReactNode, useState } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { AnimatedView, transition } from '@/platform/motion'
import { aeroTheme, Collapsible, Text } from '@/ui'

interface AeroTastaraAccordionProps {
  title: string
  children: ReactNode
  defaultOpen?: boolean
}

/** A stage whose heading opens and closes what it holds. */
export function AeroTastaraAccordion({ title, children, defaultOpen = false }: AeroTastaraAccordionProps) {
  // `defaultOpen` counts on the first render only. Changing it later does nothing; to start afresh
  // the accordion has to be mounted anew, which `ListPage` brings about with a key further up.
  const [isOpen, setIsOpen] = useState(defaultOpen)
  return (
    <>
      <Pressable
        accessibilityRole="button"
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={({ pressed }) => [styles.heading, pressed && styles.pressed]}
      >
        <Text text={title} style={styles.title} />
        <AnimatedView style={[turning, { transform: [{ rotate: isOpen ? '180deg' : '0deg' }] }]}>
          <ChevronDown size={24} color={aeroTheme.colors.brandPrimary} />
        </AnimatedView>
      </Pressable>
      <Collapsible isOpen={isOpen}>{children}</Collapsible>
    </>
  )
}

/**
 * Shared by all accordions, as it doesn't depend on any props. Only the transform is animated.
 */
const turning = transition(300, 'transform')

const styles = StyleSheet.create({
  heading: { minHeight: 48, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  pressed: { opacity: 0.6 },
  title: { ...aeroTheme.text.semibold.base, flex: 1, color: aeroTheme.colors.brandPrimary },
})
