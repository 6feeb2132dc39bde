/*
 * Leads a parent through the allergen check and on to choosing foods. One state holds the answers
 * of all three steps, and chosenIn, optionsOf and withChoice read or change the part that belongs
 * to the current step. The button either moves to another step, opens a sheet or leaves for the
 * foods. Both sheets stay mounted and share one open flag; the step decides which of them gets the
 * chosen allergens, and a sheet without any is closed.
 */
import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { serieOfAllergen, useAllergenSeries } from '@/common/path'
import { openSevereReactionArticle } from '@/common/reactions'
import { resetFoodsSelection } from '@/common/skill-choice'
import { navigate, Routes, useParams } from '@/core/navigation'
import { BRAZE_EVENTS, logCustomEvent } from '@/core/reports'
import { useGetBabyQuery } from '@/core/rest'
import { useAppDispatch } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { nameOfAllergen } from '@/model/allergens'
import { ALLERGEN_SKILL, answersOf, type CheckStep, chosenIn, NONE_OF_THEM, optionsOf, withChoice } from '@/model/path'
import { onBack } from '@/platform'
import { AeroButton, AeroCheckboxGroup, aeroTheme, Standing, Text, useHeader } from '@/ui'
import { AllergenToleranceBottomSheet } from './AllergenToleranceBottomSheet'
import { ReactionsSheet } from './ReactionsSheet'

/**
 * The option that stands for none of them has its own wording in each step.
 */
const noneLabels = {
  1: 'filters.options.recipeAllergens.none',
  2: 'tastara.skillAllergensScreen.options.noReactions',
  3: 'tastara.skillAllergensScreen.options.didntTryThreeTimes',
} as const

/** Three questions before the first allergens: which ones the baby has had, which worry the parent, which went well. */
export function SkillAllergensScreen() {
  const { id: babyId } = useParams(Routes.skillAllergens)
  const { currentData: baby } = useGetBabyQuery(babyId)
  const { series } = useAllergenSeries()
  const dispatch = useAppDispatch()
  const { bottom } = useSafeAreaInsets()
  const [step, setStep] = useState<CheckStep>(1)
  const [answers, setAnswers] = useState(answersOf([]))
  // The profile that the answers were last filled from, as text, so that an equal list in a new
  // array doesn't count as a change.
  const [seed, setSeed] = useState('')
  const [isSheetOpen, setIsSheetOpen] = useState(false)
  useLanguage()

  // What the profile says is filled in, and anew when it changes; otherwise the answers stay as they were left.
  const profile = baby && JSON.stringify(baby.allergens ?? [])
  // Sets state while rendering, which React allows only because the seed is stored too and the
  // condition is false on the next pass. A baby without allergens gives '[]', which still differs
  // from the initial empty seed. While the baby is loading, profile is undefined and nothing is
  // reset.
  if (profile && profile !== seed) {
    setSeed(profile)
    setStep(1)
    setAnswers(answersOf(baby.allergens ?? []))
  }

  // Goes from 3 to 2, from 2 to 1, and from 1 to the home tab. The header button and the back
  // handler share it, so both take the same way.
  const stepBack = useCallback(() => {
    if (step === 1) navigate(Routes.tabs, { screen: Routes.home })
    else setStep(step === 3 ? 2 : 1)
  }, [step])
  useFocusEffect(useCallback(() => onBack(stepBack), [stepBack]))
  useHeader({ leftIcon: 'chevronLeft', leftIconColor: colors.iconPrimary, onLeftPress: stepBack }, [stepBack])

  const babyName = baby?.name || translate('tastara.babyName')
  const chosen = chosenIn(step, answers)
  const none = NONE_OF_THEM[step]
  // Series without an allergen are dropped; until the series have loaded, optionsOf gets undefined
  // instead of a list.
  const options = optionsOf(
    step,
    answers,
    series?.flatMap(({ allergen }) => allergen ?? []),
  ).map((value) => ({
    value,
    label: value === none ? translate(noneLabels[step]) : nameOfAllergen(value),
  }))

  // Shared by each way out to the foods. It closes the sheet first, so none is open on return, and
  // empties the earlier selection before the next screen can read it.
  const chooseFoods = () => {
    setIsSheetOpen(false)
    dispatch(resetFoodsSelection())
    navigate(Routes.foodsSelection, {
      screen: Routes.addFoods,
      params: { mode: 'DIFM', skillId: ALLERGEN_SKILL },
    })
  }
  // Choosing none skips ahead: to the foods from step 1 or 3, to step 3 from step 2. With
  // allergens chosen, step 1 leads to step 2, while steps 2 and 3 open their sheet. The first
  // branch takes out the other steps, so the none of the third branch can only be that of step 2.
  const goOn = () => {
    const isNone = chosen.includes(none)
    if (isNone && step !== 2) chooseFoods()
    else if (step === 1) setStep(2)
    else if (isNone) setStep(3)
    else setIsSheetOpen(true)
  }
  // With milk and egg chosen and egg left out, milk stays chosen and the sheet stays open to ask
  // about it. If nothing remains, there is no one left to ask about and the foods come next.
  const leaveOut = (allergens: readonly string[]) => {
    const others = chosen.filter((id) => !allergens.includes(id))
    setAnswers(withChoice(step, answers, others))
    if (others.length === 0) chooseFoods()
  }
  // Sends one event for each allergen, with the name its series uses, or the id itself if no
  // series is found.
  const onReported = () => {
    for (const id of chosen) {
      logCustomEvent(BRAZE_EVENTS.TA_Allergic_Reaction, { allergen: serieOfAllergen(series, id)?.allergen ?? id })
    }
    chooseFoods()
  }

  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        {step === 2 ? (
          <Worries />
        ) : (
          <Text
            accessibilityRole="header"
            text={translate(`tastara.skillAllergensScreen.stepTitles.step${step}`, { babyName })}
            style={styles.title}
          />
        )}
        <AeroCheckboxGroup
          options={options}
          selected={chosen}
          onSelect={(values) => setAnswers(withChoice(step, answers, values))}
        />
      </ScrollView>
      <Standing style={[styles.bar, { paddingBottom: Math.max(bottom, 16) }]}>
        <AeroButton
          text={translate(
            step === 3 ? 'onboardingScreen.questionsAllergens.ctaOther' : 'tastara.skillAllergensScreen.continue',
          )}
          disabled={chosen.length === 0}
          onPress={goOn}
        />
      </Standing>
      <ReactionsSheet
        allergens={isSheetOpen && step === 2 ? chosen : undefined}
        babyId={babyId}
        onSuccess={onReported}
        onCancel={() => setIsSheetOpen(false)}
      />
      <AllergenToleranceBottomSheet
        allergens={isSheetOpen && step === 3 ? chosen : undefined}
        babyId={babyId}
        babyName={baby?.name}
        onSuccess={chooseFoods}
        onLeaveOut={leaveOut}
        onCancel={() => setIsSheetOpen(false)}
      />
    </View>
  )
}

/**
 * The heading of step 2, put together from three texts because its middle part is a link. The
 * suffix gets a space in front unless it begins with a question mark: 'now' becomes ' now', but
 * '?' stays right behind the link.
 */
const Worries = () => (
  <View style={styles.worries}>
    <Text accessibilityRole="header" style={styles.title}>
      {`${translate('tastara.skillAllergensScreen.stepTitles.step2')} `}
      <Text
        tx="tastara.skillAllergensScreen.stepTitles.step2LinkText"
        onPress={openSevereReactionArticle}
        style={[styles.title, styles.link]}
      />
      {translate('tastara.skillAllergensScreen.stepTitles.step2Suffix').replace(/^(?!\?)/, ' ')}
    </Text>
    <Text style={styles.text}>
      {`${translate('tastara.skillAllergensScreen.step2Description.text')} `}
      <Text
        tx="tastara.skillAllergensScreen.step2Description.linkText"
        onPress={openSevereReactionArticle}
        style={[styles.text, styles.link]}
      />
    </Text>
  </View>
)

/**
 * Has to stand above the styles, which read the colors as soon as the module runs; the component
 * above reads them only when it renders.
 */
const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.backgroundPrimary },
  content: { gap: 24, paddingHorizontal: 20, paddingTop: 8, paddingBottom: 40 },
  worries: { gap: 12 },
  title: { ...text.semibold['2xl'], color: colors.brandPrimary },
  text: { ...text.regular.base, color: colors.textLighter },
  link: { textDecorationLine: 'underline' },
  // The end of the list fades away under it.
  bar: { paddingTop: 8, paddingHorizontal: 20, backgroundColor: '#FFFFFF', boxShadow: '0 -12px 12px #FFFFFF' },
})
