/*
 * Lets the parent choose an order for the common allergens from the options in the store. A pick
 * stays in the form's own state until the radio list closes, while the reset button applies an
 * empty order at once. Both ways end in `apply`, which stores the order and then leaves the
 * screen.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { goBack } from '@/core/navigation'
import { useAppDispatch, useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import type { SortOption } from '@/model/sorting'
import { ErrorHandler, FiltersHeader, FlexRadio, tw } from '@/ui'
import { setActiveSort } from './commonAllergens'

export function SortFormCommonAllergens() {
  const { sortOptions, activeSort } = useAppSelector(({ commonAllergens }) => commonAllergens)
  // Another order in force begins the choice anew.
  return <Form key={activeSort.key} options={sortOptions} initialKey={activeSort.key ?? null} />
}

type FormProps = { options: Record<string, SortOption>; initialKey: string | null }

/**
 * `initialKey` is read on mount only, which is why the parent component remounts the form by
 * `key`.
 */
function Form({ options, initialKey }: FormProps) {
  const dispatch = useAppDispatch()
  const [orderKey, setOrderKey] = useState(initialKey)
  useLanguage()
  const apply = (key: string | null) => {
    try {
      // No key, or one without an option, becomes `{}`, the store's form of "no order". If this
      // throws, `goBack` is skipped and the form stays open.
      dispatch(setActiveSort((key && options[key]) || {}))
      goBack()
    } catch (error) {
      const text1 = translate('error.errorApplyingAllergenTitle')
      ErrorHandler({ text1, text2: translate('error.errorApplyingAllergenSub'), error })
    }
  }
  return (
    <View style={tw('flex-1 bg-white px-4')}>
      <FiltersHeader
        title={translate('filters.sortBy')}
        label={translate('filters.resetAll')}
        onPress={() => apply(null)}
      />
      <FlexRadio
        options={options}
        value={orderKey}
        onChange={setOrderKey}
        onClear={() => setOrderKey(null)}
        onClose={() => apply(orderKey)}
      />
    </View>
  )
}
