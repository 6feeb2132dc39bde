/*
 * Fills the shared tracker frame with four tabs, four kinds of log and a title row that holds the
 * export button. The tabs and the new-log data are built once, when the module loads, so they keep
 * their identity over all renders. Choosing a kind reports its type and then navigates to its
 * route. The navigator's state events go to a listener that reports when the bookmarks tab is
 * entered.
 */
import CalendarDays from 'lucide-react-native/icons/calendar-days'
import Clock from 'lucide-react-native/icons/clock'
import CookingPot from 'lucide-react-native/icons/cooking-pot'
import Heart from 'lucide-react-native/icons/heart'
import NotebookText from 'lucide-react-native/icons/notebook-text'
import TriangleAlert from 'lucide-react-native/icons/triangle-alert'
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { lazyScreen, navigate, Routes } from '@/core/navigation'
import { POSTHOG_EVENTS, trackPostHog } from '@/core/reports'
import { useGetBookmarksForBabyQuery } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { aeroTheme, Text } from '@/ui'
import { Carrot } from '../Carrot'
import { ExportLogsAction } from './ExportLogsAction'
import type { NewLogProps } from './NewLog'
import { TrackerFrame, type TrackerTab } from './TrackerFrame'

const { colors, text } = aeroTheme

/**
 * The order here is the order of the pills. useReportedTabs takes the first entry as the tab that
 * is open at the start, so the two have to change together. Each import() sits inside a function,
 * so a screen's code is not requested until it is loaded.
 */
const tabs: readonly TrackerTab[] = [
  {
    name: Routes.trackerScreenV3,
    title: 'tastara.tracker.tabs.calendar',
    Icon: CalendarDays,
    component: lazyScreen(() => import('../day/TrackerScreenV3').then((module) => module.TrackerScreenV3)),
  },
  {
    name: Routes.favourites,
    title: 'tastara.tracker.tabs.favorites',
    Icon: Heart,
    component: lazyScreen(() =>
      import('../lists/TrackerFavouritesScreenV3').then((module) => module.TrackerFavouritesScreenV3),
    ),
  },
  {
    name: Routes.reactions,
    title: 'tastara.tracker.tabs.reactions',
    Icon: TriangleAlert,
    component: lazyScreen(() =>
      import('../lists/TrackerReactionsScreenV3').then((module) => module.TrackerReactionsScreenV3),
    ),
  },
  {
    name: Routes.bookmarks,
    title: 'tastara.tracker.tabs.tryLater',
    Icon: Clock,
    component: lazyScreen(() =>
      import('../lists/TrackerBookmarksScreenV3').then((module) => module.TrackerBookmarksScreenV3),
    ),
  },
]

/**
 * Food and allergic_reaction share a route and differ in the type that is reported. "as const"
 * keeps the strings as literals, without which the labels would not fit TranslationKey.
 */
const kinds = [
  { type: 'food', label: 'tastara.tracker.food', Icon: Carrot, route: Routes.trackerSelectDateV3 },
  { type: 'meal', label: 'tastara.tracker.meal', Icon: CookingPot, route: Routes.trackerSelectDateMealV3 },
  { type: 'notes', label: 'tastara.tracker.notes', Icon: NotebookText, route: Routes.trackerSelectDateNoteV3 },
  {
    type: 'allergic_reaction',
    label: 'tastara.tracker.allergicReaction',
    Icon: TriangleAlert,
    route: Routes.trackerSelectDateV3,
  },
] as const

/**
 * Reduces the kinds to what the sheet needs: type and route stay in the closure of begin, and
 * NewLog sees a label, an icon and a callback.
 */
const newLog: NewLogProps = {
  title: 'tastara.tracker.newLog',
  color: colors.brandPrimary,
  onOpen: () => trackPostHog('tracker_floating_button_clicked'),
  kinds: kinds.map(({ type, label, Icon, route }) => ({
    label,
    Icon,
    begin: () => {
      trackPostHog('tracker_new_log_clicked', { type })
      navigate(route)
    },
  })),
}

/** Reports each visit to the foods for later, but not the return from a page that was opened there. */
function useReportedTabs() {
  // Until the bookmarks are there the list is empty, and a visit made that early reports
  // numberFoods as 0.
  const { currentData: foodIds = [] } = useGetBookmarksForBabyQuery(useAppSelector(selectActiveBabyId))
  // The tab that was open at the last state event. A ref outlives the listener object, which is
  // made anew on each render, and changing it causes no render.
  const last = useRef<string>(Routes.trackerScreenV3)
  return {
    state: ({ data: { state } }: { data: { state: { index: number; routes: readonly { name: string }[] } } }) => {
      const name = state.routes[state.index]?.name ?? last.current
      // Only a change of tab counts. Going from the calendar to the bookmarks reports once;
      // another state event with the bookmarks still open finds the same name and stays quiet; a
      // detour over the favourites makes it report again.
      if (name === Routes.bookmarks && last.current !== name) {
        trackPostHog(POSTHOG_EVENTS.trackerTryLaterClicked, { numberFoods: foodIds.length })
      }
      // Has to follow the comparison: set any earlier, both names would be equal and no visit
      // would be reported.
      last.current = name
    },
  }
}

/** What the baby ate, how it went, and all of it found again. */
export const TrackerTopTabNavigatorV3 = () => (
  <TrackerFrame
    head={
      <View style={styles.head}>
        <Text accessibilityRole="header" tx="pageTitle.tracker" style={styles.title} />
        <ExportLogsAction />
      </View>
    }
    tabs={tabs}
    newLog={newLog}
    listeners={useReportedTabs()}
  />
)

const styles = StyleSheet.create({
  head: { minHeight: 44, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 20 },
  title: { ...text.bold['2xl'], flex: 1, color: colors.brandPrimary },
})
