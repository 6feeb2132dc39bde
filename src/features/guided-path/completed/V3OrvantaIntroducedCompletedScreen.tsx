/*
 * Builds the page for a finished skill from the params of its route: the texts, the counts and the
 * next skill come from there. Two things are looked up live: what the baby has reacted to, through
 * useSetback, and which skills are active. A setback takes the check mark off the picture and is
 * handed to Celebration. The button leads home, with or without a request to introduce the next
 * skill.
 */
import Check from 'lucide-react-native/icons/check'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { AvatarRing } from '@/common/babies/AvatarRing'
import { type CompletedSkillParams, navigate, Routes, useParams } from '@/core/navigation'
import { BRAZE_EVENTS, logCustomEvent, setCustomUserAttribute } from '@/core/reports'
import { useGetCurrentSkillsQuery } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { nameOfAllergen } from '@/model/allergens'
import { getRingColor } from '@/model/babies'
import { ALLERGEN_SKILL } from '@/model/path'
import { interpolateAllergen, interpolateBabyName } from '@/model/texts'
import { AeroButton, aeroTheme } from '@/ui'
import { Celebration } from './Celebration'
import { Counts } from './Counts'
import { useSetback } from './useSetback'

/** Of the two texts of a finished skill only those of the allergen skill speak of an allergen. */
function textOf(template: string | undefined, { previousSkill, activeBaby, series }: CompletedSkillParams): string {
  // Only the first series counts. Without one the name is looked up for an empty string.
  const allergen = nameOfAllergen(series?.[0]?.allergen ?? '').toLowerCase()
  const named = previousSkill.skillId === ALLERGEN_SKILL ? interpolateAllergen(template, allergen) : template
  // || also replaces an empty name with the general word for the baby, which ?? would let through.
  return interpolateBabyName(named ?? '', activeBaby.data?.name || translate('tastara.babyName'))
}

/** Celebrates a finished skill and leads on to the next. */
export function V3OrvantaIntroducedCompletedScreen() {
  const params = useParams(Routes.V3OrvantaIntroducedCompleted)
  const { previousSkill, nextSkill, activeBaby, calculatedFoodsCount, calculatedRecipesCount } = params
  const setback = useSetback(params.praised ?? [])
  const babyId = useAppSelector(selectActiveBabyId)
  const { currentData: current } = useGetCurrentSkillsQuery({ babyId })
  useLanguage()

  const { title } = previousSkill
  // Runs as an effect, so that rendering again doesn't report the completion twice. It would run
  // again only for another title.
  useEffect(() => {
    logCustomEvent(BRAZE_EVENTS.TA_Path_Completion, { path: title })
    // Every meal that is marked as eaten adds its foods.
    setCustomUserAttribute('Path_Foods_Tried', 0)
  }, [title])

  const goOn = () => {
    // With skill A just finished, active skills A and B give true, A alone gives false. Until the
    // skills are loaded this is undefined and counts as none open.
    const isAnotherOpen = current?.activeSkills.some(({ skillId }) => skillId !== previousSkill.skillId)
    // The intro is asked for only when there is a next skill, more are to come and no other is
    // under way. The timestamp makes the params of a later press differ from those of an earlier
    // one.
    const showIntroSkill =
      nextSkill.skillId && nextSkill.hasMoreSkills && !isAnotherOpen
        ? { skillId: nextSkill.skillId, timestamp: Date.now(), babyId }
        : undefined
    navigate(Routes.home, showIntroSkill && { showIntroSkill })
  }

  const baby = activeBaby.data
  const ring = getRingColor(baby)
  // The counts fall back with ??, so a calculated 0 is shown as 0. Only a missing count gives way
  // to completedCount, and that to 0.
  return (
    <Celebration
      picture={
        <>
          <AvatarRing icon={baby?.icon} color={ring} size={152} borderWidth={4} avatarSize={84} avatarColor={ring} />
          {!setback && (
            <View style={styles.check}>
              <Check size={32} color="#FFFFFF" />
            </View>
          )}
        </>
      }
      title={textOf(previousSkill.successTitle, params)}
      description={textOf(previousSkill.successDescription, params)}
      setback={setback}
      actions={
        <AeroButton
          text={`${translate('tastara.successScreens.continueToNextStage')}${nextSkill.title}`}
          onPress={goOn}
        />
      }
    >
      <Counts
        foods={calculatedFoodsCount ?? previousSkill.completedCount ?? 0}
        meals={calculatedRecipesCount ?? previousSkill.completedCount ?? 0}
        labels={{ foods: 'tastara.successScreens.foodsTried', meals: 'tastara.successScreens.mealsCooked' }}
      />
    </Celebration>
  )
}

/**
 * A radius of 27 is half of 54 and makes the badge round. The offsets of -4 let it stand out over
 * the corner of the picture.
 */
const styles = StyleSheet.create({
  check: {
    position: 'absolute',
    top: -4,
    right: -4,
    width: 54,
    height: 54,
    borderRadius: 27,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: aeroTheme.colors.brandPrimary,
  },
})
