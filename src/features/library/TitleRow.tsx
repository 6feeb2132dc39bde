/*
 * Draws a header row of back chevron, title and optional children. The title takes the free width,
 * which pushes the children to the right edge, and is cut after two lines.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { BackChevron } from '@/common/headers/BackChevron'
import { aeroTheme, Text } from '@/ui'

/** The name of a page inside the tab, with the way back. */
export const TitleRow = ({ title, children }: { title: string; children?: ReactNode }) => (
  <View style={styles.row}>
    <BackChevron />
    <Text accessibilityRole="header" numberOfLines={2} text={title} style={styles.title} />
    {children}
  </View>
)

const { colors, text } = aeroTheme
const styles = StyleSheet.create({
  row: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { ...text.semibold['2xl'], flex: 1, color: colors.brandPrimary },
})
