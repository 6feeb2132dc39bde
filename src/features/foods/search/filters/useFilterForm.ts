/*
 * Keeps a draft of the filters beside those in the store, and cleans out empty choices before it
 * dispatches and reports them.
 */
import { useMemo, useState } from 'react'
import { captureException, POSTHOG_EVENTS, trackPostHog } from '@/core/reports'
import { useAppDispatch, useAppSelector } from '@/core/store'
import type { FilteredSearch } from './searches'
import { chosenFilters, type FilterValues, NOTHING_CHOSEN } from './values'

/** The choices of a filter form: those in force until the parent changes them, and in force again once applied. */
export function useFilterForm(search: FilteredSearch) {
  const dispatch = useAppDispatch()
  const { filters } = useAppSelector(search.selectSearch)
  const applied = useMemo<FilterValues>(() => ({ ...NOTHING_CHOSEN, ...filters }), [filters])
  const [form, setForm] = useState({ applied, values: applied })
  const [hasFailed, setFailed] = useState(false)
  // The draft counts only while the filters it started from are in force. A new filters object in
  // the store makes a new `applied`, which drops the draft without an effect.
  const values = form.applied === applied ? form.values : applied

  const apply = (next: FilterValues) => {
    const kept = chosenFilters(next)
    void dispatch(search.filter(kept))
    return kept
  }

  return {
    values,
    hasFailed,
    change: (changes: Partial<FilterValues>) => setForm({ applied, values: { ...values, ...changes } }),
    // Applies at once and leaves the form open.
    reset: () => apply(NOTHING_CHOSEN),
    // Leaves without waiting for the search; an error thrown before that keeps the form open and
    // sets hasFailed.
    submit() {
      setFailed(false)
      try {
        trackPostHog(POSTHOG_EVENTS.foodFilterApplied, { filters: apply(values) })
        search.leave()
      } catch (error) {
        captureException(error)
        setFailed(true)
      }
    },
  }
}
