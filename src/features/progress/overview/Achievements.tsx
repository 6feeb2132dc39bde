/*
 * Shows the earned badges as a sideways row, or a line of text when there are none, and provides
 * the link to the page with all milestones. The badges arrive ready made, so nothing is computed
 * here but the snapping distance. The link is exported by itself because the screen places it in
 * the section's heading, away from the row.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right'
import { Pressable, StyleSheet, View } from 'react-native'
import { MilestoneBadge } from '@/common/milestones'
import { navigate, Routes } from '@/core/navigation'
import { POSTHOG_EVENTS, trackPostHog } from '@/core/reports'
import { translate } from '@/i18n'
import { aeroTheme, growth, SnapRow, Text } from '@/ui'
import type { EarnedBadge } from '../badges/earnedBadges'

function viewAll() {
  trackPostHog(POSTHOG_EVENTS.progressMilestonesViewed)
  navigate(Routes.milestones)
}

export const ViewAllLink = () => (
  <Pressable
    accessibilityRole="link"
    hitSlop={12}
    onPress={viewAll}
    style={({ pressed }) => [styles.link, pressed && styles.pressed]}
  >
    <Text text={translate('tastara.progress.myAchievementsSection.viewAllLabel')} style={styles.linkText} />
    <ChevronRight size={16} color={colors.brandPrimary} />
  </Pressable>
)

/**
 * Width and gap together make one snapping step: 90 + 32 = 122. The `badge` style uses the same
 * two constants, so a stop always falls on the start of a badge; change them here and not in the
 * style.
 */
const WIDTH = 90
const GAP = 32

export const Achievements = ({ badges }: { badges: readonly EarnedBadge[] }) =>
  badges.length === 0 ? (
    <Text tx="tastara.progress.myAchievementsSection.emptyStateText" style={styles.empty} />
  ) : (
    <View style={styles.row}>
      <SnapRow interval={WIDTH + GAP} paddingLeft={20} paddingRight={20}>
        {badges.map(({ key, picture, caption, count }) => (
          <View key={key} style={styles.badge}>
            <MilestoneBadge width={WIDTH} picture={picture} count={count} />
            <Text numberOfLines={3} maxFontSizeMultiplier={growth.mark} text={caption} style={styles.caption} />
          </View>
        ))}
      </SnapRow>
    </View>
  )

const { colors, text } = aeroTheme

/**
 * The row's margin of -20 cancels the padding around it, so badges can slide to the edge of the
 * screen, while the padding of 20 given to `SnapRow` brings the first one back in line with the
 * heading.
 */
const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  pressed: { opacity: 0.6 },
  linkText: { ...text.semibold.base, color: colors.brandPrimary },
  empty: { ...text.regular.base, textAlign: 'center', color: colors.textLighter },
  row: { marginHorizontal: -20 },
  badge: { width: WIDTH, marginRight: GAP, alignItems: 'center' },
  caption: { ...text.regular.sm, marginTop: 4, textAlign: 'center', color: colors.textDarker },
})
