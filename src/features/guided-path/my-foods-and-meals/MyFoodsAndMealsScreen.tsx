/*
 * Shows a page with two tabs, foods and meals, over the same skills and the same search words. The
 * answer about the current skills goes through `useProposed` and `getSkillsToProcess` into the
 * list that either tab draws. Meanwhile `known` sorts that answer into loading, failed or known,
 * which picks the skeleton, the retry or the content. Head and search bar stand outside that
 * choice, so they can be used while the list is still loading.
 */
import Carrot from 'lucide-react-native/icons/carrot'
import CookingPot from 'lucide-react-native/icons/cooking-pot'
import { type ComponentType, useMemo, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { BackChevron } from '@/common/headers/BackChevron'
import { useProposed } from '@/common/path/useProposed'
import { ReactionsNotKnown } from '@/common/reactions/answer'
import { MealsNotKnown } from '@/common/recipes'
import { Routes, useParams } from '@/core/navigation'
import { POSTHOG_EVENTS, trackPostHog } from '@/core/reports'
import { known, useGetCurrentSkillsQuery } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { type TranslationKey, translate, useLanguage } from '@/i18n'
import { getSkillsToProcess } from '@/model/path'
import { AeroSearchBar, aeroTheme, LoadingFailed, Text } from '@/ui'
import { FoodsContent } from './FoodsContent'
import { MealsContent } from './MealsContent'
import { MyFoodsAndMealsSkeleton } from './MyFoodsAndMealsSkeleton'

type Tab = 'food' | 'meals'

interface TabButtonProps {
  label: TranslationKey
  /**
   * The component itself rather than a finished element, so that `TabButton` can colour it by
   * whether the tab is open.
   */
  Icon: ComponentType<{ size?: number; color?: string }>
  isOpen: boolean
  onPress: () => void
}

/** The foods and meals of the skills that the baby is working on, and the way to be rid of some. */
export function MyFoodsAndMealsScreen() {
  const { defaultTab = 'food' } = useParams(Routes.myFoodsAndMeals)
  // The route's tab counts only for the first render; a later change of the parameter does not
  // move an open page.
  const [tab, setTab] = useState<Tab>(defaultTab)
  const [words, setWords] = useState('')
  const babyId = useAppSelector(selectActiveBabyId)
  // Asks again on each mount, even when an answer is cached. `useRemoval` looks for the running
  // request of `getCurrentSkills` under the same `{ babyId }`; with other arguments here it would
  // no longer wait for this list.
  const answer = useGetCurrentSkillsQuery({ babyId }, { refetchOnMountOrArgChange: true })
  const current = known(answer)
  const { proposed, contents } = useProposed(answer.currentData)
  // Memoized so that `skills` stays the same array between renders; `MealsContent` rebuilds its
  // rows whenever that array changes.
  const skills = useMemo(() => getSkillsToProcess(proposed), [proposed])
  useLanguage()

  // Counts presses, so the tab that the page starts on is not tracked, while pressing the tab
  // already open is.
  const open = (next: Tab) => {
    setTab(next)
    trackPostHog(next === 'food' ? POSTHOG_EVENTS.foodsTriedAccessed : POSTHOG_EVENTS.mealsTriedAccessed)
  }
  const isOnFoods = tab === 'food'
  // The two are different components, so a switch unmounts the one left behind, and with it a
  // chosen meal or an open question. The search words survive because they are kept in this
  // screen.
  const Content = isOnFoods ? FoodsContent : MealsContent

  return (
    <View style={styles.page}>
      <View style={styles.head}>
        <View style={styles.heading}>
          <BackChevron color={colors.brandPrimary} />
          <Text
            accessibilityRole="header"
            tx={`tastara.homeScreen.myFoodsAndMealsScreen.pageTitle.${isOnFoods ? 'myFoods' : 'myMeals'}`}
            style={styles.title}
          />
        </View>
        <View accessibilityRole="tablist" style={styles.tabs}>
          <TabButton
            label="tastara.homeScreen.myFoodsAndMealsScreen.tabs.foods"
            Icon={Carrot}
            isOpen={isOnFoods}
            onPress={() => open('food')}
          />
          <TabButton
            label="tastara.homeScreen.myFoodsAndMealsScreen.tabs.meals"
            Icon={CookingPot}
            isOpen={!isOnFoods}
            onPress={() => open('meals')}
          />
        </View>
        <AeroSearchBar
          searchValue={words}
          onTextChange={setWords}
          placeholder={translate('search.searchPlaceholder')}
        />
      </View>
      <ReactionsNotKnown />
      {!isOnFoods && <MealsNotKnown contents={contents} />}
      {current.state === 'loading' && <MyFoodsAndMealsSkeleton columns={isOnFoods ? 2 : 1} />}
      {current.state === 'failed' && <LoadingFailed onRetry={current.retry} />}
      {current.state === 'known' && <Content babyId={babyId} skills={skills} words={words} />}
    </View>
  )
}

/**
 * The icon takes its colour as a prop and the label from a style, so the white of an open tab is
 * written in both places and has to be changed in both.
 */
const TabButton = ({ label, Icon, isOpen, onPress }: TabButtonProps) => (
  <Pressable
    accessibilityRole="tab"
    aria-selected={isOpen}
    onPress={onPress}
    style={[styles.tab, isOpen && styles.openTab]}
  >
    <Icon size={20} color={isOpen ? '#FFFFFF' : colors.brandPrimary} />
    <Text tx={label} style={[styles.tabText, isOpen && styles.openTabText]} />
  </Pressable>
)

/**
 * Read by the components above only when they render, by which time the whole module has run.
 */
const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.backgroundPrimary },
  head: { gap: 16, paddingHorizontal: 20, paddingBottom: 8 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { ...text.semibold.xl, color: colors.brandPrimary },
  tabs: { flexDirection: 'row', gap: 12 },
  tab: {
    flex: 1,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors.brandPrimary,
  },
  openTab: { backgroundColor: colors.brandPrimary },
  tabText: { ...text.semibold.base, color: colors.brandPrimary },
  openTabText: { color: '#FFFFFF' },
})
