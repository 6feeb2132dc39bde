import type { ReactNode } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { AnimatedView, useAnimatedStyle } from '@/platform/motion'
import { Overlay } from '../overlay/Overlay'
import { Text } from '../text/Text'
import { aeroTheme } from '../tokens/aero'
import { getToastColors, getToastIcon } from './looks'
import type { AeroToastType } from './useAeroToast'
import { usePassing } from './usePassing'

const { text: type } = aeroTheme

export interface AeroToastProps {
  visible: boolean
  message: string
  title?: string
  type?: AeroToastType
  /** Milliseconds until it hides itself. */
  duration?: number
  /** Called when it has gone. */
  onHide?: () => void
  position?: 'bottom' | 'top'
  bottomOffset?: number
  topOffset?: number
  /** "left" enters from the right, "right" from the left; it leaves the same way. */
  slideDirection?: 'left' | 'right'
  /** Over every screen, its header and the tab bar, instead of over the view that holds it. */
  useAbsolutePosition?: boolean
  actionText?: string
  onActionPress?: () => void
  customIcon?: ReactNode
  portalName?: string
  request?: number
}

export function AeroToast(props: AeroToastProps) {
  const { visible, message, title, type: kind = 'success', duration = 3000, onHide } = props
  const { position = 'bottom', bottomOffset = 100, topOffset = 100, slideDirection = 'left' } = props
  const { useAbsolutePosition = false, actionText, onActionPress, customIcon, portalName = 'aero-toast' } = props
  const subject = JSON.stringify([props.request, kind, title, message, actionText])
  const { isDrawn, isShown, progress, leave } = usePassing({ visible, subject, duration, onGone: onHide })
  const away = slideDirection === 'left' ? 300 : -300
  const movement = useAnimatedStyle(() => ({
    opacity: progress.value,
    transform: [{ translateX: away * (1 - progress.value) }],
  }))
  if (!isDrawn) return null

  const colors = getToastColors(kind)
  const ink = { color: colors.text }
  const toast = (
    <View style={[styles.frame, position === 'top' ? { top: topOffset } : { bottom: bottomOffset }]}>
      <AnimatedView
        accessibilityRole="alert"
        aria-live="polite"
        style={[
          styles.panel,
          title ? styles.fromTop : null,
          { backgroundColor: colors.background, borderColor: colors.border },
          movement,
        ]}
      >
        {customIcon ?? getToastIcon(kind)}
        <View style={styles.texts}>
          {title ? <Text text={title} style={[styles.title, ink]} /> : null}
          <Text text={message} style={[type.regular.sm, ink]} />
        </View>
        {actionText && onActionPress ? (
          <Pressable
            accessibilityRole="button"
            hitSlop={10}
            disabled={!isShown}
            style={styles.action}
            onPress={() => {
              onActionPress()
              leave()
            }}
          >
            <Text text={actionText} style={[styles.actionText, ink]} />
          </Pressable>
        ) : null}
      </AnimatedView>
    </View>
  )
  return useAbsolutePosition ? <Overlay name={portalName}>{toast}</Overlay> : toast
}

const styles = StyleSheet.create({
  frame: { position: 'absolute', left: 20, right: 20, zIndex: 9999, pointerEvents: 'box-none' },
  panel: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 8,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.1)',
    elevation: 5,
  },
  fromTop: { alignItems: 'flex-start' },
  texts: { flex: 1 },
  title: { ...type.semibold.sm, marginTop: 2, marginBottom: 4 },
  // The touch area reaches into the gap before it and the inset behind it.
  action: { paddingVertical: 4, paddingHorizontal: 8, marginLeft: -4, marginRight: -8, maxWidth: '45%' },
  actionText: { ...type.semibold.sm, textDecorationLine: 'underline' },
})
