/*
 * Draws a strip from two store values: whether the device is offline decides if it shows at all,
 * and a persisted setting decides if the explanation below the title is open. The toggle writes
 * that setting back, which draws the strip again.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down'
import ChevronUp from 'lucide-react-native/icons/chevron-up'
import { Pressable, StyleSheet, View } from 'react-native'
import { setExpandOfflineBanner, useAppDispatch, useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { getColor, Text, typography } from '@/ui'

/** Says why some things don't work while the device is offline. */
export const OfflineBanner = () => {
  const dispatch = useAppDispatch()
  const isOffline = useAppSelector((state) => state.ui.isOffline)
  const isExpanded = useAppSelector((state) => state.persistedSettings.expandOfflineBanner)
  useLanguage()
  // Stays below the hooks: React needs the same hooks in the same order on each render, online or
  // offline.
  if (!isOffline) return null
  const Glyph = isExpanded ? ChevronUp : ChevronDown
  return (
    <View accessibilityRole="alert" style={styles.strip}>
      <View style={styles.row}>
        <Text text={translate('common.offline')} style={styles.title} />
        <Pressable
          accessibilityRole="button"
          aria-label={translate(isExpanded ? 'common.showLess' : 'common.readMore')}
          aria-expanded={isExpanded}
          onPress={() => dispatch(setExpandOfflineBanner(!isExpanded))}
          style={styles.toggle}
        >
          <Glyph size={12} strokeWidth={4} color="#FFFFFF" />
        </Pressable>
      </View>
      {isExpanded && <Text text={translate('common.offlineDesc')} style={styles.description} />}
    </View>
  )
}

/**
 * The strip has no padding on the right because the toggle brings its own: a 12 wide glyph centred
 * in 44 leaves 16 on either side, the same as the strip's left padding.
 */
const styles = StyleSheet.create({
  strip: { marginBottom: 16, paddingLeft: 16, backgroundColor: getColor('accent') },
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, fontFamily: typography.primary.bold, color: '#FFFFFF' },
  toggle: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  description: { paddingRight: 16, paddingBottom: 12, color: '#FFFFFF' },
})
