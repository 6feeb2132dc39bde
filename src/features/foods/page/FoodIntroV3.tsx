/*
 * Shows a food's title as a header.
 */
import { StyleSheet } from 'react-native'
import { aeroTheme, Text } from '@/ui'

export const FoodIntroV3 = ({ title }: { title: string }) => (
  <Text accessibilityRole="header" text={title} style={styles.title} />
)

/**
 * The sizes follow the spread and so override the theme's. minHeight keeps the space even for an
 * empty title.
 */
const styles = StyleSheet.create({
  title: {
    ...aeroTheme.text.semibold['2xl'],
    fontSize: 25,
    lineHeight: 32,
    minHeight: 36,
    marginTop: 4,
    marginRight: 20,
    color: aeroTheme.colors.brandPrimary,
  },
})
