/*
 * Draws a pill with a coloured dot and, on request, a translated word beside it. The status picks
 * colour and icon from `signs` and also names the translation, while the size sets the dot, the
 * icon and the text style. Without the word the label is still there for screen readers. The
 * pill's measures depend on each other, so that it keeps its height in both sizes and is round
 * when it holds the dot alone.
 */
import Check from 'lucide-react-native/icons/check'
import CircleAlert from 'lucide-react-native/icons/circle-alert'
import Info from 'lucide-react-native/icons/info'
import Star from 'lucide-react-native/icons/star'
import { StyleSheet, View } from 'react-native'
import { translate, useLanguage } from '@/i18n'
import { growth } from '../text/growth'
import { Text } from '../text/Text'
import { aeroTheme } from '../tokens/aero'

const { colors, text } = aeroTheme

/**
 * Each name here is also the end of a translation key under `tastara.statusBadges`, so a new row
 * needs its words there.
 */
const signs = {
  highRisk: { color: colors.errorPrimary, Icon: CircleAlert },
  allergen: { color: colors.warningPrimary, Icon: Info },
  new: { color: colors.infoPrimary, Icon: Star },
  tried: { color: colors.successPrimary, Icon: Check },
  babyAllergic: { color: colors.errorPrimary, Icon: CircleAlert },
  suspected: { color: colors.errorPrimary, Icon: CircleAlert },
} as const

/**
 * The height between the borders. The pill adds 2 for its border of 1 above and below, which makes
 * 28.
 */
const INNER_HEIGHT = 26

/**
 * The dot takes the pill's own background and has no icon, so nothing shows in it.
 */
const unknown = { color: colors.backgroundPrimary, Icon: null }

export type AeroBadgeStatus = keyof typeof signs

/** What a baby is allergic to, or may have reacted to; "allergen" where nobody knows what is in it. */
export type ReactionMark = Extract<AeroBadgeStatus, 'babyAllergic' | 'suspected' | 'allergen'>

export interface AeroStatusBadgeProps {
  status: AeroBadgeStatus
  /**
   * Changes only what is drawn: the label is read out either way.
   */
  withText?: boolean
  size?: 'sm' | 'md'
}

/** Marks a food or a meal for the active baby, in one coloured dot and, where there is room, a word. */
export function AeroStatusBadgeComponent({ status, withText = false, size = 'sm' }: AeroStatusBadgeProps) {
  useLanguage()
  // The type allows only names from `signs`; the fallback keeps a value that got past it at run
  // time from breaking the drawing.
  const { color, Icon } = signs[status] ?? unknown
  const dot = size === 'md' ? 24 : 16
  // The same space beside the dot as above it: (26 - 16) / 2 = 5 for `sm` and (26 - 24) / 2 = 1
  // for `md`. The word's right margin is 8 less this, 3 or 7, so it ends 8 from the border in both
  // sizes.
  const inset = (INNER_HEIGHT - dot) / 2
  const label = translate(`tastara.statusBadges.${status}`)
  return (
    <View style={[styles.pill, { paddingHorizontal: inset }]} accessible accessibilityRole="image" aria-label={label}>
      <View style={[styles.dot, { width: dot, height: dot, backgroundColor: color }, withText && styles.beforeText]}>
        {Icon && <Icon size={size === 'md' ? 16 : 12} color="#FFFFFF" />}
      </View>
      {withText && (
        <Text
          maxFontSizeMultiplier={growth.mark}
          text={label}
          style={[text.regular[size === 'md' ? 'base' : 'sm'], styles.label, { marginRight: 8 - inset }]}
        />
      )}
    </View>
  )
}

/**
 * Heights are minimums, so that a word in a larger font can stretch the pill instead of being cut
 * off.
 */
const styles = StyleSheet.create({
  pill: {
    minHeight: INNER_HEIGHT + 2,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    flexShrink: 0,
    borderRadius: 999,
    borderWidth: 1,
    borderColor: colors.borderSecondary,
    backgroundColor: colors.backgroundPrimary,
  },
  dot: { borderRadius: 999, alignItems: 'center', justifyContent: 'center' },
  beforeText: { marginBottom: 1 },
  label: { marginLeft: 4, color: colors.brandPrimary },
})
