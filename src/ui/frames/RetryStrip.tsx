import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native'
import { translate, useLanguage } from '@/i18n'
import { useBusy } from '../hooks/useBusy'
import { growth } from '../text/growth'
import { Text } from '../text/Text'
import { aeroTheme } from '../tokens/aero'

interface RetryStripProps {
  text: string
  /** Left out as long as there is nothing to do but wait. */
  onRetry?: () => unknown
  /** Of its button. */
  label?: string
}

/** Stands above what can be used all the same, though something about it could not be loaded. */
export function RetryStrip({ text: message, onRetry, label = translate('common.askAgain') }: RetryStripProps) {
  const [isAsking, retry] = useBusy(async () => onRetry?.())
  useLanguage()
  return (
    <View accessibilityRole="alert" style={styles.strip}>
      <Text maxFontSizeMultiplier={growth.label} text={message} style={styles.text} />
      {onRetry ? (
        <Pressable
          accessibilityRole="button"
          aria-busy={isAsking}
          disabled={isAsking}
          onPress={retry}
          style={({ pressed }) => [styles.retry, pressed && styles.pressed]}
        >
          <Text maxFontSizeMultiplier={growth.mark} text={label} style={[styles.label, isAsking && styles.asking]} />
          {isAsking && <ActivityIndicator size="small" color={colors.brandPrimary} style={StyleSheet.absoluteFill} />}
        </Pressable>
      ) : (
        <ActivityIndicator size="small" color={colors.brandPrimary} style={styles.retry} />
      )}
    </View>
  )
}

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  strip: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    marginHorizontal: 16,
    marginVertical: 8,
    paddingLeft: 16,
    borderRadius: 12,
    backgroundColor: colors.warningTertiary,
  },
  // A long label goes below rather than press the sentence into a column.
  text: {
    ...text.regular.sm,
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 190,
    paddingVertical: 12,
    color: colors.textDarker,
  },
  retry: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 16 },
  pressed: { opacity: 0.6 },
  label: { ...text.semibold.sm, color: colors.brandPrimary },
  // Its width stays, or the sentence beside it would break anew.
  asking: { opacity: 0 },
})
