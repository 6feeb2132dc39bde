/*
 * Draws one message as a row: an icon, the texts, and optionally an action and a close button. The
 * kind picks the colours and, without a `customIcon`, the icon. It keeps no state and no timer:
 * presses go straight to the callbacks it is given, and whoever renders it decides how long it
 * stays.
 */
import X from 'lucide-react-native/icons/x'
import { Pressable, StyleSheet, View } from 'react-native'
import { translate } from '@/i18n'
import { Text } from '../text/Text'
import { aeroTheme } from '../tokens/aero'
import { getToastColors, getToastIcon } from './looks'
import type { AeroToastRequest } from './shown'

const { text: type } = aeroTheme

interface AeroToastProps extends AeroToastRequest {
  /** For one that doesn't go by itself. */
  onClose?: () => void
}

/** A confirmation or a failure of the current design, often with a way on or back. */
export function AeroToast({ type: kind = 'success', message, title, customIcon, action, onClose }: AeroToastProps) {
  const colors = getToastColors(kind)
  const ink = { color: colors.text }
  // Built once and placed in one of two spots: with a title it goes under the message, inside the
  // column of texts; without one it stands to the right of them. Without an action it is undefined
  // and nothing is drawn.
  const way = action && (
    <Pressable
      accessibilityRole="button"
      hitSlop={10}
      style={title ? styles.actionBelow : styles.action}
      onPress={action.onPress}
    >
      <Text text={action.text} style={[styles.actionText, ink]} />
    </Pressable>
  )
  return (
    <View
      style={[
        styles.panel,
        title ? styles.fromTop : null,
        { backgroundColor: colors.background, borderColor: colors.border },
      ]}
    >
      {customIcon ?? getToastIcon(kind)}
      <View style={styles.texts}>
        {title ? <Text text={title} style={[styles.title, ink]} /> : null}
        <Text text={message} style={[type.regular.sm, ink]} />
        {title ? way : null}
      </View>
      {title ? null : way}
      {onClose ? (
        <Pressable accessibilityRole="button" aria-label={translate('spoken.close')} hitSlop={12} onPress={onClose}>
          <X size={20} color={colors.text} />
        </Pressable>
      ) : null}
    </View>
  )
}

/**
 * In `action`, the margin of -8 on the right cancels the padding of 8, so the label ends at the
 * panel's inset. On the left, gap 8, margin -4 and padding 8 leave 12 between message and label.
 */
const styles = StyleSheet.create({
  panel: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginHorizontal: 4,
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
  actionBelow: { alignSelf: 'flex-start', marginTop: 8 },
  actionText: { ...type.semibold.sm, textDecorationLine: 'underline' },
})
