import { Pressable, StyleSheet, View } from 'react-native'
import { translate } from '@/i18n'
import { aeroTheme } from '@/ui'

interface FormPaginationProps {
  count: number
  position: number
  onPress: (index: number) => void
}

/** A dot for each question, joined by lines: those behind the parent are darker. */
export const FormPagination = ({ count, position, onPress }: FormPaginationProps) => (
  <View style={styles.dots}>
    {Array.from({ length: count }, (_, index) => (
      <Pressable
        // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
        key={index}
        accessibilityRole="button"
        aria-label={translate('spoken.position', { position: index + 1, count })}
        aria-current={index === position ? 'step' : undefined}
        onPress={() => onPress(index)}
        style={styles.step}
      >
        {index > 0 && <View style={[styles.line, index <= position && styles.done]} />}
        <View style={[styles.dot, index <= position && styles.done]} />
      </Pressable>
    ))}
  </View>
)

const { colors } = aeroTheme
const STEP = 48
const DOT = 12

const styles = StyleSheet.create({
  // The first dot has no line before it.
  dots: { height: 48, flexDirection: 'row', justifyContent: 'center', paddingRight: STEP - DOT },
  step: { minWidth: STEP, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  line: { flex: 1, height: 2, backgroundColor: colors.borderPrimary },
  dot: { width: DOT, height: DOT, borderRadius: DOT, backgroundColor: colors.borderPrimary },
  done: { backgroundColor: colors.brandPrimary },
})
