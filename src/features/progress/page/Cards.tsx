/*
 * Sets the measures for two cards in a row and wraps them accordingly.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useFrameWidth } from '@/ui'

/**
 * Must match the page's horizontal padding. A frame of 376 gives (376 - 2 * 20 - 16) / 2 = 160.
 */
const EDGE = 20
export const GAP = 16

/** Of two cards side by side. */
export const useCardWidth = () => (useFrameWidth() - 2 * EDGE - GAP) / 2

export const Cards = ({ children }: { children: ReactNode }) => <View style={styles.cards}>{children}</View>

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap', columnGap: GAP, rowGap: GAP, paddingBottom: 8 },
})
