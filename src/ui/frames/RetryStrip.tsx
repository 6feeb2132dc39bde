import { StyleSheet, View } from 'react-native'
import { translate, useLanguage } from '@/i18n'
import { useBusy } from '../hooks/useBusy'
import { Text } from '../text/Text'
import { aeroTheme } from '../tokens/aero'

interface RetryStripProps {
  text: string
  onRetry: () => unknown
}

/** Stands above what can be used all the same, though something about it could not be loaded. */
export function RetryStrip({ text: message, onRetry }: RetryStripProps) {
  const [isAsking, retry] = useBusy(onRetry)
  useLanguage()
  return (
    <View accessibilityRole="alert" style={styles.strip}>
      <Text text={message} style={styles.text} />
      <Text
        accessibilityRole="button"
        aria-busy={isAsking}
        text={translate('common.askAgain')}
        onPress={isAsking ? undefined : retry}
        style={[styles.retry, isAsking && styles.busy]}
      />
    </View>
  )
}

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingLeft: 16,
    backgroundColor: colors.warningTertiary,
  },
  text: { ...text.regular.sm, flex: 1, paddingVertical: 12, color: colors.textDarker },
  retry: { ...text.semibold.sm, paddingVertical: 12, paddingHorizontal: 16, color: colors.brandPrimary },
  busy: { opacity: 0.5 },
})
