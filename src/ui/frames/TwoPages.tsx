import { useFocusEffect } from '@react-navigation/native'
import { type ReactNode, useCallback, useEffectEvent, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { onBack as onSystemBack } from '@/platform'
import { AnimatedView, transition } from '@/platform/motion'
import { useFrameWidth } from '../hooks/useFrameWidth'
import { Reachable } from '../stack/Reachable'
import { useFocusInReach } from '../stack/useFocusInReach'
import { CLIPPED } from './clipped'

interface TwoPagesProps {
  isSecondShown: boolean
  /** The phone's back key on the second page. */
  onBack: () => void
  children: [ReactNode, ReactNode]
}

/** Two pages side by side, as wide as the app. No finger moves them: one slides away when the other is to show. */
export function TwoPages({ isSecondShown, onBack, children }: TwoPagesProps) {
  const frame = useRef<View>(null)
  const width = useFrameWidth()
  const leave = useEffectEvent(onBack)
  useFocusInReach(frame, isSecondShown)
  useFocusEffect(useCallback(() => (isSecondShown ? onSystemBack(() => leave()) : undefined), [isSecondShown]))
  return (
    <View ref={frame} style={styles.frame}>
      <AnimatedView
        style={[styles.pages, sliding, { width: 2 * width, transform: [{ translateX: isSecondShown ? -width : 0 }] }]}
      >
        {children.map((page, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the two never change places
          <View key={index} style={{ width }}>
            <Reachable isReachable={isSecondShown === (index === 1)}>{page}</Reachable>
          </View>
        ))}
      </AnimatedView>
    </View>
  )
}

const sliding = transition(250, 'transform', 'ease-out')

const styles = StyleSheet.create({
  frame: { flex: 1, ...CLIPPED },
  pages: { flex: 1, flexDirection: 'row' },
})
