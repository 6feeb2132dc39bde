import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import { StyleSheet, type ViewStyle } from 'react-native'

const isStill = window.matchMedia('(prefers-reduced-motion: reduce)').matches

/** The browser moves a page by itself while the page is being drawn. */
const comingFrom = (start: object, milliseconds: number): ViewStyle =>
  isStill
    ? {}
    : ({
        animationKeyframes: { from: start },
        animationDuration: `${milliseconds}ms`,
        animationTimingFunction: 'cubic-bezier(0.2, 0.8, 0.2, 1)',
      } as ViewStyle)

const styles = StyleSheet.create({
  page: comingFrom({ opacity: 0 }, 160),
  modal: comingFrom({ transform: 'translateY(100%)' }, 250),
})

export const PAGE: NativeStackNavigationOptions = { contentStyle: styles.page }
/** Transparent, or the page below would vanish before the modal covers it. */
export const MODAL: NativeStackNavigationOptions = { presentation: 'transparentModal', contentStyle: styles.modal }
