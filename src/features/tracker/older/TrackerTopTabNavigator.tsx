/*
 * Sets up the older tracker: a title with the export action, five tabs and the menu for starting a
 * log. Tabs and menu are plain data built once when the module loads, and TrackerFrame gets them
 * as props. A menu entry leads to the date screen with its type, and the steps after that follow
 * from this type.
 */
import Bookmark from 'lucide-react-native/icons/bookmark'
import CalendarDays from 'lucide-react-native/icons/calendar-days'
import Heart from 'lucide-react-native/icons/heart'
import OctagonAlert from 'lucide-react-native/icons/octagon-alert'
import Plus from 'lucide-react-native/icons/plus'
import { StyleSheet, View } from 'react-native'
import { TitleRow } from '@/common/headers/TitleRow'
import { lazyScreen, navigate, Routes } from '@/core/navigation'
import { translate, useLanguage } from '@/i18n'
import { ExportLogsAction } from '../frame/ExportLogsAction'
import type { NewLogProps } from '../frame/NewLog'
import { TrackerFrame, type TrackerTab } from '../frame/TrackerFrame'

/**
 * The titles are translation keys, not finished words, so building them once ties them to no
 * language. The screens come through dynamic imports, and the list lives outside the component so
 * that a render does not create new screen components and lose their state.
 */
const tabs: readonly TrackerTab[] = [
  {
    name: Routes.foodLog,
    title: 'tracker.foodLog',
    Icon: CalendarDays,
    component: lazyScreen(() =>
      import('./food-log/TrackerFoodLogScreen').then((module) => module.TrackerFoodLogScreen),
    ),
  },
  {
    name: Routes.favourites,
    title: 'tracker.favorites',
    Icon: Heart,
    component: lazyScreen(() =>
      import('./lists/TrackerFavouritesScreen').then((module) => module.TrackerFavouritesScreen),
    ),
  },
  {
    name: Routes.allergens,
    title: 'tracker.allergens',
    Icon: OctagonAlert,
    component: lazyScreen(() =>
      import('./lists/TrackerAllergensScreen').then((module) => module.TrackerAllergensScreen),
    ),
  },
  {
    name: Routes.reactions,
    title: 'tracker.reactions',
    Icon: OctagonAlert,
    component: lazyScreen(() =>
      import('./lists/TrackerReactionsScreen').then((module) => module.TrackerReactionsScreen),
    ),
  },
  {
    name: Routes.bookmarks,
    title: 'tracker.tryLater',
    Icon: Bookmark,
    component: lazyScreen(() =>
      import('./lists/TrackerBookmarksScreen').then((module) => module.TrackerBookmarksScreen),
    ),
  },
]

/**
 * The types are the values that the date screen takes as selectedType. Through as const they stay
 * literals instead of widening to string, which the route's parameters rely on. A label may differ
 * from its type: the entry labelled tracker.recipes starts a log of type meal.
 */
const kinds = [
  { type: 'food', label: 'tracker.foods' },
  { type: 'meal', label: 'tracker.recipes' },
  { type: 'allergen', label: 'tracker.allergens' },
  { type: 'note', label: 'tracker.notes' },
] as const

const newLog: NewLogProps = {
  title: 'tracker.foodLog',
  color: '#446CB8',
  kinds: kinds.map(({ type, label }) => ({
    label,
    Icon: Plus,
    // Nothing is stored yet at this point. The log begins when a day is confirmed on the date
    // screen.
    begin: () => navigate(Routes.selectDate, { selectedType: type }),
  })),
}

/** The tracker of babies on the older experience. */
export function TrackerTopTabNavigator() {
  useLanguage()
  return (
    <TrackerFrame
      head={
        <View style={styles.head}>
          <TitleRow title={translate('pageTitle.tracker')}>
            <ExportLogsAction isFilled />
          </TitleRow>
        </View>
      }
      tabs={tabs}
      newLog={newLog}
    />
  )
}

const styles = StyleSheet.create({ head: { paddingHorizontal: 20 } })
