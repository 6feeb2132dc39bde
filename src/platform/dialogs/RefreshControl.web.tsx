/*
 * Gives scroll views in the browser a way to refresh. Listeners on the outer frame measure a pull
 * of the finger or a roll of the wheel, and a button serves the keyboard. Gestures count only
 * while everything between the touched element and the frame is scrolled to its top. They are
 * ignored while a refresh is running or when refreshing is disabled.
 */
import RotateCw from 'lucide-react-native/icons/rotate-cw'
import { type ReactNode, useEffect, useRef, useState } from 'react'
import {
  ActivityIndicator,
  type RefreshControlProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native'
import { words } from './words.web'

/** How far a finger, or the wheel beyond the top, has to travel. */
const PULL = 70
/**
 * Larger than the pull, because the wheel's steps are added up over several events.
 */
const WHEEL = 400

type Props = RefreshControlProps & { children?: ReactNode; style?: StyleProp<ViewStyle> }

/** A scroll view hands itself in as the child. Pull with a finger, roll the wheel beyond the top, or press the button that the keyboard reaches first. */
export const RefreshControl = ({
  refreshing,
  onRefresh,
  enabled = true,
  tintColor = '#9D3F21',
  children,
  style,
  accessibilityLabel,
}: Props) => {
  const ref = useRef<View>(null)
  // The listeners are attached once and would keep seeing the props of the first render; through
  // this ref they read those of the latest.
  const latest = useRef({ refreshing, onRefresh, enabled })
  latest.current = { refreshing, onRefresh, enabled }
  const [hasFocus, setHasFocus] = useState(false)

  useEffect(() => {
    const frame = ref.current as unknown as HTMLElement | null
    if (!frame) return
    let start: number | null = null
    let rolled = 0
    // Climbs from the element under the pointer to the frame, so a scrolled list nested inside
    // another also prevents a refresh.
    const isAtTop = (target: EventTarget | null) => {
      for (let node = target as HTMLElement | null; node && node !== frame; node = node.parentElement)
        if (node.scrollTop > 0) return false
      return true
    }
    const refresh = () => {
      if (latest.current.enabled && !latest.current.refreshing) latest.current.onRefresh?.()
    }
    // A pull that begins in scrolled content leaves `start` null and cannot count, even if it
    // reaches the top on the way.
    const down = (event: TouchEvent) => {
      start = isAtTop(event.target) ? (event.touches[0]?.clientY ?? null) : null
    }
    const up = (event: TouchEvent) => {
      // A lifted finger is no longer in `touches`; its last position is in `changedTouches`.
      const end = event.changedTouches[0]?.clientY
      // From 100 down to 170 is exactly 70 and not enough; 171 refreshes. An upward swipe gives a
      // negative distance.
      if (start !== null && end !== undefined && end - start > PULL && isAtTop(event.target)) refresh()
      start = null
    }
    const wheel = (event: WheelEvent) => {
      // Rolling up has a negative `deltaY`, so subtracting it adds to the sum. Four steps of -100
      // make 400, which is not yet beyond the limit; a fifth refreshes. Rolling down or leaving
      // the top starts again from 0.
      rolled = event.deltaY < 0 && isAtTop(event.target) ? rolled - event.deltaY : 0
      if (rolled > WHEEL) {
        // Without this, each further step of the same roll would ask again.
        rolled = 0
        refresh()
      }
    }
    // Passive listeners promise not to cancel the event, so the browser can scroll without waiting
    // for them.
    frame.addEventListener('touchstart', down, { passive: true })
    frame.addEventListener('touchend', up, { passive: true })
    frame.addEventListener('wheel', wheel, { passive: true })
    return () => {
      frame.removeEventListener('touchstart', down)
      frame.removeEventListener('touchend', up)
      frame.removeEventListener('wheel', wheel)
    }
  }, [])

  return (
    <View ref={ref} style={[styles.frame, style]}>
      {onRefresh && enabled ? (
        <button
          type="button"
          aria-label={accessibilityLabel ?? words().refresh}
          onClick={() => onRefresh()}
          onFocus={({ currentTarget }) => setHasFocus(currentTarget.matches(':focus-visible'))}
          onBlur={() => setHasFocus(false)}
          style={{
            position: 'absolute',
            top: 8,
            left: '50%',
            zIndex: 2,
            width: 44,
            height: 44,
            marginLeft: -22,
            borderRadius: 22,
            border: 0,
            background: '#FFFFFF',
            opacity: hasFocus ? 1 : 0,
            pointerEvents: 'none',
          }}
        >
          <RotateCw size={20} color="#30384D" />
        </button>
      ) : null}
      {refreshing ? (
        <View style={styles.spinner}>
          <ActivityIndicator color={tintColor as string} />
        </View>
      ) : null}
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  frame: { flex: 1, minHeight: 0 },
  spinner: { paddingVertical: 12, alignItems: 'center' },
})
