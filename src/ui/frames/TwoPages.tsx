import { type ReactNode, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { AnimatedView, transition } from '@/platform/motion'
import { useFrameWidth } from '../hooks/useFrameWidth'
import { Reachable } from '../stack/Reachable'
import { useFocusInReach } from '../stack/useFocusInReach'

interface TwoPagesProps {
  isSecondShown: boolean
  children: [ReactNode, ReactNode]
}

/** Two pages side by side, as wide as the app. No finger moves them: one slides away when the other is to show. */
export function TwoPages({ isSecondShown, children }: TwoPagesProps) {
  const frame = useRef<View>(null)
  const width = useFrameWidth()
  useFocusInReach(frame, isSecondShown)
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
  frame: { flex: 1, overflow: 'hidden' },
  pages: { flex: 1, flexDirection: 'row' },
})
