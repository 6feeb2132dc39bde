/*
 * Shows the filter controls, both as compact fields and as the panels with their options. Age,
 * sort order and excluded allergens are held here and passed to the controls that share them, so a
 * choice made in a panel shows at once in the matching field.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { translate } from '@/i18n'
import {
  ErrorMessage,
  FieldLabel,
  FiltersHeader,
  FlexRadio,
  FlexSelect,
  Picker,
  RadioInline,
  RadioPopup,
  SelectPopup,
} from '@/ui/forms'
import { aeroTheme } from '@/ui/tokens'
import { Sample } from '../Sample'

/**
 * Strings, since an age is also the end of its translation key: '6' looks up
 * filters.options.age.6.
 */
const ages = ['all', '6', '9', '12', '18'] as const
const allergens = ['egg', 'fish', 'peanut', 'sesame', 'gluten', 'dairy'] as const

/**
 * A function, so labels are looked up on render and not fixed when the module loads. The literal
 * `key` types must match the union of the `sort` state.
 */
const sorts = () => ({
  popular: { key: 'popular' as const, label: translate('filters.options.sort.mostPopular') },
  recent: { key: 'recent' as const, label: translate('filters.options.sort.recentlyAdded') },
  az: { key: 'az' as const, label: translate('filters.options.sort.az') },
})

export const FormsPage = () => {
  const [age, setAge] = useState<string>('6')
  // `null` stands for no order chosen; clearing `FlexRadio` sets it.
  const [sort, setSort] = useState<'popular' | 'recent' | 'az' | null>('recent')
  // Shared by `SelectPopup` and `FlexSelect`.
  const [excluded, setExcluded] = useState<string[]>(['egg', 'peanut', 'sesame'])
  const options = allergens.map((value) => ({ value, label: translate(`filters.options.allergens.${value}`) }))
  // Builds a new array, as React skips the update when it gets the same reference. Removing
  // 'peanut' from the initial three leaves 'egg' and 'sesame'.
  const remove = (value: string) => setExcluded(excluded.filter((entry) => entry !== value))
  // The `onOpen` and `onClose` handlers do nothing because the panels are laid out in the page
  // permanently.
  return (
    <>
      <Sample name="FiltersHeader">
        <FiltersHeader title={translate('filters.heading')} label={translate('filters.resetAll')} />
      </Sample>
      <Sample name="FieldLabel, Picker">
        <View>
          <FieldLabel>{translate('filters.age')}</FieldLabel>
          <Picker
            options={ages.map((value) => ({ value, label: translate(`filters.options.age.${value}`) }))}
            value={age}
            onChange={setAge}
          />
        </View>
      </Sample>
      <Sample name="RadioInline">
        <RadioInline options={sorts()} value={sort} onChange={setSort} />
      </Sample>
      <Sample name="SelectPopup">
        <View style={styles.field}>
          <SelectPopup value={excluded} options={options} onPillPress={remove} onOpen={() => {}} />
        </View>
      </Sample>
      <Sample name="RadioPopup">
        <View style={styles.field}>
          <RadioPopup value={sort} options={sorts()} onOpen={() => {}} />
          <RadioPopup value={sort} options={sorts()} onOpen={() => {}} invertColors />
          <RadioPopup value="" options={sorts()} onOpen={() => {}} />
        </View>
      </Sample>
      <Sample name="ErrorMessage">
        <ErrorMessage error={translate('login.emailUsernameRequired')} />
      </Sample>
      <Sample name="FlexSelect">
        <View style={styles.panel}>
          <FlexSelect
            title={translate('filters.excludeAllergens')}
            options={options}
            value={excluded}
            onChange={setExcluded}
            onClose={() => {}}
          />
        </View>
      </Sample>
      <Sample name="FlexRadio">
        <View style={styles.panel}>
          <FlexRadio
            options={sorts()}
            value={sort}
            onChange={setSort}
            onClear={() => setSort(null)}
            onClose={() => {}}
          />
        </View>
      </Sample>
    </>
  )
}

/**
 * The fixed height bounds the panels within the page.
 */
const styles = StyleSheet.create({
  field: { backgroundColor: aeroTheme.colors.backgroundSecondary, borderRadius: 16, padding: 12, gap: 8 },
  panel: { height: 420 },
})
