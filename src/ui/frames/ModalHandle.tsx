/*
 * Draws a short bar centred on a strip and wraps it in `PullDown`, which is given a spoken label
 * for closing and goes back when pulled. The room above the bar is the modal's inset plus the
 * medium spacing. A `style` from outside comes last, so a `paddingTop` in it would replace that
 * sum.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { goBack } from '@/core/navigation'
import { translate } from '@/i18n'
import { PullDown } from '../drag/PullDown'
import { colors } from '../tokens/colors'
import { spacing } from '../tokens/spacing'
import { useModalInset } from './useModalInset'

/** The grab bar at the top of a modal screen, which closes it. */
export function ModalHandle({ style }: { style?: StyleProp<ViewStyle> }) {
  const inset = useModalInset()
  return (
    <PullDown label={translate('spoken.close')} onPull={goBack}>
      <View style={[styles.strip, { paddingTop: inset + spacing.medium }, style]}>
        <View style={styles.bar} />
      </View>
    </PullDown>
  )
}

const styles = StyleSheet.create({
  strip: { alignItems: 'center', paddingBottom: spacing.medium, backgroundColor: colors.backgroundContrast },
  bar: { width: '13%', height: 4, borderRadius: 4, backgroundColor: colors.separator },
})
