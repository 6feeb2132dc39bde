import Nut from 'lucide-react-native/icons/nut'
import type { ReactNode } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { aeroTheme, foodDrawings, Image, Text, TickBox } from '@/ui'

const { colors, text } = aeroTheme

/** What stands there without a picture. */
const substitutes = {
  food: <foodDrawings.carrot width={22} height={22} color={colors.brandPrimary} />,
  meal: null,
  /** Foods and meals of the older experience. */
  older: <Nut size={22} color={colors.brandPrimary} />,
}

interface ThumbnailProps {
  uri?: string
  look?: keyof typeof substitutes
}

/** A food or a meal as small as rows show it. */
export const Thumbnail = ({ uri, look = 'food' }: ThumbnailProps) => (
  <View aria-hidden style={[styles.picture, look !== 'food' && styles.square]}>
    {uri ? <Image uri={uri} recyclingKey={uri} style={StyleSheet.absoluteFill} /> : substitutes[look]}
  </View>
)

interface TickButtonProps {
  title: string
  isChosen: boolean
  isDisabled?: boolean
  onPress: () => void
}

export const TickButton = ({ title, isChosen, isDisabled = false, onPress }: TickButtonProps) => (
  <Pressable
    accessibilityRole="checkbox"
    aria-label={title}
    aria-checked={isChosen}
    aria-disabled={isDisabled}
    disabled={isDisabled}
    onPress={onPress}
    style={({ pressed }) => [styles.tick, (pressed || isDisabled) && styles.pale]}
  >
    <TickBox isChosen={isChosen} />
  </Pressable>
)

interface PickerRowProps {
  title: string
  picture?: string
  look?: ThumbnailProps['look']
  badge?: ReactNode
  isChosen: boolean
  onToggle: () => void
}

type Shown = Omit<PickerRowProps, 'isChosen' | 'onToggle'> & { lines: number }

const WhatItIs = ({ title, picture, look, badge, lines }: Shown) => (
  <>
    <Thumbnail uri={picture} look={look} />
    <Text aria-hidden numberOfLines={lines} text={title} style={styles.title} />
    {badge ? <View>{badge}</View> : null}
  </>
)

/** Only its tick box takes a press: a list is scrolled with the thumb, and nothing is to be ticked by that. */
export const PickerRow = ({ isChosen, onToggle, ...item }: PickerRowProps) => (
  <View style={styles.row}>
    {/* Where a badge may take the room, titles need a second line to differ. */}
    <WhatItIs {...item} lines={item.badge ? 2 : 1} />
    <TickButton title={item.title} isChosen={isChosen} onPress={onToggle} />
  </View>
)

/** In the older experience the whole row takes it. */
export const OlderPickerRow = ({ isChosen, onToggle, ...item }: Omit<PickerRowProps, 'look'>) => (
  <Pressable
    accessibilityRole="checkbox"
    aria-label={item.title}
    aria-checked={isChosen}
    onPress={onToggle}
    style={({ pressed }) => [styles.row, pressed && styles.pale]}
  >
    <WhatItIs {...item} look="older" lines={2} />
    <TickBox isChosen={isChosen} />
  </Pressable>
)

const styles = StyleSheet.create({
  row: {
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderBottomWidth: 1,
    borderBottomColor: colors.borderSecondary,
  },
  picture: {
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.backgroundTertiary,
    overflow: 'hidden',
  },
  square: { borderRadius: 10 },
  title: { ...text.regular.base, flex: 1, color: colors.brandPrimary },
  tick: { width: 48, height: 48, marginRight: -14, alignItems: 'center', justifyContent: 'center' },
  pale: { opacity: 0.5 },
})
