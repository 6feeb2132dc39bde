/*
 * Draws titled entries as a list in which a press on a header opens its content and closes the one
 * open before. A single state value, the index of the open entry, decides which content is
 * rendered. Contents pass through withoutMarkers first, and presses on their links go to the
 * caller.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down'
import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { getColor, Text, typography } from '@/ui'
import { renderHtmlString } from './renderHtmlString'
import { withoutMarkers } from './withoutMarkers'

type Entry = { title: string; content: string }

interface RenderHtmlAccordianProps {
  sections: readonly Entry[]
  onChange?: (opened: Entry) => void
  onDeeplinkClick?: (href: string) => void
}

/** Titled texts of which at most one is open. */
export function RenderHtmlAccordian({ sections, onChange, onDeeplinkClick }: RenderHtmlAccordianProps) {
  // Undefined while all are closed. It is a position and not an entry, so after a change of
  // sections the same position stays open.
  const [openIndex, setOpenIndex] = useState<number>()
  const toggle = (index: number, entry: Entry) => {
    // With 1 open, a press on 1 gives false and closes it, while a press on 2 gives true and moves
    // the opening there.
    const opens = index !== openIndex
    setOpenIndex(opens ? index : undefined)
    // Closing isn't reported, so a caller can't learn from onChange that nothing is open any more.
    if (opens) onChange?.(entry)
  }
  // Has to stay below useState, since hooks must run on every draw.
  if (sections.length === 0) return null
  return (
    <View style={styles.list}>
      {sections.map((entry, index) => {
        const isOpen = index === openIndex
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: entries have no ids and keep their order
          <View key={index}>
            <Pressable
              accessibilityRole="button"
              aria-expanded={isOpen}
              onPress={() => toggle(index, entry)}
              style={styles.header}
            >
              <Text text={entry.title} style={styles.title} />
              <ChevronDown size={20} color={getColor('primary')} style={isOpen && styles.upsideDown} />
            </Pressable>
            {isOpen &&
              renderHtmlString({
                htmlString: withoutMarkers(entry.content),
                wrapperStyles: styles.content,
                // Without onDeeplinkClick a press on a link has no effect.
                onLinkPress: (_, href) => onDeeplinkClick?.(href),
              })}
          </View>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  list: { gap: 16 },
  header: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: getColor('primary'),
    backgroundColor: '#FFFFFF',
  },
  title: { flexShrink: 1, fontFamily: typography.primary.black, color: getColor('primary') },
  upsideDown: { transform: [{ rotate: '180deg' }] },
  content: { marginTop: 16 },
})
