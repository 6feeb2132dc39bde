/*
 * Puts a styled label above a date field. The props are passed on whole, so the field receives the
 * label as well.
 */
import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { aeroTheme, DateField, Text } from '@/ui'

export const DateInput = (props: ComponentProps<typeof DateField>) => (
  <View>
    <Text text={props.label} style={styles.label} />
    <DateField {...props} />
  </View>
)

const { colors, text } = aeroTheme
const styles = StyleSheet.create({ label: { ...text.regular.sm, color: colors.brandPrimary, marginBottom: 4 } })
