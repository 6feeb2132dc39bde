import { StyleSheet } from 'react-native'
import { Text } from '../text/Text'
import { aeroTheme } from '../tokens/aero'

/** The line under a field or a form that says what is wrong. */
export const ErrorMessage = ({ error }: { error?: string }) => (
  <Text accessibilityRole="alert" text={error} style={styles.error} />
)

const styles = StyleSheet.create({
  error: { ...aeroTheme.text.regular.sm, color: aeroTheme.colors.errorPrimary, marginTop: 8 },
})
