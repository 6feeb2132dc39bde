/*
 * Draws an entry as a pressable headline with its text below while open. Both parts go through
 * `ContentfulRichText`; the headline's options replace just the six heading drawings, so
 * paragraphs and marks keep their usual ones. Items hold their own state, so opening one doesn't
 * close another.
 */
import type { NodeRenderer } from '@contentful/rich-text-react-renderer'
import { BLOCKS } from '@contentful/rich-text-types'
import ChevronDown from 'lucide-react-native/icons/chevron-down'
import ChevronUp from 'lucide-react-native/icons/chevron-up'
import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import type { EmbeddedEntry } from '@/model/records'
import { colors, Text, tw } from '@/ui'
import { ContentfulRichText } from './ContentfulRichText'

/**
 * Replaces the usual heading drawing, so `asHeading` isn't applied inside the button.
 */
const headline: NodeRenderer = (_, children) => <Text style={tw('font-sofia-bold text-normal')}>{children}</Text>

/** Editors write headlines as headings of any level; all look the same. */
const headlineOptions = {
  renderNode: {
    [BLOCKS.HEADING_1]: headline,
    [BLOCKS.HEADING_2]: headline,
    [BLOCKS.HEADING_3]: headline,
    [BLOCKS.HEADING_4]: headline,
    [BLOCKS.HEADING_5]: headline,
    [BLOCKS.HEADING_6]: headline,
  },
}

/** A headline that opens and closes the text below it. */
export function AccordionItem({ data }: { data: Omit<EmbeddedEntry<'Accordion'>, '__typename'> }) {
  // Closing unmounts the text, so accordions nested in it are closed again when it reopens.
  const [isOpen, setIsOpen] = useState(false)
  const Chevron = isOpen ? ChevronUp : ChevronDown
  return (
    <View>
      <Pressable
        accessibilityRole="button"
        accessibilityState={{ expanded: isOpen }}
        style={styles.row}
        onPress={() => setIsOpen(!isOpen)}
      >
        <View style={styles.headline}>
          <ContentfulRichText value={data.headline?.json} options={headlineOptions} />
        </View>
        <Chevron size={24} color={colors.text} />
      </Pressable>
      {isOpen && <ContentfulRichText value={data.content?.json} />}
    </View>
  )
}

/**
 * The headline takes the free width, which keeps the chevron at the edge and lets long headlines
 * wrap.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', minHeight: 44, paddingVertical: 10 },
  headline: { flex: 1 },
})
