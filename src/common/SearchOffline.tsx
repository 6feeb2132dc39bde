import WifiOff from 'lucide-react-native/icons/wifi-off'
import { ScrollView, StyleSheet } from 'react-native'
import { aeroTheme, Text } from '@/ui'

/** In the place of what a search would find. It scrolls: small phones leave it little room below the banner. */
export const SearchOffline = () => (
  <ScrollView contentContainerStyle={styles.column}>
    <WifiOff size={48} color={colors.textLighter} />
    <Text accessibilityRole="header" tx="explore.offlineTitle" style={styles.title} />
    <Text tx="explore.offlineDescription" style={styles.text} />
  </ScrollView>
)

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  column: { alignItems: 'center', paddingTop: 64, paddingBottom: 16, paddingHorizontal: 20, gap: 8 },
  title: { ...text.bold.xl, textAlign: 'center', color: colors.brandPrimary },
  text: { ...text.regular.base, textAlign: 'center', color: colors.textLighter },
})
