/*
 * Draws one footnote of a guide from the parts that parseReference finds in its text. Empty parts
 * take up no line.
 */
import { StyleSheet, View } from 'react-native'
import type { EmbeddedEntry } from '@/model/records'
import { openLink } from '@/platform'
import { aeroTheme, fingerHigh, Text } from '@/ui'
import { parseReference } from './parseReference'

/** Who wrote it, what it is called and where it stands; the title leads there. */
function ReferenceLines({ entry }: Pick<EmbeddedEntry<'Footnote'>, 'entry'>) {
  const { author, title, source, address } = parseReference(entry?.json)
  // Without an address the title is plain grey text that can't be pressed. With an address but no
  // title, the address itself is shown as the link, so it stays within reach.
  const follow = address ? () => void openLink(address) : undefined
  return (
    <View style={styles.lines}>
      {author ? <Text text={author} style={styles.grey} /> : null}
      {title ? <Text text={title} onPress={follow} style={follow ? styles.link : styles.grey} /> : null}
      {source ? <Text text={source} style={styles.grey} /> : null}
      {!title && address ? (
        <Text numberOfLines={1} ellipsizeMode="middle" text={address} onPress={follow} style={styles.link} />
      ) : null}
    </View>
  )
}

/**
 * Takes the whole embedded entry, so it can be passed as the draw prop of References.
 */
export const drawReference = ({ entry }: EmbeddedEntry<'Footnote'>) => <ReferenceLines entry={entry} />

const { colors, text } = aeroTheme
const styles = StyleSheet.create({
  lines: { flex: 1, gap: 4 },
  grey: { ...text.regular.sm, lineHeight: 20, color: colors.textLighter },
  link: { ...fingerHigh, ...text.bold.sm, lineHeight: 20, color: colors.brandPrimary, textDecorationLine: 'underline' },
})
