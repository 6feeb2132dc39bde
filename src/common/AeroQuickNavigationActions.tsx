/*
 * Draws a row of shortcut buttons from one table, whose entries each bring a label key, an icon
 * and what a press does. A press runs the entry's action and then reports its name. Most entries
 * go straight to a place in the app, while the plan entry first looks at the skills held in the
 * store to choose between the meal plan and adding foods.
 */
import Calendar from 'lucide-react-native/icons/calendar'
import Clipboard from 'lucide-react-native/icons/clipboard'
import Goal from 'lucide-react-native/icons/goal'
import ShoppingCart from 'lucide-react-native/icons/shopping-cart'
import { Pressable, StyleSheet, View } from 'react-native'
import { navigate, openTracker, Routes } from '@/core/navigation'
import { POSTHOG_EVENTS, trackPostHog } from '@/core/reports'
import { stagesApi } from '@/core/rest'
import { selectActiveBabyId, store } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { aeroTheme, growth, Text } from '@/ui'
import { openAddFoods } from './skill-choice'

/** A family that has chosen nothing yet, or has removed it all, has nothing to plan. */
function openPlan() {
  trackPostHog(POSTHOG_EVENTS.homeMealActionClicked)
  const state = store.getState()
  // Reads what the store already holds for this baby and starts no request, so data is undefined
  // until something else has loaded the skills.
  const { data } = stagesApi.endpoints.getCurrentSkills.select({ babyId: selectActiveBabyId(state) })(state)
  // Skills that aren't loaded give undefined === 0, which is false, so the press goes to the meal
  // plan. With completeSkills [] and two active skills whose recipes are both [], it is true; it
  // is also true with no active skills, since every() holds for an empty list.
  const isAtBeginning = data?.completeSkills?.length === 0 && data.activeSkills.every(({ recipes }) => !recipes.length)
  if (!isAtBeginning) return navigate(Routes.shoppingMealPlan, { initialTab: 'mealPlan' })
  // An empty activeSkills gives undefined here, and the next skill takes its place.
  const skill = data.activeSkills[0] ?? data.nextSkill
  if (skill) openAddFoods(skill.skillId)
}

/**
 * Holds translation keys, not texts, because the table is built once, when the module loads. The
 * name stays the same in every language: it is the React key and the tabName that is reported.
 */
const shortcuts = [
  { name: 'Plan', text: 'tastara.iconSection.plan', Icon: Clipboard, open: openPlan },
  {
    name: 'Shop',
    text: 'tastara.iconSection.shop',
    Icon: ShoppingCart,
    open: () => navigate(Routes.shoppingMealPlan, { initialTab: 'shoppingList' }),
  },
  { name: 'Track', text: 'tastara.iconSection.track', Icon: Calendar, open: () => openTracker() },
  { name: 'Progress', text: 'tastara.iconSection.progress', Icon: Goal, open: () => navigate(Routes.progress) },
] as const

/** The four places that parents go to every day. */
export function AeroQuickNavigationActions() {
  useLanguage()
  return (
    <View style={styles.row}>
      {shortcuts.map(({ name, text, Icon, open }) => (
        <Pressable
          key={name}
          accessibilityRole="button"
          aria-label={translate(text)}
          onPress={() => {
            open()
            trackPostHog(POSTHOG_EVENTS.homescreenMenuClicked, { tabName: name })
          }}
          style={({ pressed }) => [styles.shortcut, pressed && styles.pressed]}
        >
          <View style={styles.circle}>
            <Icon size={26} strokeWidth={1.75} color={colors.brandPrimary} />
          </View>
          <Text
            maxFontSizeMultiplier={growth.label}
            text={translate(text).replaceAll(' ', '\n')}
            style={styles.label}
          />
        </Pressable>
      ))}
    </View>
  )
}

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', marginHorizontal: 16 },
  shortcut: { alignItems: 'center', gap: 8, minWidth: 72 },
  pressed: { opacity: 0.6 },
  circle: {
    width: 64,
    height: 64,
    borderRadius: 32,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.backgroundTertiary,
  },
  label: { ...text.semibold.sm, textAlign: 'center', color: colors.brandPrimary },
})
