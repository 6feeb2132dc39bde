import { useEffect, useMemo, useState, useSyncExternalStore } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { AnimatedView, useAnimatedStyle, useSharedValue, withTiming } from '@/platform/motion'
import { WindowLayer } from '../overlay/WindowLayer'
import { useIsInUse } from '../quiet/InUse'
import { AeroToast } from './AeroToast'
import { CustomBase } from './CustomBase'
import { LogRecipeToast } from './LogRecipeToast'
import { useFreeEdge } from './Standing'
import {
  end,
  hide,
  hideFailures,
  liesBelowSheets,
  remove,
  type Shown,
  show,
  shown,
  type ToastRequest,
  waitsForParent,
} from './shown'

const FADE = 300
const AWAY = 300
/** At a time; others wait, so that each is seen as long as it says. */
const MOST = 3

/** Those that wait for the parent come one after the other, and hold up no others. */
const inSight = (toasts: readonly Shown[]) => [
  ...toasts.filter(waitsForParent).slice(0, 1),
  ...toasts.filter((toast) => !waitsForParent(toast)).slice(0, MOST),
]

const isHigh = ({ request }: Shown) => request.type === 'logRecipe'
/** Of the cards and of the current design's messages, from the lower edge of the window. */
const lowestOf = (toasts: readonly Shown[]) => (toasts.some(({ request }) => 'message' in request) ? 100 : 80)

/** The places of all messages: over every screen and sheet and above their buttons, and at the top for a logged meal. */
function ToastHost() {
  const toasts = useSyncExternalStore(shown.subscribe, shown.get)
  const isInUse = useIsInUse()
  const { top } = useSafeAreaInsets()
  const [size, setSize] = useState(0)
  const seen = inSight(toasts)
  const low = seen.filter((toast) => !isHigh(toast))
  const bottom = useFreeEdge(low.length > 0, size)
  if (toasts.length === 0) return null
  const draw = (all: readonly Shown[]) =>
    all.map((toast) => <Passing key={toast.id} toast={toast} isCovered={isInUse && liesBelowSheets(toast)} />)
  return (
    <WindowLayer>
      <View style={[styles.place, { top: top + 10 }]}>{draw(seen.filter(isHigh))}</View>
      <View
        onLayout={({ nativeEvent }) => setSize(nativeEvent.layout.height)}
        style={[styles.place, { bottom: Math.max(bottom, lowestOf(low)) }]}
      >
        {draw(low)}
      </View>
    </WindowLayer>
  )
}

/** Comes, stays for its time, or until the parent has seen to it, and goes. */
function Passing({ toast, isCovered }: { toast: Shown; isCovered: boolean }) {
  const { request, isLeaving } = toast
  const { visibilityTime = 'message' in request ? 3000 : 5000, action } = request
  const time = useMemo(() => ({ left: toast.isLeaving ? FADE : visibilityTime }), [toast, visibilityTime])
  const progress = useSharedValue(0)
  const movement = useAnimatedStyle(() => ({
    opacity: progress.value,
    transform: [{ translateX: AWAY * (1 - progress.value) }],
  }))
  useEffect(() => {
    progress.value = withTiming(isLeaving ? 0 : 1, { duration: FADE })
  }, [isLeaving, progress])
  useEffect(() => {
    if (!isLeaving && (isCovered || waitsForParent(toast))) return
    const since = Date.now()
    const timer = setTimeout(() => (isLeaving ? remove : end)(toast), time.left)
    return () => {
      clearTimeout(timer)
      time.left -= Date.now() - since
    }
  }, [toast, isLeaving, isCovered, time])

  const onPress = () => {
    if (isLeaving) return
    end(toast)
    action?.onPress()
  }
  if (isCovered) return null
  return (
    <AnimatedView accessibilityRole="alert" aria-live="polite" style={movement}>
      <Look
        request={{ ...request, action: action && { text: action.text, onPress } }}
        onClose={waitsForParent(toast) ? () => end(toast) : undefined}
      />
    </AnimatedView>
  )
}

function Look({ request, onClose }: { request: ToastRequest; onClose?: () => void }) {
  if ('message' in request) return <AeroToast {...request} onClose={onClose} />
  const { type = 'success', ...card } = request
  return type === 'logRecipe' ? <LogRecipeToast {...card} /> : <CustomBase {...card} type={type} />
}

export const CustomToast = Object.assign(ToastHost, { show, hide, hideFailures })

const styles = StyleSheet.create({
  // The oldest lies lowest, below all the one that waits for the parent.
  place: {
    position: 'absolute',
    left: 16,
    right: 16,
    zIndex: 9999,
    flexDirection: 'column-reverse',
    gap: 8,
    pointerEvents: 'box-none',
  },
})
