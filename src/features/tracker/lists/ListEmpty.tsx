/*
 * Shows translated texts one below the other, centred, for a tab without content; each key is also
 * its React key, so the texts must differ.
 */
import { StyleSheet, View } from 'react-native'
import type { TranslationKey } from '@/i18n'
import { aeroTheme, Text } from '@/ui'

/** Says of an empty tab how something gets into it. */
export const ListEmpty = ({ texts }: { texts: readonly TranslationKey[] }) => (
  <View style={styles.column}>
    {texts.map((tx) => (
      <Text key={tx} tx={tx} style={styles.text} />
    ))}
  </View>
)

const styles = StyleSheet.create({
  column: { gap: 32, paddingHorizontal: 32, paddingTop: 64 },
  text: { ...aeroTheme.text.regular.base, textAlign: 'center', color: aeroTheme.colors.textLighter },
})
