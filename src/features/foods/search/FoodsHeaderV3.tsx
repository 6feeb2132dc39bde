/*
 * Fits the shared tab header to the foods tab: the tab's context says whether it is expanded, the
 * store whether filters are in force. The field goes in as a render function, so the header
 * supplies its animated style while the typed text stays with the field.
 */
import type { ComponentProps } from 'react'
import { SearchTabHeader } from '@/common/SearchTabHeader'
import { navigate } from '@/core/navigation'
import { useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { AeroSearchBar } from '@/ui'
import { isFiltered } from './actions'
import { useFoodsTabContext } from './FoodsTabContext'
import { useSearchField } from './useSearchField'

/**
 * With false the modal works on the foods tab's search, not on that of the explore tab.
 */
const openFilters = () => navigate('FiltersModal', { isExploreTab: false })

/** Apart from the rest of the header, so that a key draws only the field again. */
function SearchField(look: Pick<ComponentProps<typeof AeroSearchBar>, 'searchAnimatedStyle'>) {
  const field = useSearchField()
  useLanguage()
  return <AeroSearchBar placeholder={translate('search.searchPlaceholder')} {...field} {...look} />
}

export const FoodsHeaderV3 = () => (
  <SearchTabHeader
    titleTx="common.foods"
    isExpanded={useFoodsTabContext().areFiltersVisible}
    isFiltered={useAppSelector(isFiltered)}
    onFilterPress={openFilters}
    renderField={(style) => <SearchField searchAnimatedStyle={style} />}
  />
)
