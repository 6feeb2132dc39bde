/*
 * Shows the active baby's quiz answers and leads back into the quiz in three ways: to change one
 * answer, to have the changed answers judged, or to take the whole quiz again. The outer screen
 * loads the record and sets up the header; Answers draws the rows and remembers the answers it
 * began with, so that the button for a new result works only after a change. The params given to
 * Routes.auth tell the quiz screens which of the three ways was taken, and returnTo travels along
 * for the end.
 */
import Check from 'lucide-react-native/icons/check'
import Pencil from 'lucide-react-native/icons/pencil'
import { useEffect, useState } from 'react'
import { Pressable, ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { HeaderProfile, HeaderTray } from '@/common/babies'
import { getAnswerTranslation, getQuestionTranslation } from '@/common/readiness'
import { type ReturnTo, Routes, useNavigation, useParams } from '@/core/navigation'
import { known, useGetBabyQuery } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import type { BabyRecord, ReadinessQuizAnswers } from '@/model/babies'
import { AeroButton, aeroTheme, Loading, LoadingFailed, Standing, Text, useHeader } from '@/ui'
import { quizQuestions } from '../quiz/questions'

/**
 * Taken from the quiz itself, so the rows keep its order and each edit button knows its question's
 * route. Object.entries widens the keys to string, hence the cast.
 */
const questions = Object.entries(quizQuestions).map(([route, { key }]) => ({
  route: route as keyof typeof quizQuestions,
  key,
}))

/**
 * Stands in for returnTo when the summary was opened without one.
 */
const home: ReturnTo = { screen: Routes.tabs, params: { screen: Routes.home } }

/** The answers of the readiness quiz, each to be changed; and whether they still say the same. */
export function ReadinessQuizSummaryScreen() {
  const { returnTo } = useParams(Routes.readinessQuizSummary)
  const navigation = useNavigation()
  const babyId = useAppSelector(selectActiveBabyId)
  const baby = known(useGetBabyQuery(babyId))
  useLanguage()

  // Going back comes first; returnTo matters only when there is no screen underneath.
  const leave = () => {
    if (navigation.canGoBack()) navigation.goBack()
    else navigation.navigate(Routes.tabs, (returnTo ?? home).params)
  }
  // The header keeps the leave function it was given, so returnTo is listed as a dependency;
  // otherwise the back button could act on an older one.
  useHeader(
    {
      titleTx: 'tastara.readinessQuiz.summary.title',
      leftIcon: 'back',
      onLeftPress: leave,
      RightActionComponent: <HeaderProfile />,
    },
    [returnTo],
  )

  return (
    <View style={styles.page}>
      <HeaderTray />
      {baby.state === 'loading' && babyId !== '' && <Loading />}
      {baby.state === 'failed' && <LoadingFailed onRetry={baby.retry} />}
      {/* Another baby's answers are compared with its own. */}
      {baby.state === 'known' && <Answers key={babyId} baby={baby.data} returnTo={returnTo} />}
    </View>
  )
}

/**
 * Mounted only once the record is known, so the first answers it sees can serve as the starting
 * point for comparison.
 */
function Answers({ baby, returnTo }: { baby: BabyRecord; returnTo?: ReturnTo }) {
  const { navigate } = useNavigation()
  const { bottom } = useSafeAreaInsets()
  const answers = baby.readinessquiz
  // The answers as they were when this component was mounted. They stay put while the record
  // changes, for example after an edit.
  const [before, setBefore] = useState<ReadinessQuizAnswers | undefined>(answers)
  // A record without answers at first gives nothing to compare with, so the first answers to
  // arrive become the starting point. Later ones don't replace it, because known wins over
  // answers.
  useEffect(() => setBefore((known) => known ?? answers), [answers])
  // Compares with the start, not with the last edit. Head control going from 'no' to 'yes' enables
  // the button; setting it back to 'no' disables it again.
  const hasChanges = Boolean(before && answers) && questions.some(({ key }) => before?.[key] !== answers?.[key])
  // An empty name falls back as well. Question splits its text at this name, and splitting at an
  // empty one would cut it into single characters.
  const babyName = baby.name || translate('tastara.babyName')
  // Questions without an answer are dropped before the rows are numbered. If the second has none,
  // the third is shown as number 2 and no gap appears.
  const answered = questions.flatMap((question) => {
    const answer = answers?.[question.key]
    return answer ? [{ ...question, answer }] : []
  })

  // An edit button passes fromSummary alone, which useQuizMode reads as changing one answer.
  // Adding takeQuizAgain turns that off, so the quiz runs from head control through all its
  // questions. The footer's bottom padding is the safe area or 20, whichever is larger: 34 stays
  // 34, and 0 becomes 20.
  return (
    <>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <Text accessibilityRole="header" style={styles.title}>
          <Text
            text={translate('tastara.readinessQuiz.summary.summaryTitleStart', { babyName })}
            style={styles.strong}
          />
          {translate('tastara.readinessQuiz.summary.summaryTitleEnd')}
        </Text>
        <Text tx="tastara.readinessQuiz.summary.description" style={styles.description} />
        {answered.map(({ route, key, answer }, index) => (
          <View key={key} style={styles.row}>
            <Text text={`${index + 1}.`} style={styles.question} />
            <View style={styles.texts}>
              <Question text={getQuestionTranslation(key, babyName)} babyName={babyName} />
              <View style={styles.answer}>
                {answer !== 'no' && (
                  <View aria-hidden style={styles.check}>
                    <Check size={12} color={colors.backgroundPrimary} />
                  </View>
                )}
                <Text text={getAnswerTranslation(key, answer)} style={styles.answerText} />
              </View>
            </View>
            <Pressable
              accessibilityRole="button"
              aria-label={translate('spoken.edit', { name: getQuestionTranslation(key, babyName) })}
              onPress={() => navigate(Routes.auth, { screen: route, params: { fromSummary: true, returnTo } })}
              style={styles.edit}
            >
              <Pencil size={20} color={colors.brandPrimary} />
            </Pressable>
          </View>
        ))}
      </ScrollView>
      <Standing style={[styles.footer, { paddingBottom: Math.max(bottom, 20) }]}>
        <AeroButton
          text={translate('tastara.readinessQuiz.summary.tellMeIfReadyButton')}
          disabled={!hasChanges}
          onPress={() =>
            navigate(Routes.auth, {
              screen: Routes.onboardingV3ReadinessQuizLoading,
              params: { fromSummary: true, returnTo },
            })
          }
        />
        <AeroButton
          variant="tertiary"
          text={translate('tastara.readinessQuiz.summary.takeQuizAgainButton')}
          onPress={() =>
            navigate(Routes.auth, {
              screen: Routes.onboardingV3HeadControlQuestion,
              params: { fromSummary: true, takeQuizAgain: true, returnTo: returnTo ?? home },
            })
          }
        />
      </Standing>
    </>
  )
}

/** The baby's name stands out wherever the question says it. */
const Question = ({ text: question, babyName }: { text: string; babyName: string }) => {
  // "Can Mia sit?" split at "Mia" gives "Can " as start and " sit?" as the one piece in rest; the
  // name is put back in bold before each such piece. A question without the name stays whole in
  // start.
  const [start, ...rest] = question.split(babyName)
  return (
    <Text style={styles.question}>
      {start}
      {rest.map((piece, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: pieces of one text, which change only together
        <Text key={index}>
          <Text text={babyName} style={styles.name} />
          {piece}
        </Text>
      ))}
    </Text>
  )
}

const { colors, text } = aeroTheme
/**
 * The edit button is 44 square for an easy touch, which leaves 12 above its icon of 20. The margin
 * of -10 lifts it so that the icon begins 2 below the top of the question instead.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.backgroundPrimary },
  content: { padding: 20 },
  title: { ...text.regular['3xl'], color: colors.brandPrimary },
  strong: { ...text.semibold['3xl'], color: colors.brandPrimary },
  description: { ...text.regular.base, marginTop: 8, marginBottom: 12, color: colors.textLighter },
  row: {
    flexDirection: 'row',
    gap: 8,
    paddingVertical: 20,
    borderBottomWidth: 1,
    borderColor: colors.borderPrimary,
  },
  texts: { flex: 1, gap: 8 },
  question: { ...text.regular.base, color: colors.textDarker },
  name: { ...text.semibold.base, color: colors.textDarker },
  answer: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  answerText: { ...text.semibold.base, flexShrink: 1, color: colors.brandPrimary },
  check: {
    width: 20,
    height: 20,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.successPrimary,
  },
  edit: { width: 44, height: 44, marginTop: -10, alignItems: 'center', justifyContent: 'center' },
  footer: { gap: 4, paddingTop: 16, paddingHorizontal: 20, borderTopWidth: 1, borderColor: colors.borderPrimary },
})
