/*
 * Draws the pills and the search field at the top of the meals tab. Both act on two states at
 * once: the chosen part, which is in the context, and the search, which is in the store. Choosing
 * a pill ends the search, while submitting one starts it and moves to a part that shows what it
 * finds. Typing sets the text, and the search is dispatched from here on submit.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { TourStep } from '@/common/tours'
import { recipesSearch } from '@/content'
import { trackMixpanel } from '@/core/reports'
import { useAppDispatch, useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { colors, SearchInput, Text } from '@/ui'
import { isNarrowed } from '../actions'
import { useSearchText } from '../useSearchText'
import { type MealsInternalTab, useMealsTabContext } from './MealsTabContext'

/**
 * Steps 1 and 3 of the tour are here and step 2 is in `MealsInternalTabIdeas`, hence the total of
 * 3 below.
 */
const pills = [
  { tab: 'ideas', label: 'recipes.ideas' },
  { tab: 'all', label: 'recipes.recipesAll', tour: { step: 1, text: 'walkthrough.meals.all' } },
  { tab: 'lists', label: 'recipes.myRecipes', tour: { step: 3, text: 'walkthrough.meals.my' } },
] as const

export function MealsTabHeader() {
  const dispatch = useAppDispatch()
  const { activeTab, setActiveTab, setMyMealsActiveTab } = useMealsTabContext()
  const [text, setText] = useSearchText()
  const isSearched = useAppSelector(isNarrowed)
  useLanguage()

  // The text is emptied in any case, as it may hold a term that was not submitted. The store is
  // asked for all meals again only if a term or a filter was narrowing them.
  const clear = () => {
    setText('')
    if (isSearched) void dispatch(recipesSearch.handleSearch())
  }
  // Runs for the pill that is already chosen too: pressing "all" during a search lists all meals
  // again.
  const choose = (tab: MealsInternalTab) => {
    setActiveTab(tab)
    clear()
  }
  // Both conditions read the `activeTab` of this render, so the move from "ideas" to "all" doesn't
  // affect the second. "all" stays where it is, and the switch happens without waiting for the
  // results. An empty text is submitted as well, but then the lists aren't left for the
  // favourites.
  const submit = () => {
    void dispatch(recipesSearch.handleSearch({ term: text }))
    if (activeTab === 'ideas') setActiveTab('all')
    // Of what the parent has kept, only these obey a search.
    if (activeTab === 'lists' && text) setMyMealsActiveTab('favorites')
  }

  return (
    <View style={styles.header}>
      <View accessibilityRole="tablist" style={styles.pills}>
        {pills.map(({ tab, label, ...others }) => {
          const isSelected = tab === activeTab
          const pill = (
            <Pressable
              accessibilityRole="tab"
              aria-selected={isSelected}
              onPress={() => choose(tab)}
              style={({ pressed }) => [styles.pill, isSelected && styles.selected, pressed && styles.pressed]}
            >
              <Text
                variant="bodyEmphasized"
                numberOfLines={1}
                // Three words side by side have hardly any room to grow.
                maxFontSizeMultiplier={1.1}
                tx={label}
                style={[styles.label, isSelected && styles.selectedLabel]}
              />
            </Pressable>
          )
          // The key belongs on this outer view, since the pill inside is wrapped only if it has a
          // `tour`.
          return (
            <View key={tab} style={styles.place}>
              {'tour' in others ? (
                <TourStep {...others.tour} total={3}>
                  {pill}
                </TourStep>
              ) : (
                pill
              )}
            </View>
          )
        })}
      </View>
      <SearchInput
        placeholderText={translate('recipesSearch.searchPlaceholder')}
        containerStyle={styles.field}
        value={text}
        onTextChange={(searchTerm) => {
          // Reported with each change of the text, not on submit: typing "egg" letter by letter
          // sends "e", "eg" and "egg".
          setText(searchTerm)
          trackMixpanel('Searched - Recipes', { searchTerm })
        }}
        onSubmit={submit}
        onClearSearch={clear}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  header: { gap: 12, paddingBottom: 12, backgroundColor: colors.palette.neutral100 },
  pills: { flexDirection: 'row', gap: 9, paddingHorizontal: 16 },
  place: { flex: 1 },
  pill: {
    height: 45,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colors.border,
    backgroundColor: colors.palette.neutral100,
  },
  selected: { borderColor: colors.text, backgroundColor: colors.text },
  pressed: { opacity: 0.8 },
  label: { color: colors.text },
  selectedLabel: { color: colors.palette.neutral100 },
  field: { paddingTop: 0 },
})
