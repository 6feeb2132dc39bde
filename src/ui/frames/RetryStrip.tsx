import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native'
import { sendReadsAgain } from '@/core/rest/freshness/sendReadsAgain'
import { translate, useLanguage } from '@/i18n'
import { useBusy } from '../hooks/useBusy'
import { useFrameWidth } from '../hooks/useFrameWidth'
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
  const [isAsking, retry] = useBusy(async () => {
    sendReadsAgain()
    return onRetry?.()
  })
  const width = useFrameWidth() - 2 * SIDE
  useLanguage()
  const spinner = (
    <ActivityIndicator
      size="small"
      color={colors.brandPrimary}
      aria-label={translate('spoken.loading')}
      style={onRetry ? StyleSheet.absoluteFill : styles.retry}
    />
  )
  return (
    <View accessibilityRole="alert" style={[styles.strip, { width }]}>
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
          {isAsking && spinner}
        </Pressable>
      ) : (
        spinner
      )}
    </View>
  )
}

const { colors, text } = aeroTheme

/** Left free beside it, however much room the page around it leaves. */
const SIDE = 20
/** Between its edge and what is written in it. */
const INSET = 16

const styles = StyleSheet.create({
  strip: {
    alignSelf: 'center',
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    marginVertical: 8,
    paddingVertical: 8,
    paddingHorizontal: INSET,
    borderRadius: 12,
    backgroundColor: colors.warningTertiary,
  },
  // A long label goes below rather than press the sentence into a column.
  text: {
    ...text.regular.sm,
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 160,
    paddingVertical: 4,
    color: colors.textDarker,
  },
  // Its touch area reaches to the edge.
  retry: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: INSET,
    marginRight: -INSET,
    marginVertical: -8,
  },
  pressed: { opacity: 0.6 },
  label: { ...text.semibold.sm, color: colors.brandPrimary },
  // Its width stays, or the sentence beside it would break anew.
  asking: { opacity: 0 },
})
