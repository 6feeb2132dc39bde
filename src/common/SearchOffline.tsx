import WifiOff from 'lucide-react-native/icons/wifi-off'
import { StyleSheet, View } from 'react-native'
import { aeroTheme, Text } from '@/ui'

/** In the place of what a search would find. */
export const SearchOffline = () => (
  <View style={styles.column}>
    <WifiOff size={48} color={colors.textLighter} />
    <Text accessibilityRole="header" tx="explore.offlineTitle" style={styles.title} />
    <Text tx="explore.offlineDescription" style={styles.text} />
  </View>
)

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  column: { alignItems: 'center', paddingTop: 64, paddingHorizontal: 20, gap: 8 },
  title: { ...text.bold.xl, textAlign: 'center', color: colors.brandPrimary },
  text: { ...text.regular.base, textAlign: 'center', color: colors.textLighter },
})
