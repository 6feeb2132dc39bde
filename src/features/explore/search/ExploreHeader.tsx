/*
 * Draws the header of the explore tab with its search field, which is expanded while the tab's
 * context says that the filters are visible.
 */
import { SearchTabHeader } from '@/common/SearchTabHeader'
import { translate, useLanguage } from '@/i18n'
import { AeroSearchBar } from '@/ui'
import { useExploreTabContext } from '../ExploreTabContext'

interface ExploreHeaderProps {
  searchValue: string
  onTextChange: (text: string) => void
  onBlur: () => void
  errorMessage?: string
}

/**
 * All props are spread onto the search bar, so their names must match those that AeroSearchBar
 * takes.
 */
export function ExploreHeader(field: ExploreHeaderProps) {
  useLanguage()
  return (
    <SearchTabHeader
      titleTx="explore.search"
      isExpanded={useExploreTabContext().areFiltersVisible}
      renderField={(style) => (
        <AeroSearchBar placeholder={translate('explore.searchAnything')} searchAnimatedStyle={style} {...field} />
      )}
    />
  )
}
