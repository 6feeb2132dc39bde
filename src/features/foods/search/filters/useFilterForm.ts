import { useEffect, useMemo, useState } from 'react'
import { foodSearch } from '@/content'
import { captureException, POSTHOG_EVENTS, trackPostHog } from '@/core/reports'
import { useAppDispatch, useAppSelector } from '@/core/store'
import type { SortKey } from '@/model/sorting'
import type { FilteredSearch } from './searches'
import { chosenFilters, type FilterValues, NOTHING_CHOSEN } from './values'

/** The choices of a filter form: those in force until the parent changes them, and in force again once applied. */
export function useFilterForm(search: FilteredSearch) {
  const dispatch = useAppDispatch()
  const { activeFilters, activeSort, sortOptions, filters } = useAppSelector(search.select)
  const applied = useMemo<FilterValues>(
    () => ({ ...NOTHING_CHOSEN, ...activeFilters, orderKey: activeSort.key }),
    [activeFilters, activeSort],
  )
  const [form, setForm] = useState({ applied, values: applied })
  const [hasFailed, setFailed] = useState(false)
  const values = form.applied === applied ? form.values : applied

  const areOptionsMissing = !filters.food_category
  useEffect(() => {
    if (areOptionsMissing) dispatch(search.loadOptions())
  }, [dispatch, search, areOptionsMissing])

  const put = (next: FilterValues) => {
    const kept = chosenFilters(next)
    dispatch(search.setActiveFilters({ filters: kept }))
    dispatch(search.setActiveSort(sortOptions[kept.orderKey as SortKey] ?? {}))
    void dispatch(search.searchAnew())
    return kept
  }

  return {
    values,
    // What doesn't come from the content store is there before its answer.
    options: { ...foodSearch.transformFilterOptions(), ...filters, sort: sortOptions },
    hasFailed,
    change: (changes: Partial<FilterValues>) => setForm({ applied, values: { ...values, ...changes } }),
    reset: () => put(NOTHING_CHOSEN),
    submit() {
      setFailed(false)
      try {
        trackPostHog(POSTHOG_EVENTS.foodFilterApplied, { filters: put(values) })
        search.leave()
      } catch (error) {
        captureException(error)
        setFailed(true)
      }
    },
  }
}
