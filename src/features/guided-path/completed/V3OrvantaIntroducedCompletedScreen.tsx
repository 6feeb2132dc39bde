import Check from 'lucide-react-native/icons/check'
import CookingPot from 'lucide-react-native/icons/cooking-pot'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { AvatarRing } from '@/common/babies/AvatarRing'
import { type CompletedSkillParams, navigate, Routes, useParams } from '@/core/navigation'
import { BRAZE_EVENTS, logCustomEvent, setCustomUserAttribute } from '@/core/reports'
import { useGetCurrentSkillsQuery } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { type TranslationKey, translate, useLanguage } from '@/i18n'
import { nameOfAllergen } from '@/model/allergens'
import { getRingColor } from '@/model/babies'
import { ALLERGEN_SKILL } from '@/model/path'
import { interpolateAllergen, interpolateBabyName } from '@/model/texts'
import { AeroButton, aeroTheme, Confetti, type Drawing, foodDrawings, Screen, Text } from '@/ui'

const { colors, text } = aeroTheme

/** Of the two texts of a finished skill only those of the allergen skill speak of an allergen. */
function textOf(template: string | undefined, { previousSkill, activeBaby, series }: CompletedSkillParams): string {
  const allergen = nameOfAllergen(series?.[0]?.allergen ?? '').toLowerCase()
  const named = previousSkill.skillId === ALLERGEN_SKILL ? interpolateAllergen(template, allergen) : template
  return interpolateBabyName(named ?? '', activeBaby.data?.name || translate('tastara.babyName'))
}

/** Celebrates a finished skill and leads on to the next. */
export function V3OrvantaIntroducedCompletedScreen() {
  const params = useParams(Routes.V3OrvantaIntroducedCompleted)
  const { previousSkill, nextSkill, activeBaby, calculatedFoodsCount, calculatedRecipesCount } = params
  const babyId = useAppSelector(selectActiveBabyId)
  const { currentData: current } = useGetCurrentSkillsQuery({ babyId })
  useLanguage()

  const { title } = previousSkill
  useEffect(() => {
    logCustomEvent(BRAZE_EVENTS.TA_Path_Completion, { path: title })
    // Every meal that is marked as eaten adds its foods.
    setCustomUserAttribute('Path_Foods_Tried', 0)
  }, [title])

  const goOn = () => {
    const isAnotherOpen = current?.activeSkills.some(({ skillId }) => skillId !== previousSkill.skillId)
    const showIntroSkill =
      nextSkill.skillId && nextSkill.hasMoreSkills && !isAnotherOpen
        ? { skillId: nextSkill.skillId, timestamp: Date.now(), babyId }
        : undefined
    navigate(Routes.tabs, {
      screen: Routes.home,
      params: showIntroSkill && { screen: Routes.home, params: { showIntroSkill } },
    })
  }

  const baby = activeBaby.data
  const ring = getRingColor(baby)
  return (
    <Screen variant="scroll" safeAreaEdges={['top', 'bottom']} contentContainerStyle={styles.page}>
      <Confetti />
      <View style={styles.middle}>
        <View style={styles.avatar}>
          <AvatarRing icon={baby?.icon} color={ring} size={152} borderWidth={4} avatarSize={84} avatarColor={ring} />
          <View style={styles.check}>
            <Check size={32} color="#FFFFFF" />
          </View>
        </View>
        <Text accessibilityRole="header" text={textOf(previousSkill.successTitle, params)} style={styles.title} />
        <Text text={textOf(previousSkill.successDescription, params)} style={styles.description} />
        <View style={styles.counts}>
          <Count
            Icon={foodDrawings.carrot}
            count={calculatedFoodsCount ?? previousSkill.completedCount ?? 0}
            label="tastara.successScreens.foodsTried"
          />
          <Count
            Icon={CookingPot}
            count={calculatedRecipesCount ?? previousSkill.completedCount ?? 0}
            label="tastara.successScreens.mealsCooked"
          />
        </View>
      </View>
      <AeroButton
        text={`${translate('tastara.successScreens.continueToNextStage')}${nextSkill.title}`}
        onPress={goOn}
      />
    </Screen>
  )
}

const Count = ({ Icon, count, label }: { Icon: Drawing; count: number; label: TranslationKey }) => (
  <View accessible style={styles.count}>
    <View style={styles.number}>
      <Icon width={32} height={32} color={colors.brandPrimary} />
      <Text text={String(count)} style={styles.figure} />
    </View>
    <Text tx={label} style={styles.label} />
  </View>
)

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingHorizontal: 20, paddingBottom: 40 },
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: 64 },
  avatar: { marginBottom: 24 },
  check: {
    position: 'absolute',
    top: -4,
    right: -4,
    width: 54,
    height: 54,
    borderRadius: 27,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.brandPrimary,
  },
  title: {
    ...text.bold['4xl'],
    lineHeight: 38,
    letterSpacing: -0.408,
    marginBottom: 16,
    textAlign: 'center',
    color: colors.brandPrimary,
  },
  description: {
    ...text.regular.lg,
    lineHeight: 25,
    maxWidth: 390,
    marginTop: 8,
    marginBottom: 24,
    textAlign: 'center',
    color: colors.textLighter,
  },
  counts: { flexDirection: 'row' },
  count: { alignItems: 'center', paddingHorizontal: 32, gap: 4 },
  number: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  figure: { ...text.bold['5xl'], color: colors.brandPrimary },
  label: { ...text.regular.base, color: colors.textLighter },
})
