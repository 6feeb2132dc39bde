/*
 * Draws one figure with its icon and label as a button, in each of the three states an answer can
 * have. The same tile serves them all: plain when known, with a dash when failed, and wrapped in a
 * skeleton while loading.
 */
import type { ReactNode } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import type { Known } from '@/core/rest'
import { aeroTheme, growth, SkeletonOf, Text } from '@/ui'

const { colors, text } = aeroTheme

interface ProgressPressableProps {
  /** Shows as a dash while it can't be had. */
  number: Known<number>
  labelOf: (count: number) => string
  icon: ReactNode
  width: number
  onPress: () => void
}

/** One figure of the summary, which leads to what it counts. */
export function ProgressPressable({ number, labelOf, icon, width, onPress }: ProgressPressableProps) {
  // Undefined stands for both loading and failed. A known 0 is kept by `??` and shows as 0, not as
  // a dash, whereas the label of a missing count is worded as for 0.
  const count = number.state === 'known' ? number.data : undefined
  const tile = (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [styles.tile, { width }, pressed && styles.pressed]}
    >
      <View style={styles.figure}>
        {icon}
        <Text allowFontScaling={false} text={String(count ?? '–')} style={styles.number} />
      </View>
      <Text maxFontSizeMultiplier={growth.label} text={labelOf(count ?? 0)} style={styles.label} />
    </Pressable>
  )
  // The skeleton goes around the real tile, so width and minimum height needn't be repeated for
  // it.
  return number.state === 'loading' ? <SkeletonOf borderRadius={16}>{tile}</SkeletonOf> : tile
}

const styles = StyleSheet.create({
  tile: {
    minHeight: 100,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 12,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: colors.borderPrimary,
  },
  pressed: { opacity: 0.7 },
  figure: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  number: { ...text.semibold['5xl'], color: colors.brandPrimary },
  label: { ...text.regular.sm, marginTop: 4, textAlign: 'center', color: colors.brandPrimary },
})
