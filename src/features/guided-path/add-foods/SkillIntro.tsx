/*
 * Introduces a skill with its title, description and goal, or with two grey blocks while the foods
 * load. The texts come from the skill's metadata, with the names of the baby and the allergen
 * filled in. The goal is worked out apart in goalOf and its box is left out when there is none, as
 * is an empty description.
 */
import Goal from 'lucide-react-native/icons/goal'
import { StyleSheet, View } from 'react-native'
import { useBabyName } from '@/common/babies'
import type { FoodsAndSeries } from '@/core/rest'
import { translate, useLanguage } from '@/i18n'
import { FIRST_SKILL } from '@/model/path'
import { interpolateAllergen, interpolateBabyName } from '@/model/texts'
import { AeroSkeletonView, aeroTheme, asPageTitle, Text } from '@/ui'

const { colors, text } = aeroTheme

interface SkillIntroProps {
  /** Absent while it loads. */
  foods?: FoodsAndSeries
  /** The allergen that the texts may speak of. */
  allergen: string
}

/**
 * Picks the sentence for the goal, or undefined if the skill has no title or its quantity is
 * missing or 0. That check comes first, so it also holds for skills of allergens only, whose
 * sentence uses neither value.
 */
function goalOf({ skillId, skillMetadata }: FoodsAndSeries): string | undefined {
  const { title, completionQuantity: count, isOnlyAllergen } = skillMetadata ?? {}
  if (!count || !title) return undefined
  if (isOnlyAllergen) return translate('tastara.addFoods.goal.descriptionIntroducingAllergen')
  // The first skill has a sentence of its own. The key is put together here, so a search for the
  // full key won't find this use: the first skill reads tastara.addFoods.goal.descriptionTastara,
  // the others end in description.
  const stage = skillId === FIRST_SKILL ? 'descriptionTastara' : 'description'
  return translate(`tastara.addFoods.goal.${stage}`, { count, skillTitle: title })
}

/** What the skill is about and what completes it. */
export function SkillIntro({ foods, allergen }: SkillIntroProps) {
  const name = useBabyName()
  useLanguage()
  // Comes after the hooks, so that their number stays the same once the foods arrive.
  if (!foods) {
    return (
      <View aria-busy style={styles.intro}>
        <AeroSkeletonView width="80%" height={28} borderRadius={8} backgroundColor={colors.backgroundTertiary} />
        <AeroSkeletonView width="100%" height={48} borderRadius={8} backgroundColor={colors.backgroundTertiary} />
      </View>
    )
  }
  const { foodScreenTitle = '', foodScreenDescription } = foods.skillMetadata ?? {}
  // The baby's name goes in first and the allergen second, into the text that results. A missing
  // description becomes empty text, which the check below leaves out.
  const description = interpolateAllergen(interpolateBabyName(foodScreenDescription ?? '', name), allergen)
  const goal = goalOf(foods)
  return (
    <View style={styles.intro}>
      <Text {...asPageTitle} text={interpolateBabyName(foodScreenTitle, name)} style={styles.title} />
      {description ? <Text text={description} style={styles.description} /> : null}
      {goal && (
        <View style={styles.goal}>
          <Goal size={24} color={colors.brandPrimary} />
          <View style={styles.goalTexts}>
            <Text tx="tastara.addFoods.goal.title" style={styles.goalTitle} />
            <Text text={goal} style={styles.goalText} />
          </View>
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  intro: { gap: 8, marginBottom: 24 },
  title: { ...text.semibold['2xl'], color: colors.brandPrimary },
  description: { ...text.regular.base, color: colors.textLighter },
  goal: {
    flexDirection: 'row',
    gap: 12,
    marginTop: 12,
    padding: 16,
    borderRadius: 16,
    backgroundColor: colors.infoTertiary,
  },
  goalTexts: { flex: 1, gap: 2 },
  goalTitle: { ...text.semibold.base, color: colors.brandPrimary },
  goalText: { ...text.regular.sm, color: colors.brandPrimary },
})
