/*
 * Lists the footnotes of a rich text beneath it, numbered from 1 by their place in what
 * footnotesOf returns. The number and the row belong to References, while the content of a row
 * comes from draw, so a caller can show footnotes in another form without touching the numbering.
 */
import ChevronUp from 'lucide-react-native/icons/chevron-up'
import type { ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'
import { ContentfulRichText, footnotesOf } from '@/content'
import type { EmbeddedEntry, LinkedText } from '@/model/records'
import type { Maybe } from '@/model/records/maybe'
import { aeroTheme, Text } from '@/ui'

type Footnote = EmbeddedEntry<'Footnote'>

interface ReferencesProps {
  text: Maybe<LinkedText>
  draw?: (footnote: Footnote) => ReactElement
}

/** What the numbers in a text refer to, in their order; nothing for a text without numbers. */
export function References({ text, draw = drawAsWritten }: ReferencesProps) {
  // The numbers aren't stored anywhere: they come from the index below, so filtering or sorting
  // this list would give footnotes other numbers.
  const footnotes = footnotesOf(text?.links)
  if (footnotes.length === 0) return null
  return (
    <View style={styles.section}>
      <Text accessibilityRole="header" tx="common.referenceMaterial" style={styles.heading} />
      {footnotes.map((footnote, index) => (
        <View key={footnote.sys.id} style={styles.row}>
          <Text text={`${index + 1}.`} style={styles.number} />
          {draw(footnote)}
        </View>
      ))}
    </View>
  )
}

/**
 * Can stand below References although it is the default of draw: defaults are evaluated at render,
 * when the whole module has run. The same holds for colors and styles.
 */
const drawAsWritten = ({ entry }: Footnote) => (
  <>
    <View style={styles.sign}>
      <ChevronUp size={12} color={colors.brandPrimary} />
    </View>
    <View style={styles.entry}>
      <ContentfulRichText value={entry?.json} />
    </View>
  </>
)

const { colors, text: type } = aeroTheme
const styles = StyleSheet.create({
  section: {
    gap: 24,
    marginTop: 16,
    paddingVertical: 24,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: colors.borderPrimary,
  },
  heading: { ...type.bold.lg, color: colors.brandPrimary },
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  number: { ...type.bold.sm, lineHeight: 20, minWidth: 24, color: colors.brandPrimary },
  sign: { height: 20, justifyContent: 'center', marginRight: 8 },
  entry: { flex: 1 },
})
