import { useSyncExternalStore } from 'react'
import { StyleSheet } from 'react-native'
import { AnimatedView, useAnimatedStyle } from '@/platform/motion'
import { WindowLayer } from '../overlay/WindowLayer'
import { CustomBase } from './CustomBase'
import { LogRecipeToast } from './LogRecipeToast'
import { current, hide, show } from './request'
import { usePassing } from './usePassing'

/** The app's one place of toasts that any code can show, over every screen. */
function ToastHost() {
  const { request, visible, count } = useSyncExternalStore(current.subscribe, current.get)
  const { type = 'success', position = 'bottom', topOffset = 40, visibilityTime = 5000, autoHide = true } = request
  const { isDrawn, progress } = usePassing({
    visible,
    subject: String(count),
    duration: autoHide ? visibilityTime : undefined,
    onGone: hide,
  })
  const away = position === 'top' ? -40 : 40
  const movement = useAnimatedStyle(() => ({
    opacity: progress.value,
    transform: [{ translateY: away * (1 - progress.value) }],
  }))
  if (!isDrawn) return null
  return (
    <WindowLayer>
      <AnimatedView
        accessibilityRole="alert"
        aria-live="polite"
        style={[styles.place, position === 'top' ? { top: topOffset } : { bottom: 80 }, movement]}
      >
        {type === 'logRecipe' ? <LogRecipeToast {...request} /> : <CustomBase {...request} type={type} />}
      </AnimatedView>
    </WindowLayer>
  )
}

export const CustomToast = Object.assign(ToastHost, { show, hide })

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 16, right: 16, zIndex: 9999, pointerEvents: 'box-none' },
})
