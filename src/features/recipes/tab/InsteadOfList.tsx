import type { ReactNode } from 'react'
import { ScrollView, StyleSheet } from 'react-native'

/** What stands in the place of a list, which on small phones is lower than that. */
export const InsteadOfList = ({ children }: { children: ReactNode }) => (
  <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>
)

const styles = StyleSheet.create({ content: { paddingVertical: 24 } })
