/*
 * Two modals around one filter form, differing only in the search settings they pass: the first
 * chooses between the explore and the older recipes by a route parameter, the second takes the
 * recipes tab's.
 */
import { useParams } from '@/core/navigation'
import { ModalHandle, Screen } from '@/ui'
import { forms, type RecipeFilterForm } from './forms'
import { RecipeFiltersForm } from './RecipeFiltersForm'

const FilterModal = ({ form }: { form: RecipeFilterForm }) => (
  <Screen safeAreaEdges={['left', 'right', 'bottom']}>
    <ModalHandle style={{ backgroundColor: '#FFFFFF' }} />
    <RecipeFiltersForm form={form} />
  </Screen>
)

export function RecipesFilterModal() {
  const { isExploreTab } = useParams('RecipesFilterModal')
  return <FilterModal form={isExploreTab ? forms.exploreTab : forms.olderRecipesTab} />
}

export const RecipesFilterModalV3 = () => <FilterModal form={forms.recipesTab} />
