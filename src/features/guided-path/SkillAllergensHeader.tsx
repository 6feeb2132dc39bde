/*
 * Draws a bar with nothing but a back chevron. The safe-area inset becomes padding of the bar
 * itself, so its background reaches the top edge of the screen while the chevron stays below the
 * inset.
 */
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { BackChevron } from '@/common/headers/BackChevron'
import { aeroTheme } from '@/ui'

export const SkillAllergensHeader = () => {
  const { top } = useSafeAreaInsets()
  return (
    <View style={[styles.bar, { paddingTop: top }]}>
      <View style={styles.row}>
        <BackChevron color={aeroTheme.colors.iconPrimary} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  bar: { backgroundColor: aeroTheme.colors.backgroundPrimary },
  row: { flexDirection: 'row', padding: 16 },
})
