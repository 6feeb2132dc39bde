/*
 * Shows the compact suggestions as soon as there is at least one, and the tab's own list
 * otherwise. Pressing a suggestion is tracked before its page opens.
 */
import type { ComponentType } from 'react'
import { navigate, Routes } from '@/core/navigation'
import { MIXPANEL_EVENTS, trackMixpanel } from '@/core/reports'
import { store } from '@/core/store'
import type { FoodCard } from '@/model/records'
import { SearchSuggestions } from './SearchSuggestions'
import { useSuggestions } from './useSuggestions'

function openSuggestion(food: FoodCard) {
  // Reads the term at the moment of the press, so the handler needs no hook and stays the same for
  // the memoised list.
  trackMixpanel(MIXPANEL_EVENTS.SearchTerm, { Search_Term: store.getState().search.searchTerm.toLowerCase() })
  navigate(Routes.food, { screen: Routes.foodDetails, params: { ...food } })
}

/** The found foods, as pictures in the tab's own list or as the compact one. */
export function SearchResults({ List }: { List: ComponentType }) {
  const suggestions = useSuggestions()
  if (suggestions.length === 0) return <List />
  return <SearchSuggestions results={suggestions} onResultPress={openSuggestion} />
}
