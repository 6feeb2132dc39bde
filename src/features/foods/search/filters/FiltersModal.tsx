/*
 * Shows one form for two searches: the route's parameter picks the one whose filters it reads and
 * changes, and how it is left.
 */
import { useParams } from '@/core/navigation'
import { ModalHandle, Screen } from '@/ui'
import { FoodFiltersForm } from './FoodFiltersForm'
import { exploreTabSearch, foodsTabSearch } from './searches'

export function FiltersModal() {
  const { isExploreTab } = useParams('FiltersModal')
  return (
    <Screen safeAreaEdges={['left', 'right', 'bottom']}>
      <ModalHandle style={{ backgroundColor: '#FFFFFF' }} />
      <FoodFiltersForm search={isExploreTab ? exploreTabSearch : foodsTabSearch} />
    </Screen>
  )
}
