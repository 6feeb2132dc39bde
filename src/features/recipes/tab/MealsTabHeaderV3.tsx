/*
 * Draws the header of the meals tab: search field, filter button and the pills that choose a part.
 * Typing stays in the field's own text, and submitting dispatches the search. Other parts of the
 * tab empty the field through shouldClearSearch in the store. The header has to be drawn inside
 * MealsTabV3Provider, from which it reads whether it is expanded.
 */
import Calendar from 'lucide-react-native/icons/calendar'
import ClipboardList from 'lucide-react-native/icons/clipboard-list'
import Heart from 'lucide-react-native/icons/heart'
import { type ComponentProps, useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { SearchTabHeader } from '@/common/SearchTabHeader'
import { navigate } from '@/core/navigation'
import { trackMixpanel } from '@/core/reports'
import { useAppDispatch, useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { AeroSearchBar } from '@/ui'
import { Pill } from '../Pill'
import { setShouldClearSearch } from '../state'
import { choose, clearSearch, isFiltered, searchMeals } from './actions'
import { useMealsTabV3Context } from './MealsTabV3Context'
import { useSearchText } from './useSearchText'

/**
 * The part 'all' has no pill, so none is selected while it shows. Each tab name also ends a
 * translation key, so a new pill needs its label there.
 */
const pills = [
  { tab: 'ideas', Icon: Calendar },
  { tab: 'favorites', Icon: Heart },
  { tab: 'lists', Icon: ClipboardList },
] as const

function openFilters() {
  navigate('RecipesFilterModalV3')
  trackMixpanel('Used Filter - Recipes')
}

/** Apart from the rest of the header, so that a key draws only the field again. */
function SearchField(look: Pick<ComponentProps<typeof AeroSearchBar>, 'searchAnimatedStyle'>) {
  const dispatch = useAppDispatch()
  const [text, setText] = useSearchText()
  const isToBeCleared = useAppSelector(({ mealsTab }) => mealsTab.shouldClearSearch)
  // The flag works as a signal for one use. It is set back at once, for if it stayed true a second
  // request would change nothing in the store and the field would keep its text.
  useEffect(() => {
    if (!isToBeCleared) return
    setText('')
    dispatch(setShouldClearSearch(false))
  }, [dispatch, isToBeCleared, setText])
  useLanguage()

  return (
    <AeroSearchBar
      {...look}
      placeholder={translate('tastara.recipesTab.searchPlaceholder')}
      searchValue={text}
      onTextChange={(searchTerm) => {
        // Runs at each change of the text: typing "egg" key by key tracks "e", "eg" and "egg",
        // while the search itself waits for onSubmit.
        setText(searchTerm)
        trackMixpanel('Searched - Recipes', { searchTerm })
      }}
      onSubmit={() => dispatch(searchMeals(text))}
      onClearSearch={() => dispatch(clearSearch())}
    />
  )
}

export function MealsTabHeaderV3() {
  const dispatch = useAppDispatch()
  const activeTab = useAppSelector(({ mealsTab }) => mealsTab.activeTab)
  useLanguage()
  return (
    <SearchTabHeader
      titleTx="tastara.recipesTab.tabTitle"
      isExpanded={useMealsTabV3Context().areFiltersVisible}
      isFiltered={useAppSelector(isFiltered)}
      onFilterPress={openFilters}
      renderField={(style) => <SearchField searchAnimatedStyle={style} />}
    >
      <View accessibilityRole="tablist" style={styles.pills}>
        {pills.map(({ tab, Icon }) => (
          <Pill
            key={tab}
            Icon={Icon}
            label={translate(`tastara.recipesTab.tabs.${tab}`)}
            isSelected={tab === activeTab}
            onPress={() => dispatch(choose(tab))}
          />
        ))}
      </View>
    </SearchTabHeader>
  )
}

const styles = StyleSheet.create({ pills: { flexDirection: 'row', gap: 7, paddingBottom: 8 } })
