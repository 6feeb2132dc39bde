/*
 * Draws a horizontal row of round avatars that acts as a radio group and reports the picked icon
 * with its colour to the owner. The selection is not kept here: it is worked out at each render
 * from the icon passed in, so a press shows as selected once the owner passes the new icon back. A
 * press also scrolls the row to that avatar through the ref. The row gets no callback for
 * scrolling, so swiping alone changes nothing.
 */
import { useRef } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { AVATAR_COMPONENTS } from '@/common/babies/avatarDrawings'
import { translate, useLanguage } from '@/i18n'
import { AVATARS, type AvatarIcon } from '@/model/babies'
import { AnimatedView, transition } from '@/platform/motion'
import { colors } from '@/ui'
import { type SnapHandle, SnapRow } from '@/ui/rows'

const SIZE = 110
/**
 * Each place carries this gap as its right margin, so the row snaps every 110 + 16 = 126 points.
 * The last place has the margin too, which is why the row's right padding is 32 - 16 = 16.
 */
const GAP = 16

interface AvatarCarouselProps {
  initialValue?: string
  onUpdate: (avatar: { icon: AvatarIcon; colour: string }) => void
}

/** The choice among the avatars. The first one stands for a baby that has none. */
export const AvatarCarousel = ({ initialValue, onUpdate }: AvatarCarouselProps) => {
  const row = useRef<SnapHandle>(null)
  // An icon that is not in the list, or undefined, gives -1, which the next line lifts to 0, the
  // first avatar.
  const found = AVATARS.findIndex(({ icon }) => icon === initialValue)
  const selected = Math.max(0, found)
  useLanguage()

  const select = (index: number) => {
    // The fallback to the first avatar also satisfies the type check, as an index might lie
    // outside the list.
    const { icon, color: colour } = AVATARS[index] ?? AVATARS[0]
    onUpdate({ icon, colour })
  }

  return (
    <View accessibilityRole="radiogroup" aria-label={translate('babyCreateScreen.avatarSelect')}>
      <SnapRow ref={row} interval={SIZE + GAP} firstItem={selected} paddingLeft={24} paddingRight={32 - GAP}>
        {AVATARS.map(({ icon, color, translateKey }, index) => {
          const Avatar = AVATAR_COMPONENTS[icon]
          const isSelected = index === selected
          return (
            <Pressable
              key={icon}
              accessibilityRole="radio"
              aria-checked={isSelected}
              aria-label={translate(`avatars.${translateKey}`)}
              onPress={() => {
                row.current?.snapToItem(index)
                select(index)
              }}
              style={styles.place}
            >
              <AnimatedView style={[styles.circle, growing, { borderColor: color }, !isSelected && styles.resting]}>
                <Avatar width={SIZE * 0.55} height={SIZE * 0.55} color={colors.palette.primary100} />
              </AnimatedView>
            </Pressable>
          )
        })}
      </SnapRow>
    </View>
  )
}

const growing = transition(150, ['transform', 'opacity'])

/**
 * The resting style comes last in the style array, so its scale and opacity win: an avatar that
 * isn't selected is drawn at 110 * 0.8 = 88 points. Its layout box stays 110, which keeps the snap
 * interval right.
 */
const styles = StyleSheet.create({
  place: { marginTop: 24, marginBottom: 24, marginRight: GAP },
  circle: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    borderWidth: 4,
    alignItems: 'center',
    justifyContent: 'center',
    transform: [{ scale: 1 }],
  },
  resting: { opacity: 0.6, transform: [{ scale: 0.8 }] },
})
