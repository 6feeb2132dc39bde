import { type FoodCard, foodSearch } from '@/content'
import { navigate, Routes } from '@/core/navigation'
import { MIXPANEL_EVENTS, trackMixpanel } from '@/core/reports'
import { store, useAppSelector } from '@/core/store'
import { FoodSearchListV3 } from './results/FoodSearchListV3'
import { SearchSuggestions } from './SearchSuggestions'
import { useSuggestions } from './useSuggestions'

function openSuggestion(food: FoodCard) {
  trackMixpanel(MIXPANEL_EVENTS.SearchTerm, { Search_Term: store.getState().search.searchTerm.toLowerCase() })
  navigate(Routes.food, { screen: Routes.foodDetails, params: { ...food } })
}

export function SearchResults() {
  const found = useAppSelector(foodSearch.selectFoundFoods)
  const areSuggested = useSuggestions()
  return areSuggested ? <SearchSuggestions results={found} onResultPress={openSuggestion} /> : <FoodSearchListV3 />
}
