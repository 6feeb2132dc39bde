/*
 * Draws the filters of whichever food search it is given. The values and their changes go through
 * useFilterForm, and each control hands back only the part that it changes. Food types and
 * allergens open a page in place of the form, while the choices stay in this component's hook.
 */
import { useState } from 'react'
import { FilterForm, FilterGroup, FilterList, FilterListPage, FilterSwitch, useFilterForm } from '@/common/filters'
import { foodFilterOptions, useFoodTypes } from '@/content'
import { trackMixpanel } from '@/core/reports'
import { useLanguage } from '@/i18n'
import { getSortOptions } from '@/model/sorting'
import { Picker, RadioInline } from '@/ui'
import type { FilteredFoods } from './searches'

/**
 * Gives both lists an empty array to start from; the Record type demands an entry for each name.
 */
const NOTHING_CHOSEN: Record<List, string[]> = { food_type: [], ex_allergens: [] }

type List = 'food_type' | 'ex_allergens'

export function FoodFiltersForm({ search }: { search: FilteredFoods }) {
  const { values, hasFailed, change, reset, submit } = useFilterForm(search, NOTHING_CHOSEN)
  const foodTypes = useFoodTypes()
  // While undefined, the form itself is on show.
  const [list, setList] = useState<List>()
  useLanguage()
  const options = foodFilterOptions()

  /** The groups with too many choices for the form: each has a list of its own. */
  const lists = {
    food_type: { label: 'filters.foodType', options: foodTypes },
    ex_allergens: { label: 'filters.excludeAllergens', options: { state: 'known', data: options.allergens } },
  } as const
  // Serves both the row in the form and the list's own page, so the two show the same value.
  // Choosing ['a'] for food_type calls change({ food_type: ['a'] }).
  const listOf = (name: List) => ({
    ...lists[name],
    value: values[name],
    onChange: (chosen: string[]) => change({ [name]: chosen }),
  })

  // This return has to stay below the hooks, which React needs in the same order whether the form
  // or a list is drawn. Closing a list clears only its name, not what was chosen.
  if (list) return <FilterListPage {...listOf(list)} onClose={() => setList(undefined)} />

  // The pickers get undefined for no choice, even where the value is null. The tried filter is
  // kept as text: 'true' stays, and anything else becomes 'false'.
  return (
    <FilterForm hasFailed={hasFailed} onReset={reset} onSubmit={submit}>
      <FilterGroup label="filters.sortBy">
        <RadioInline options={getSortOptions()} value={values.orderKey} onChange={(orderKey) => change({ orderKey })} />
      </FilterGroup>
      <FilterGroup label="filters.age" twStyles="pr-0">
        <Picker
          options={options.age}
          value={values.age ?? undefined}
          onChange={(age) => {
            change({ age })
            // The choice 'all' is applied like the others but not tracked.
            if (age !== 'all') trackMixpanel('Clicked Age - Foods Filters', { Age: age })
          }}
        />
      </FilterGroup>
      <FilterList {...listOf('food_type')} onOpen={() => setList('food_type')} />
      <FilterList {...listOf('ex_allergens')} onOpen={() => setList('ex_allergens')} />
      <FilterGroup label="filters.myTrackedFoods">
        <Picker
          options={options.tried}
          value={values.tried ?? undefined}
          onChange={(tried) => change({ tried: tried === 'true' ? 'true' : 'false' })}
        />
      </FilterGroup>
      <FilterSwitch
        label="filters.ironRich"
        value={values.ironRich}
        onChange={(ironRich) => {
          change({ ironRich })
          // Tracked when switched off as well as on, as the text 'true' or 'false'.
          trackMixpanel('Clicked Iron Rich - Foods Filters', { Iron_Rich: String(ironRich) })
        }}
      />
      <FilterSwitch
        label="filters.poopFriendly"
        value={values.poopFriendly}
        onChange={(poopFriendly) => change({ poopFriendly })}
      />
    </FilterForm>
  )
}
