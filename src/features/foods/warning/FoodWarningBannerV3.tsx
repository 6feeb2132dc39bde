/*
 * Shows a food's warning as a bordered row in the aero theme, with an icon and one line of text.
 * What a press does is left to the parent through onPress; the row itself neither navigates nor
 * reports anything.
 */
import CircleAlert from 'lucide-react-native/icons/circle-alert'
import { Pressable, StyleSheet } from 'react-native'
import { translate, useLanguage } from '@/i18n'
import type { HtmlSection } from '@/model/records'
import { aeroTheme, Text } from '@/ui'
import { excerptOf } from './excerpt'

const { colors, text } = aeroTheme

/** The beginning of a food's warning in one line; a press opens all of it. */
export function FoodWarningBannerV3({ warning, onPress }: { warning: HtmlSection; onPress: () => void }) {
  useLanguage()
  const excerpt = excerptOf(warning)
  // The warning is a required prop, but its content can still come out as empty plain text; then
  // the whole row is left out, icon included.
  if (!excerpt) return null
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <CircleAlert size={16} color={colors.textDarker} />
      <Text numberOfLines={1} text={`${translate('common.warning')}: ${excerpt}`} style={styles.text} />
    </Pressable>
  )
}

/**
 * flex: 1 gives the text the width that the icon leaves, so a long excerpt is cut within the row.
 * fontSize stands after the spread because it has to override the theme's size.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: colors.errorPrimary,
    backgroundColor: colors.errorTertiary,
  },
  pressed: { opacity: 0.8 },
  text: { ...text.semibold.xs, flex: 1, fontSize: 13, color: colors.brandPrimary },
})
