/*
 * Shows the badges in one row per category, with those not yet earned faded. Milestones, progress
 * and skills are loaded apart and joined into one state, which decides between a retry,
 * placeholders and the rows. allBadges turns the loaded data into rows, and only version v3 hands
 * it the path that the stage badges come from.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { MilestoneBadge } from '@/common/milestones'
import {
  dataOf,
  known,
  together,
  useGetCurrentSkillsQuery,
  useGetMilestonesQuery,
  useGetProgressQuery,
  useOrvantaVersion,
} from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { aeroTheme, growth, LoadingFailed, SightRow, Text } from '@/ui'
import { Placeholders } from '../page/Placeholders'
import { ProgressPage } from '../page/ProgressPage'
import { allBadges, type ShownBadge } from './allBadges'

/** Every badge that the baby can earn. */
export function MilestonesScreen() {
  const babyId = useAppSelector(selectActiveBabyId)
  const milestones = known(useGetMilestonesQuery(babyId))
  // Asked for in every version, because hooks must run on each render. Whether a failure here
  // matters is settled by needed, which leaves the path out unless the version is v3.
  const path = together({
    progress: known(useGetProgressQuery({ babyId })),
    skills: known(useGetCurrentSkillsQuery({ babyId })),
  })
  // While this has no value the placeholders stay, even if the milestones are known. Otherwise the
  // rows would first appear in the older form and then change.
  const version = useOrvantaVersion()
  // Without the path its badges would be missing.
  const needed = version === 'v3' ? together({ milestones, path }) : milestones
  useLanguage()
  // A failure of what is needed is tested first, so the retry wins over the placeholders. The
  // check on milestones.state is also what lets the type checker accept milestones.data, as needed
  // may be the joined state.
  return (
    <ProgressPage title={translate('tastara.progress.myAchievementsSection.title')}>
      {needed.state === 'failed' ? (
        <LoadingFailed onRetry={needed.retry} />
      ) : milestones.state !== 'known' || needed.state === 'loading' || !version ? (
        <Placeholders count={9} width={94} height={110} />
      ) : (
        <ScrollView showsVerticalScrollIndicator={false} style={styles.rows}>
          {allBadges(milestones.data, version === 'v3' ? dataOf(path) : undefined).map(({ title, badges }) => (
            <View key={title} style={styles.category}>
              <Text accessibilityRole="header" tx={title} style={styles.title} />
              <SightRow aria-label={translate(title)} contentContainerStyle={styles.row}>
                {badges.map(({ key, ...badge }) => (
                  <Badge key={key} {...badge} />
                ))}
              </SightRow>
            </View>
          ))}
        </ScrollView>
      )}
    </ProgressPage>
  )
}

/**
 * One accessible element that is read out by its caption. A badge not yet earned is marked as
 * disabled besides being faded, so the difference can also be noticed without seeing it.
 */
const Badge = ({ picture, caption, count, isEarned }: Omit<ShownBadge, 'key'>) => (
  <View accessible aria-label={caption} aria-disabled={!isEarned} style={[styles.badge, !isEarned && styles.faded]}>
    <MilestoneBadge picture={picture} count={count} />
    <Text numberOfLines={3} maxFontSizeMultiplier={growth.mark} text={caption} style={styles.caption} />
  </View>
)

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  // The rows run to the edges of the screen.
  rows: { marginHorizontal: -20 },
  category: { paddingBottom: 32 },
  title: { ...text.bold.lg, marginHorizontal: 20, marginBottom: 16, color: colors.brandPrimary },
  row: { paddingHorizontal: 12 },
  badge: { width: 102, paddingHorizontal: 8, alignItems: 'center' },
  faded: { opacity: 0.25 },
  caption: { ...text.bold.xs, marginTop: 8, textAlign: 'center', color: colors.brandPrimary },
})
