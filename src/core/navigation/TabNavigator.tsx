/*
 * Draws the tab bar from a table of five tabs and adds the profile as a sixth route without a
 * button. The five share one plain component, which tells them apart by the name of their route.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import BookOpenText from 'lucide-react-native/icons/book-open-text'
import Carrot from 'lucide-react-native/icons/carrot'
import CookingPot from 'lucide-react-native/icons/cooking-pot'
import House from 'lucide-react-native/icons/house'
import Search from 'lucide-react-native/icons/search'
import { screens as account } from '@/account/screens'
import { type TranslationKey, translate, useLanguage } from '@/i18n'
import { PlainScreen } from './PlainScreen'
import { Routes } from './routes'

const Tabs = createBottomTabNavigator()

/**
 * The order here is the order in the bar. `satisfies` checks that each label is a translation key,
 * while `as const` keeps the literal types that `translate` and the route names need.
 */
const TABS = [
  { name: Routes.home, label: 'common.today', Icon: House },
  { name: Routes.foods, label: 'common.foods', Icon: Carrot },
  { name: Routes.library, label: 'library.library', Icon: BookOpenText },
  { name: Routes.recipesTabs, label: 'common.recipes', Icon: CookingPot },
  { name: Routes.exploreTab, label: 'explore.search', Icon: Search },
] as const satisfies readonly { label: TranslationKey; name: string; Icon: unknown }[]

export const TabNavigator = () => {
  // The titles are translated during rendering, so the component has to follow the language
  // although it uses no result of the call.
  useLanguage()
  // The profile is reached by navigation alone. Its button renders nothing, and the hidden item
  // style keeps it from leaving a gap in the bar.
  return (
    <Tabs.Navigator screenOptions={{ headerShown: false, tabBarActiveTintColor: '#30384D' }}>
      {TABS.map(({ name, label, Icon }) => (
        <Tabs.Screen
          key={name}
          name={name}
          component={PlainScreen}
          options={{ title: translate(label), tabBarIcon: ({ color, size }) => <Icon color={color} size={size} /> }}
        />
      ))}
      <Tabs.Screen
        name={Routes.profile}
        component={account.profile}
        options={{ tabBarButton: () => null, tabBarItemStyle: { display: 'none' } }}
      />
    </Tabs.Navigator>
  )
}
