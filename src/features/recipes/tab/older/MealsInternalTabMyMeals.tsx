/*
 * Puts two tabs, favourites and lists, above the part that is chosen. The choice is kept in the
 * context of the meals tab and not here, so it outlasts this component, which unmounts when
 * another pill is chosen. It also lets `MealsTabHeader` switch to the favourites when a search is
 * submitted.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { useLanguage } from '@/i18n'
import { colors, getColor, Icon, Text, typography } from '@/ui'
import { FavoriteMeals } from './FavoriteMeals'
import { MealLists } from './MealLists'
import { useMealsTabContext } from './MealsTabContext'

/**
 * `as const` keeps `tab` a literal type, so that it fits `setMyMealsActiveTab`. It is also half of
 * the label's key: "lists" gives "recipes.lists", so a new tab needs a text of that name.
 */
const tabs = [
  { tab: 'favorites', icon: 'favorite', iconSize: 23 },
  { tab: 'lists', icon: 'recipeListBig', iconSize: 24 },
] as const

/** What the parent has kept: favourites and lists. */
export function MealsInternalTabMyMeals() {
  const babyId = useAppSelector(selectActiveBabyId)
  const { myMealsActiveTab, setMyMealsActiveTab } = useMealsTabContext()
  useLanguage()
  // Only one of the two parts is mounted. Going to the favourites and back therefore mounts
  // `MealLists` anew: it fetches the lists again and starts with none of them open.
  return (
    <>
      <View accessibilityRole="tablist" style={styles.bar}>
        {tabs.map(({ tab, icon, iconSize }) => {
          const isSelected = tab === myMealsActiveTab
          return (
            <Pressable
              key={tab}
              accessibilityRole="tab"
              aria-selected={isSelected}
              onPress={() => setMyMealsActiveTab(tab)}
              style={({ pressed }) => [styles.tab, pressed && styles.pressed]}
            >
              <View style={[styles.square, isSelected && styles.selected]}>
                <Icon icon={icon} size={iconSize} color={isSelected ? colors.textContrast : colors.text} />
              </View>
              <Text tx={`recipes.${tab}`} style={[styles.label, isSelected && styles.selectedLabel]} />
            </Pressable>
          )
        })}
      </View>
      {/* Nothing of one baby is left when another takes its place. */}
      {myMealsActiveTab === 'lists' ? <MealLists key={babyId} activeBabyId={babyId} /> : <FavoriteMeals />}
    </>
  )
}

/**
 * The square has a fixed size, so both tabs look alike although their icons measure 23 and 24.
 */
const styles = StyleSheet.create({
  bar: {
    height: 64,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 32,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: colors.palette.neutral500,
  },
  tab: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 8 },
  pressed: { opacity: 0.8 },
  square: {
    width: 35,
    height: 35,
    borderRadius: 6,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.palette.neutral500,
  },
  selected: { backgroundColor: colors.backgroundPrimary },
  label: { fontFamily: typography.primary.bold, fontSize: 14, lineHeight: 20, color: getColor('gray-300') },
  selectedLabel: { color: colors.backgroundPrimary },
})
