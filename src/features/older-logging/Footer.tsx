import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { ErrorNote } from '@/ui'

/** The buttons of a form, and above them why it isn't saved. */
export const Footer = ({ failure, children }: { failure?: string | false; children: ReactNode }) => (
  <View style={styles.footer}>
    {failure ? <ErrorNote text={failure} /> : null}
    {children}
  </View>
)

const styles = StyleSheet.create({ footer: { gap: 12 } })
