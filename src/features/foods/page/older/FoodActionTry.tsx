/*
 * Draws a strip of two equal halves: how often a food was tried, and the button that keeps it for
 * later. The logs come from the caller, while the bookmark looks after its own data.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { triedTexts } from '@/common/logging/foodHistory'
import { navigate, Routes } from '@/core/navigation'
import { useAppSelector } from '@/core/store'
import { useLanguage } from '@/i18n'
import { isOwnFood, type PickedFood } from '@/model/foods'
import { getColor, Text, tw } from '@/ui'
import { Bookmark } from './Bookmark'
import type { LogsOfFood } from './logs'

/** How often a food was tried, with the way to its logs, and whether it is kept for later. */
export function FoodActionTry({ food, logs }: { food: PickedFood; logs: LogsOfFood }) {
  // Offline, or for a food that the parent typed in, the bookmark is left out. Its half stays, so
  // the left one keeps its width.
  const isOffline = useAppSelector(({ ui }) => ui.isOffline)
  useLanguage()
  return (
    <View style={styles.strip}>
      <View style={[styles.half, styles.left]}>
        <Tried food={food} logs={logs} />
      </View>
      <View style={styles.half}>{isOffline || isOwnFood(food) ? null : <Bookmark item={food} />}</View>
    </View>
  )
}

function Tried({ food, logs }: { food: PickedFood; logs: LogsOfFood }) {
  // Logs that are loading or have failed aren't taken for an empty list, so the half stays blank
  // instead of showing a count.
  if (logs.state !== 'known') return null
  const { tried } = triedTexts(logs.data)
  // Without logs there is no summary to open, so the same text appears in grey and can't be
  // pressed.
  if (logs.data.length === 0) return <Text text={tried} style={tw('font-sofia text-sm text-gray-300')} />
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => navigate(Routes.trackFoodSummary, food)}
      style={({ pressed }) => [styles.press, pressed && styles.pressed]}
    >
      <Text text={tried} style={[tw('font-sofia-bold text-sm text-primary'), styles.link]} />
    </Pressable>
  )
}

/**
 * The strip's 48 less its two borders of 1 leaves 46, the minimum height of press, so a single
 * line of text doesn't make the strip grow when the logs arrive.
 */
const styles = StyleSheet.create({
  strip: {
    minHeight: 48,
    flexDirection: 'row',
    borderWidth: 1,
    borderRadius: 12,
    borderColor: getColor('gray-200'),
  },
  half: { flex: 1, justifyContent: 'center', paddingHorizontal: 16 },
  left: { alignItems: 'flex-end' },
  press: { alignSelf: 'stretch', minHeight: 46, alignItems: 'flex-end', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  link: { textDecorationLine: 'underline' },
})
