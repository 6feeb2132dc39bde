import { navigate, Routes } from '@/core/navigation'
import { MIXPANEL_EVENTS, trackMixpanel } from '@/core/reports'
import { store } from '@/core/store'
import type { FoodCard } from '@/model/records'
import { FoodSearchListV3 } from './results/FoodSearchListV3'
import { SearchSuggestions } from './SearchSuggestions'
import { useSuggestions } from './useSuggestions'

function openSuggestion(food: FoodCard) {
  trackMixpanel(MIXPANEL_EVENTS.SearchTerm, { Search_Term: store.getState().search.searchTerm.toLowerCase() })
  navigate(Routes.food, { screen: Routes.foodDetails, params: { ...food } })
}

export function SearchResults() {
  const suggestions = useSuggestions()
  if (suggestions.length === 0) return <FoodSearchListV3 />
  return <SearchSuggestions results={suggestions} onResultPress={openSuggestion} />
}
