/*
 * Draws a message as centred text in a tinted, bordered box, marked for screen readers as an alert
 * and a polite live region.
 */
import { StyleSheet } from 'react-native'
import { aeroTheme } from '../tokens'
import { Text } from './Text'

const { colors, text } = aeroTheme

/** Says within a sheet or a page what went wrong. */
export const ErrorNote = ({ text: message }: { text: string }) => (
  <Text accessibilityRole="alert" aria-live="polite" text={message} style={styles.note} />
)

/**
 * The typography is spread first, so an entry below wins over one of the same name.
 */
const styles = StyleSheet.create({
  note: {
    ...text.regular.sm,
    padding: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors.errorPrimary,
    overflow: 'hidden',
    textAlign: 'center',
    color: colors.textDarker,
    backgroundColor: colors.errorTertiary,
  },
})
