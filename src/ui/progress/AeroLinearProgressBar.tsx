/*
 * Draws a flat bar with an optional line of labels above it. The progress is limited and rounded
 * once, before anything uses it, so that the width, the words and the value for screen readers
 * agree. The whole is one accessible element and not several small ones.
 */
import { StyleSheet, View } from 'react-native'
import { translate } from '@/i18n'
import { Text } from '../text/Text'
import { aeroTheme } from '../tokens/aero'

const { colors, text } = aeroTheme

interface AeroLinearProgressBarProps {
  /** From 0 to 100. */
  progress: number
  /** Without it the bar is as wide as its place. */
  size?: number
  trackColor?: string
  progressColor?: string
  showRightSideLabel?: boolean
  /**
   * Also names the bar for screen readers, in place of the completed share.
   */
  leftSideLabel?: string
}

export function AeroLinearProgressBar(props: AeroLinearProgressBarProps) {
  const { size, trackColor = colors.backgroundTertiary, progressColor = colors.successPrimary } = props
  const { showRightSideLabel = true, leftSideLabel } = props
  // 130 becomes 100, -5 becomes 0 and 66.67 becomes 67. Without the limits the accessible value
  // could leave the range announced with it.
  const progress = Math.round(Math.min(100, Math.max(0, props.progress)))
  // Needed even when the right label is hidden, as it names the bar where there is no left label.
  const completed = `${progress}% ${translate('tastara.progress.myPathSection.completedLabel')}`
  return (
    <View
      accessible
      role="progressbar"
      aria-label={leftSideLabel ?? completed}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={progress}
      style={{ width: size }}
    >
      {(leftSideLabel || showRightSideLabel) && (
        <View style={styles.labels}>
          <Text text={leftSideLabel} style={[styles.label, styles.left]} />
          {showRightSideLabel && <Text text={completed} style={styles.label} />}
        </View>
      )}
      <View style={[styles.track, { backgroundColor: trackColor }]}>
        <View style={[styles.filled, { width: `${progress}%`, backgroundColor: progressColor }]} />
      </View>
    </View>
  )
}

/**
 * Only the left label shrinks, so a long one gives way to the share beside it. The track clips the
 * filled part to its round ends.
 */
const styles = StyleSheet.create({
  labels: { flexDirection: 'row', justifyContent: 'space-between', gap: 12, marginBottom: 8 },
  label: { ...text.regular.sm, color: colors.textDarker },
  left: { flexShrink: 1 },
  track: { height: 8, borderRadius: 4, overflow: 'hidden' },
  filled: { height: 8, borderRadius: 4 },
})
