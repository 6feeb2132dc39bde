/*
 * Shows at most one banner on the home, chosen by alertBanner from the skills and the open
 * reactions. Before it is drawn it must pass several checks: the parent hasn't closed it, the
 * baby's reactions allow an invitation to an allergen, and the next meal holds nothing to avoid.
 * Then lookOf turns the case into texts, a color and an optional action. While the answer on
 * reactions is still awaited, the same card stands inside a skeleton.
 */
import Info from 'lucide-react-native/icons/info'
import X from 'lucide-react-native/icons/x'
import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { useReactions } from '@/common/reactions/answer'
import { askAboutReactions } from '@/common/reactions/open/askAboutReactions'
import { useOpenReactions } from '@/common/reactions/open/useOpenReactions'
import { openAddFoods } from '@/common/skill-choice'
import { navigate, Routes } from '@/core/navigation'
import type { CurrentSkills } from '@/core/rest'
import { selectActiveBabyId, store, useAppSelector } from '@/core/store'
import { translate } from '@/i18n'
import { mealHolds, namesOfAllergens, suspectsOf } from '@/model/allergens'
import { aeroTheme, SkeletonOf, Text } from '@/ui'
import { ALLERGY_SYMPTOMS } from '../articles'
import { alertBanner, type HomeBannerCase, INVITATIONS } from './alertBanner'

const { colors, text } = aeroTheme
const texts = 'tastara.homeScreen.alertBanners'

/**
 * Without a cta no link is drawn, so onCta matters only together with it.
 */
type Look = { title: string; description: string; color: string; cta?: string; onCta?: () => void }

/** A function puts the value in, so that a "$&" in a title stays what it is. */
const fill = (description: string, values: Record<string, string>) =>
  description.replace(/{(\w+)}/g, (place, name: string) => values[name] ?? place)

/**
 * There is no default, so the compiler objects when a case is added to HomeBannerCase and not
 * handled here.
 */
function lookOf(banner: HomeBannerCase): Look {
  switch (banner.name) {
    case 'reaction':
      return {
        title: translate(`${texts}.reaction.title`, { allergens: namesOfAllergens(suspectsOf(banner.reactions)) }),
        description: translate(`${texts}.reaction.description`),
        color: colors.errorTertiary,
        cta: translate(`${texts}.reaction.cta`),
        // The baby's id is read from the store at the press, since this is a plain function that
        // can't use hooks.
        onCta: () => askAboutReactions(selectActiveBabyId(store.getState()), banner.reactions),
      }
    case 'select_new_allergen':
      return {
        title: translate(`${texts}.selectNewAllergen.title`),
        description: translate(`${texts}.selectNewAllergen.description`),
        color: colors.warningTertiary,
        cta: translate(`${texts}.selectNewAllergen.cta`),
        onCta: () => openAddFoods(banner.skillId),
      }
    case 'introducing_allergens':
      return {
        title: translate(`${texts}.introducingAllergens.title`),
        description: translate(`${texts}.introducingAllergens.description`),
        color: colors.infoTertiary,
      }
    // With "xoo" as the series, one meal is done and nextMeal is the second; its title replaces
    // {allergenMealTitle}. A placeholder without a value stays in the text as it is.
    case 'first_step_done':
      return {
        title: translate(`${texts}.firstStepDone.title`),
        description: fill(translate(`${texts}.firstStepDone.description`), {
          allergenMealTitle: banner.nextMeal.title,
        }),
        color: colors.successTertiary,
        cta: translate(`${texts}.firstStepDone.cta`),
        onCta: () => navigate(Routes.article, { id: ALLERGY_SYMPTOMS }),
      }
    case 'one_more_to_go':
      return {
        title: translate(`${texts}.oneMoreToGo.title`),
        description: fill(translate(`${texts}.oneMoreToGo.description`), { allergenMealTitle: banner.nextMeal.title }),
        color: colors.successTertiary,
      }
    // The remaining number is at least 1, because alertBanner gives no such case for 0 or less. So
    // 1 takes the singular text and 2 or more the plural.
    case 'almost_there': {
      const { skillId, title, remaining } = banner
      const form = remaining === 1 ? 'descriptionSingular' : 'descriptionPlural'
      return {
        title: translate(`${texts}.almostThere.title`),
        description: fill(translate(`${texts}.almostThere.${form}`), {
          skillTitle: title,
          totalFoods: String(remaining),
        }),
        color: colors.warningTertiary,
        cta: translate(`${texts}.almostThere.cta`),
        onCta: () => openAddFoods(skillId),
      }
    }
  }
}

/**
 * One shared list, so that a missing skills prop doesn't become a new array at each render.
 */
const NONE: CurrentSkills['activeSkills'] = []

/** Closed for one baby, a banner still shows for another, and so does that of a reaction to something else. */
const keyOf = (babyId: string, banner: HomeBannerCase): string =>
  [babyId, banner.name, ...(banner.name === 'reaction' ? suspectsOf(banner.reactions) : [])].join()

/** The one thing that needs the parent's attention now, until they close it. The older path has no skills. */
export function AeroHomeBannerDisplay({ skills = NONE }: { skills?: CurrentSkills['activeSkills'] }) {
  const babyId = useAppSelector(selectActiveBabyId)
  // Held in this component alone: a closed banner can come back once the component is mounted
  // anew.
  const [closed, setClosed] = useState<readonly string[]>([])
  const reactions = useOpenReactions()
  const { answerFor, avoided, doubt } = useReactions()
  const banner = alertBanner(skills, reactions)
  // For baby b1 and a reaction with the suspects egg and milk the key is "b1,reaction,egg,milk".
  // Another suspect gives another key, so that banner shows although the first was closed. Other
  // cases carry just the baby and the name.
  const key = banner && keyOf(babyId, banner)
  if (!key || closed.includes(key)) return null
  // Only invitations depend on what is known of reactions. They are checked against the allergens
  // of all series in all skills, not just the one that the banner is about. Other cases, the
  // reaction itself among them, count as fine.
  const answer = INVITATIONS.includes(banner.name)
    ? answerFor(skills.flatMap(({ series }) => series.map(({ allergen }) => allergen)))
    : 'fine'
  // An unknown answer counts as awaited only without doubt. With doubt, the next line hides the
  // banner instead of keeping a skeleton up.
  const isAwaited = answer === 'notKnown' && !doubt
  if (answer !== 'fine' && !isAwaited) return null
  // Only first_step_done and one_more_to_go carry a nextMeal. Their text names that meal, so the
  // banner goes when the meal holds something the baby is to avoid.
  if ('nextMeal' in banner && mealHolds(banner.nextMeal, avoided)) return null
  const { title, description, color, cta, onCta } = lookOf(banner)
  const card = (
    <View style={[styles.card, { backgroundColor: color }]}>
      <View style={styles.header}>
        <Info size={20} color={colors.iconPrimary} />
        <Text accessibilityRole="header" text={title} style={styles.title} />
        <Pressable
          accessibilityRole="button"
          aria-label={translate('spoken.close')}
          hitSlop={12}
          onPress={() => setClosed([...closed, key])}
        >
          <X size={20} color={colors.iconPrimary} />
        </Pressable>
      </View>
      <Text text={description} style={styles.description} />
      {cta && (
        <Pressable accessibilityRole="link" hitSlop={12} onPress={onCta} style={styles.link}>
          <Text text={cta} style={styles.linkText} />
        </Pressable>
      )}
    </View>
  )
  return <View style={styles.frame}>{isAwaited ? <SkeletonOf borderRadius={8}>{card}</SkeletonOf> : card}</View>
}

const styles = StyleSheet.create({
  frame: { marginHorizontal: 16, marginVertical: 8 },
  card: { padding: 16, borderRadius: 8 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { ...text.semibold.lg, flex: 1, color: colors.textDarker },
  description: { ...text.regular.base, lineHeight: 20, marginTop: 8, color: colors.textLighter },
  link: { alignSelf: 'flex-start', marginTop: 12 },
  linkText: { ...text.semibold.base, textDecorationLine: 'underline', color: colors.brandPrimary },
})
