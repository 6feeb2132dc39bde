/*
 * Draws the home page of the active baby from several queries and picks what fills it: the
 * readiness quiz, or else a loading place, a failure with a retry, or the full body. Only the
 * skills query decides between the last three. Meals, plan and progress are handed down as they
 * are, undefined until they arrive. The introduction of a skill runs beside this: IntroRequest or
 * the body calls introduce, which sets isIntroOpen, and that mounts the bottom sheet.
 */
import { useCallback, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { AeroQuickNavigationActions } from '@/common/AeroQuickNavigationActions'
import { useQuestionnaireResume } from '@/common/questionnaire'
import { setCorrectLocaleString } from '@/content/reading/locale'
import {
  answerOnly,
  known,
  useGetBabyQuery,
  useGetCurrentSkillsQuery,
  useGetMealPlanQuery,
  useGetMealPlanRecipesForHomeQuery,
  useGetProgressQuery,
} from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { useLanguage } from '@/i18n'
import { shouldShowReadinessQuiz } from '@/model/babies'
import { LoadingFailed, RefreshControl, Screen, useDrawnLater } from '@/ui'
import { whenNeeded } from '@/ui/loading/whenNeeded'
import { HomeScreenHeading } from './HomeScreenHeading'
import { skillToBegin } from './next-skill/NextSkillCard'
import { useIntroRequest } from './next-skill/useIntroRequest'
import { OrvantaHomeBody } from './OrvantaHomeBody'
import { OrvantaLoading } from './OrvantaLoading'
import { ProfessionalQuoteV3 } from './ProfessionalQuoteV3'
import { useHomeAttributes } from './useHomeAttributes'
import { useHomeRefresh } from './useHomeRefresh'

/**
 * The import sits inside the function, so loading this page's module doesn't by itself run the
 * quiz, the guides or the sheet. Each then picks its named export out of the module.
 */
const ReadinessQuiz = whenNeeded(() =>
  import('@/common/readiness/ReadinessQuiz').then((module) => module.ReadinessQuiz),
)
const ForYouGuidesV3 = whenNeeded(() =>
  import('@/common/library/ForYouGuidesV3').then((module) => module.ForYouGuidesV3),
)
const AeroBottomSheetIntroSkill = whenNeeded(() =>
  import('./next-skill/AeroBottomSheetIntroSkill').then((module) => module.AeroBottomSheetIntroSkill),
)

/** What another parent may have changed since. */
const SHOWN = [
  'StagesSkills',
  'MealPlan',
  'MealPlanRecipesForHome',
  'Milestones',
  'Tracked',
  'Progress',
  'Baby',
] as const

/** Apart from the page, which isn't drawn again only because the baby's record is renewed. */
function IntroRequest({ introduce }: { introduce: () => void }) {
  // Asked without answerOnly, since isFetching matters here: while a cached record is being
  // renewed the request holds back, so the choice between quiz and introduction rests on the
  // renewed record.
  const { currentData: baby, isFetching } = useGetBabyQuery(useAppSelector(selectActiveBabyId))
  // When the quiz is due, the || stops there and introduce isn't called, so the sheet doesn't open
  // over the quiz.
  useIntroRequest(Boolean(baby && !isFetching), () => shouldShowReadinessQuiz(baby?.readinessquiz) || introduce())
  return null
}

/** The home of a baby on the current experience. Its body waits for the skills alone; everything else fills in. */
export function HomeV3Content() {
  const babyId = useAppSelector(selectActiveBabyId)
  // The locale is part of the arguments of both meal queries, so another language asks for its own
  // meals and plan.
  const locale = setCorrectLocaleString(useLanguage())
  const skills = known(useGetCurrentSkillsQuery({ babyId }, answerOnly()))
  // RTK Query empties currentData when the arguments change, unlike data, so the meals of one baby
  // don't linger on the page of another.
  const { currentData: plannedMeals } = useGetMealPlanRecipesForHomeQuery({ babyId, locale }, answerOnly())
  // As long as the plan is unknown, hasMealPlan below is undefined rather than false. Only a plan
  // that has arrived with no recipes gives false, which is what brings up the banner in the body.
  const { currentData: plan } = useGetMealPlanQuery({ babyId, locale }, answerOnly())
  const { currentData: progress } = useGetProgressQuery({ babyId }, answerOnly())
  const [isRefreshing, refresh] = useHomeRefresh(SHOWN)
  // Undefined while loading and after a failure, so a check on current is enough wherever the page
  // needs skills.
  const current = skills.state === 'known' ? skills.data : undefined
  useHomeAttributes(current, progress)
  useQuestionnaireResume()

  // A failure also ends the loading, so the guides can still appear below the error message.
  const hasRest = useDrawnLater(skills.state !== 'loading', false)
  /** Undefined until the next skill is introduced for the first time. */
  const [isIntroOpen, setIsIntroOpen] = useState<boolean>()
  // Keeps its identity between renders. The body is memoized, and a new function each time would
  // draw it again for nothing.
  const introduce = useCallback(() => setIsIntroOpen(true), [])
  // With answerOnly, in contrast to IntroRequest, which also has to know whether a fetch is under
  // way.
  const { currentData: baby } = useGetBabyQuery(babyId, answerOnly())
  const isNotReady = shouldShowReadinessQuiz(baby?.readinessquiz)

  return (
    <Screen
      variant="scroll"
      statusBarStyle="light"
      contentContainerStyle={styles.page}
      ScrollViewProps={{ refreshControl: <RefreshControl refreshing={isRefreshing} onRefresh={refresh} /> }}
    >
      {isNotReady ? (
        <ReadinessQuiz />
      ) : (
        <>
          {skills.state === 'loading' && <OrvantaLoading />}
          {skills.state === 'failed' && (
            <>
              <HomeScreenHeading foodsTriedCount={progress?.foodsTried} />
              <AeroQuickNavigationActions />
              <LoadingFailed onRetry={skills.retry} />
            </>
          )}
          {current && (
            <OrvantaHomeBody
              babyId={babyId}
              current={current}
              progress={progress}
              plannedMeals={plannedMeals}
              hasMealPlan={plan && Object.keys(plan.recipes).length > 0}
              onShowAllergenInfo={introduce}
            />
          )}
        </>
      )}
      {hasRest && (
        <>
          <View style={styles.articles}>
            <ForYouGuidesV3 trackHomeArticleClicks />
          </View>
          {current?.quote && <ProfessionalQuoteV3 quote={current.quote} />}
        </>
      )}
      {current && <IntroRequest introduce={introduce} />}
      {current && isIntroOpen !== undefined && (
        <AeroBottomSheetIntroSkill
          skill={isIntroOpen ? (skillToBegin(current) ?? current.nextSkill) : undefined}
          onDismiss={() => setIsIntroOpen(false)}
        />
      )}
    </Screen>
  )
}

/**
 * The page has no side padding, so rows inside it can scroll to the edges of the screen. A block
 * that needs a margin brings its own, as the articles do with 20.
 */
const styles = StyleSheet.create({
  page: { gap: 40, paddingBottom: 40 },
  articles: { paddingHorizontal: 20 },
})
