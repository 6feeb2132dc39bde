/*
 * Makes two headers out of one, whose icon opens the filter modal. The header of all meals has a
 * label and reports the press; that of the favourites does neither.
 */
import { navigate } from '@/core/navigation'
import { trackMixpanel } from '@/core/reports'
import { useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { isFiltered } from '../actions'
import { RecipesHeader } from './RecipesHeader'

const openFilters = () => navigate('RecipesFilterModal', { isExploreTab: false })

/**
 * The icon is active while filters are set. A search term alone leaves it as it is.
 */
function MealsHeader({ label, onIconClick }: { label?: string; onIconClick: () => void }) {
  return (
    <RecipesHeader
      label={label}
      iconName="filter"
      iconNameActive="filterApplied"
      iconSize={24}
      iconLabel={translate('common.searchListHeaderSort')}
      isIconActive={useAppSelector(isFiltered)}
      onIconClick={onIconClick}
    />
  )
}

export function AllMealsHeader() {
  useLanguage()
  const open = () => {
    openFilters()
    trackMixpanel('Used Filter - Recipes')
  }
  return <MealsHeader label={translate('common.recipes')} onIconClick={open} />
}

export function FavoritesHeader() {
  useLanguage()
  return <MealsHeader onIconClick={openFilters} />
}
