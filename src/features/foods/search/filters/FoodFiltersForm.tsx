import { useState } from 'react'
import { ScrollView, View } from 'react-native'
import { FilterGroup, FilterList, FilterListPage, FilterSwitch } from '@/common/filters'
import { foodFilterOptions, useFoodTypes } from '@/content'
import { trackMixpanel } from '@/core/reports'
import { translate, useLanguage } from '@/i18n'
import { getSortOptions } from '@/model/sorting'
import { ErrorMessage, FiltersHeader, Picker, RadioInline, TwButton, tw } from '@/ui'
import type { FilteredSearch } from './searches'
import { useFilterForm } from './useFilterForm'

type List = 'food_type' | 'ex_allergens'

export function FoodFiltersForm({ search }: { search: FilteredSearch }) {
  const { values, hasFailed, change, reset, submit } = useFilterForm(search)
  const foodTypes = useFoodTypes()
  const [list, setList] = useState<List>()
  useLanguage()
  const options = foodFilterOptions()

  /** The groups with too many choices for the form: each has a list of its own. */
  const lists = {
    food_type: { label: 'filters.foodType', options: foodTypes },
    ex_allergens: { label: 'filters.excludeAllergens', options: { state: 'known', data: options.allergens } },
  } as const
  const listOf = (name: List) => ({
    ...lists[name],
    value: values[name],
    onChange: (chosen: string[]) => change({ [name]: chosen }),
  })

  if (list) return <FilterListPage {...listOf(list)} onClose={() => setList(undefined)} />

  return (
    <View style={tw('flex-1 bg-white px-4')}>
      <View style={tw('h-11 justify-center mb-2')}>
        <FiltersHeader title={translate('filters.heading')} label={translate('filters.resetAll')} onPress={reset} />
      </View>
      <ScrollView showsVerticalScrollIndicator={false}>
        <FilterGroup label="filters.sortBy">
          <RadioInline
            options={getSortOptions()}
            value={values.orderKey}
            onChange={(orderKey) => change({ orderKey })}
          />
        </FilterGroup>
        <FilterGroup label="filters.age" twStyles="pr-0">
          <Picker
            options={options.age}
            value={values.age ?? undefined}
            onChange={(age) => {
              change({ age })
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
            trackMixpanel('Clicked Iron Rich - Foods Filters', { Iron_Rich: String(ironRich) })
          }}
        />
        <FilterSwitch
          label="filters.poopFriendly"
          value={values.poopFriendly}
          onChange={(poopFriendly) => change({ poopFriendly })}
        />
      </ScrollView>
      {hasFailed && <ErrorMessage error={translate('error.errorApplyingFilter')} />}
      <View style={tw('pt-2')}>
        <TwButton variant="primary" onPress={submit}>
          {translate('filters.search')}
        </TwButton>
      </View>
    </View>
  )
}
