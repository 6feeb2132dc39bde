/*
 * Gathers four answers about the baby and spreads them over the summary, the achievements and the
 * path, so that each section can load or fail without blocking the rest. `mapKnown` derives the
 * figures and badges while keeping the state of the answer they come from. A press on a stage
 * stores it in local state, and that opens `StageSheet`, which is drawn beside the page and not
 * inside its scroll view.
 */
import { type ReactNode, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { ReadinessQuizCTA } from '@/common/readiness'
import { type ReturnTo, Routes } from '@/core/navigation'
import {
  answerOnly,
  type Known,
  known,
  together,
  useGetBabyQuery,
  useGetCurrentSkillsQuery,
  useGetFoodsTriedQuery,
  useGetMilestonesQuery,
  useGetProgressQuery,
} from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { type TranslationKey, translate, useLanguage } from '@/i18n'
import { shouldShowReadinessQuiz } from '@/model/babies'
import { aeroTheme, LoadingFailed, RetryStrip, Text } from '@/ui'
import { getAllAchievedMilestones } from '../badges/earnedBadges'
import { allergenFoods } from '../foods/triedFoods'
import { useCardWidth } from '../page/Cards'
import { Placeholders } from '../page/Placeholders'
import { ProgressPage } from '../page/ProgressPage'
import { Achievements, ViewAllLink } from './Achievements'
import { Path } from './Path'
import { type Stage, StageSheet } from './StageSheet'
import { Summary } from './Summary'

/**
 * Applies `change` only to known data. A loading or failed answer passes through as it is, with
 * its `retry`, so a derived figure can be treated like the answer itself.
 */
const mapKnown = <From, To>(answer: Known<From>, change: (data: From) => To): Known<To> =>
  answer.state === 'known' ? { state: 'known', data: change(answer.data) } : answer

/**
 * The nested route back to this very screen, through the tabs and the home tab, handed to the
 * readiness quiz.
 */
const backHere: ReturnTo = {
  screen: Routes.tabs,
  params: { screen: Routes.home, params: { screen: Routes.progress } },
}

/** How high they are: in Spanish one of their names takes a line more. */
const BADGES = { en: 142, es: 162 }

/** How far the baby has come, with the way into each part of it. */
export function ProgressScreen() {
  const babyId = useAppSelector(selectActiveBabyId)
  const progress = known(useGetProgressQuery({ babyId }, answerOnly()))
  const milestones = known(useGetMilestonesQuery(babyId, answerOnly()))
  const foodsTried = known(useGetFoodsTriedQuery({ babyId }, answerOnly()))
  const skills = known(useGetCurrentSkillsQuery({ babyId }, answerOnly()))
  // Not among the answers that can fail the page: without a baby the sheet simply falls back to
  // the name 'Baby', as it does for an empty name.
  const { currentData: baby } = useGetBabyQuery(babyId, answerOnly())
  // The sheet is open while this holds a stage; `onClose` empties it again.
  const [stage, setStage] = useState<Stage>()
  const width = useCardWidth()
  const language = useLanguage()

  const reached = progress.state === 'known' ? progress.data : undefined
  // Badges need all three answers at once, so they are joined before anything is computed. The
  // allergens figure doesn't wait for them, as it comes from `foodsTried` alone.
  const badges = mapKnown(together({ milestones, progress, skills }), (known) =>
    getAllAchievedMilestones(known.milestones, known.progress, known.skills),
  )
  // Keeps only the failed answers, and `flatMap` narrows their type so that `retry` can be called
  // on each.
  const failed = [progress, milestones, foodsTried, skills].flatMap((answer) =>
    answer.state === 'failed' ? [answer] : [],
  )

  // Failures show in one of two places. If `progress` failed, the path section shows
  // `LoadingFailed`, whose retry asks for `progress` alone, and the strip stays away. If only
  // others failed, say `foodsTried`, the strip appears and retries just those, while the allergens
  // tile shows a dash. Failed badges leave out the whole achievements section. Its placeholder
  // spans two cards and their gap: with cards of 160 that is 2 * 160 + 16 = 336.
  return (
    <>
      <ProgressPage isOverview title={translate('tastara.progress.title')}>
        <ScrollView showsVerticalScrollIndicator={false} style={styles.scroll} contentContainerStyle={styles.content}>
          {progress.state !== 'failed' && failed.length > 0 && (
            <RetryStrip
              text={translate('library.errorTitle')}
              onRetry={() => Promise.all(failed.map(({ retry }) => retry()))}
            />
          )}
          {shouldShowReadinessQuiz(baby?.readinessquiz) && (
            <ReadinessQuizCTA showSubtitle={false} returnTo={backHere} />
          )}
          <Section title="tastara.progress.myProgressSection.title">
            <Summary
              figures={{
                foods: mapKnown(progress, ({ foodsTried }) => foodsTried),
                meals: mapKnown(progress, ({ mealsCooked }) => mealsCooked),
                badges: mapKnown(badges, ({ length }) => length),
                allergens: mapKnown(foodsTried, (foods) => allergenFoods(foods).length),
              }}
            />
          </Section>
          {badges.state !== 'failed' && (
            <Section title="tastara.progress.myAchievementsSection.title" link={<ViewAllLink />}>
              {badges.state === 'loading' ? (
                <Placeholders count={1} width={2 * width + 16} height={BADGES[language]} />
              ) : (
                <Achievements badges={badges.data} />
              )}
            </Section>
          )}
          <Section title="tastara.progress.myPathSection.title">
            <Text tx="tastara.progress.myPathSection.description" style={styles.description} />
            {progress.state === 'loading' && <Placeholders count={4} width={width} height={80} />}
            {progress.state === 'failed' && <LoadingFailed onRetry={progress.retry} />}
            {reached && <Path stages={reached.stages} onStagePress={setStage} />}
          </Section>
        </ScrollView>
      </ProgressPage>
      <StageSheet
        stage={stage}
        babyName={baby?.name || 'Baby'}
        isBabyNotReady={shouldShowReadinessQuiz(baby?.readinessquiz)}
        onClose={() => setStage(undefined)}
      />
    </>
  )
}

interface SectionProps {
  title: TranslationKey
  link?: ReactNode
  children: ReactNode
}

/**
 * The title may shrink, so a long one wraps instead of pushing the link out of the row.
 */
const Section = ({ title, link, children }: SectionProps) => (
  <View>
    <View style={styles.heading}>
      <Text accessibilityRole="header" tx={title} style={styles.title} />
      {link}
    </View>
    {children}
  </View>
)

const { colors, text } = aeroTheme

/**
 * The negative margin of `scroll` and the padding of `content` cancel each other out: the content
 * stays in line with the page's title while the scroll view reaches the screen's edges and doesn't
 * clip what runs up to them.
 */
const styles = StyleSheet.create({
  scroll: { marginHorizontal: -20 },
  content: { gap: 32, paddingHorizontal: 20, paddingBottom: 40 },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8, marginBottom: 12 },
  title: { ...text.semibold['2xl'], flexShrink: 1, color: colors.brandPrimary },
  description: { ...text.regular.base, marginBottom: 24, color: colors.textLighter },
})
