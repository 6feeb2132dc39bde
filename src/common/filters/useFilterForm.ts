import { useMemo, useState } from 'react'
import { captureException } from '@/core/reports'
import { type AppDispatch, type RootState, useAppDispatch, useAppSelector } from '@/core/store'

/** A search whose filters a form changes. */
export type FilteredSearch<Filters> = {
  selectSearch: (state: RootState) => { filters: Partial<Filters> }
  filter: (filters: Partial<Filters>) => (dispatch: AppDispatch, getState: () => RootState) => unknown
  report: (applied: Partial<Filters>) => void
  /** To where the results are. */
  leave: () => void
}

const isChosen = (value: unknown) => (Array.isArray(value) ? value.length > 0 : Boolean(value))

/** What filters; an empty list, an unticked box and a choice taken back don't. */
const chosen = <Values extends object>(values: Values): Partial<Values> =>
  Object.fromEntries(Object.entries(values).filter(([, value]) => isChosen(value))) as Partial<Values>

/**
 * The choices of a filter form: those in force until the parent changes them, and in force again once applied.
 * `nothingChosen` has an empty list for each group of several choices.
 */
export function useFilterForm<Filters extends object, Lists extends Partial<Filters>>(
  search: FilteredSearch<Filters>,
  nothingChosen: Lists,
) {
  type Values = Partial<Filters> & Lists
  const dispatch = useAppDispatch()
  const { filters } = useAppSelector(search.selectSearch)
  const applied = useMemo<Values>(() => ({ ...nothingChosen, ...filters }), [nothingChosen, filters])
  const [form, setForm] = useState({ applied, values: applied })
  const [hasFailed, setFailed] = useState(false)
  const values = form.applied === applied ? form.values : applied

  const apply = (next: Values) => {
    const kept = chosen(next) as Partial<Filters>
    void dispatch(search.filter(kept))
    return kept
  }

  return {
    values,
    hasFailed,
    change: (changes: Partial<Values>) => setForm({ applied, values: { ...values, ...changes } }),
    reset: () => apply(nothingChosen as Values),
    submit() {
      setFailed(false)
      try {
        search.report(apply(values))
        search.leave()
      } catch (error) {
        captureException(error)
        setFailed(true)
      }
    },
  }
}
