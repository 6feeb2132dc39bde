import { type RouteProp, useRoute } from '@react-navigation/native'
import { ModalHandle, Screen } from '@/ui'
import { FoodFiltersForm } from './FoodFiltersForm'
import { exploreTabSearch, foodsTabSearch } from './searches'

export function FiltersModal() {
  const { params } = useRoute<RouteProp<{ FiltersModal?: { isExploreTab?: boolean } }>>()
  return (
    <Screen safeAreaEdges={['left', 'right', 'bottom']}>
      <ModalHandle style={{ backgroundColor: '#FFFFFF' }} />
      <FoodFiltersForm search={params?.isExploreTab ? exploreTabSearch : foodsTabSearch} />
    </Screen>
  )
}
