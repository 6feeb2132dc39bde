import type { LucideIcon } from 'lucide-react-native'
import { StyleSheet, View } from 'react-native'
import { aeroTheme } from '@/ui'

/** The round sign at the top of a page that tells something. */
export const InfoBadge = ({ icon: Sign, size }: { icon: LucideIcon; size: number }) => (
  <View aria-hidden style={[styles.badge, { width: size, height: size, borderRadius: size / 2 }]}>
    <Sign size={size * 0.42} color={aeroTheme.colors.brandPrimary} />
  </View>
)

const styles = StyleSheet.create({
  badge: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: aeroTheme.colors.infoTertiary,
  },
})
