/*
 * Shows the week with the newly planned meals, under an introduction that fits the skill, and lets
 * the parent confirm or put it off. The route brings the skill, the first day and whether several
 * weeks are touched; the texts come from the active skills, with general ones in reserve.
 * MealPlanWeek hands its days to the footer, and confirming reports them and leaves for the plan.
 * Nothing is stored by the confirmation itself.
 */
import Info from 'lucide-react-native/icons/info'
import { useEffect, useLayoutEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { useBabyName } from '@/common/babies'
import { Routes, useNavigation, useParams } from '@/core/navigation'
import { BRAZE_EVENTS, logCustomEvent, POSTHOG_EVENTS, trackPostHog } from '@/core/reports'
import { useGetCurrentSkillsQuery } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { nameOfAllergen } from '@/model/allergens'
import { interpolateAllergen, interpolateBabyName } from '@/model/texts'
import { AeroButton, aeroTheme, CustomToast, Text } from '@/ui'
import { BottomPanel } from '../BottomPanel'
import { MealPlanWeek } from '../week/MealPlanWeek'
import type { PlannedDay } from '../week/plannedDays'
import { leaveForHome, leaveForPlan } from './leave'

/** The plan with the meals of a new skill, to be changed and confirmed. */
export function MealPlanNonTabScreen() {
  // The flag for the toast is the answer of checkMultipleWeeks when the parent comes from choosing
  // a day, hence the other name here.
  const { skillId, startDate, showToast: areSeveralWeeks } = useParams(Routes.mealPlanNonTab)
  const { currentData: skills } = useGetCurrentSkillsQuery({ babyId: useAppSelector(selectActiveBabyId) })
  const navigation = useNavigation()
  const babyName = useBabyName()
  useLanguage()

  const title = translate('tastara.mealPlanNonTab.headerTitle')
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title])
  useEffect(() => {
    // Depends on the flag alone, so the toast comes once when the page opens and not again at
    // later renders.
    if (!areSeveralWeeks) return
    const message = translate('tastara.mealsAddedAcrossMultipleWeeks')
    CustomToast.show({ type: 'info', message, visibilityTime: 5000 })
  }, [areSeveralWeeks])

  // The first active skill lends its allergen and its tip where the one from the route has none.
  const first = skills?.activeSkills[0]
  // Undefined while the skills are loading, and also when the skill of the route isn't among the
  // active ones. The page is drawn all the same, with the reserve texts.
  const skill = skills?.activeSkills.find((each) => each.skillId === skillId)
  // Tries the first series of this skill, then that of the first active skill, then an empty
  // string. If this skill has no series and the first one has an allergen, the latter goes into
  // the texts, in small letters.
  const allergen = nameOfAllergen(skill?.series[0]?.allergen ?? first?.series[0]?.allergen ?? '').toLowerCase()
  // With || an empty text falls back as well as an absent one. The instructions aren't borrowed
  // from the first skill, unlike the tip below.
  const instructions = skill?.mealPlanInstructions || translate('tastara.mealPlanNonTab.descriptionDIFM')
  // Three steps: the tip of this skill, that of the first active one, then the general text.
  // Whichever is taken has the allergen put in first and the name of the baby after it.
  const tip = skill?.mealPlanTip || first?.mealPlanTip || translate('tastara.mealPlanNonTab.tipTastara.description')

  const confirm = (days: readonly PlannedDay[]) => {
    // One flat list of titles in the order of the days: two meals on the first day and one on the
    // second give three titles. A meal planned twice is listed twice.
    const recipes = days.flatMap(({ meals }) => meals.map((meal) => meal.title))
    // The skill may not have been found, in which case both reports go out with an undefined
    // title; the skillId in the second comes from the route and doesn't depend on it.
    logCustomEvent(BRAZE_EVENTS.TA_Created_Plan_For_Path, { path: skill?.title })
    trackPostHog(POSTHOG_EVENTS.mealPlanCreated, { recipes, skillId, skillTitle: skill?.title })
    leaveForPlan()
  }
  return (
    <View style={styles.page}>
      <MealPlanWeek
        skillId={skillId}
        initialStartDate={startDate}
        header={
          <View style={styles.head}>
            <Text accessibilityRole="header" tx="tastara.mealPlanNonTab.titleDIFM" style={styles.title} />
            <Text text={interpolateAllergen(instructions, allergen)} style={styles.description} />
            <View style={styles.tip}>
              <Info size={20} color={colors.brandPrimary} />
              <View style={styles.tipTexts}>
                <Text tx="tastara.mealPlanNonTab.tipTastara.title" style={styles.tipTitle} />
                <Text text={interpolateBabyName(interpolateAllergen(tip, allergen), babyName)} style={styles.tipText} />
              </View>
            </View>
          </View>
        }
        footer={(days) => (
          <BottomPanel>
            <AeroButton text={translate('tastara.mealPlanNonTab.confirmMealPlan')} onPress={() => confirm(days)} />
            <AeroButton
              variant="tertiary"
              text={translate('tastara.mealPlanNonTab.doThisLater')}
              onPress={leaveForHome}
            />
          </BottomPanel>
        )}
      />
    </View>
  )
}

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: 16, backgroundColor: colors.backgroundPrimary },
  head: { gap: 8, paddingHorizontal: 20, paddingTop: 8, paddingBottom: 24 },
  title: { ...text.semibold['2xl'], textAlign: 'center', color: colors.brandPrimary },
  description: { ...text.regular.base, textAlign: 'center', color: colors.textLighter },
  tip: {
    flexDirection: 'row',
    gap: 12,
    marginTop: 8,
    padding: 16,
    borderRadius: 16,
    backgroundColor: colors.warningTertiary,
  },
  tipTexts: { flex: 1 },
  tipTitle: { ...text.semibold.base, color: colors.brandPrimary },
  tipText: { ...text.regular.sm, color: colors.textDarker },
})
