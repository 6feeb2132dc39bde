import { useState } from 'react'
import { toggled } from '@/model/toggled'
import { useBottomSheetModalRef } from '@/ui'
import type { ContentCategory } from './contentCategory'

const NONE: readonly ContentCategory[] = []

/** The kinds in force, and beside them those that are ticked in the sheet until the parent applies them. */
export function useContentFilter() {
  const [applied, setApplied] = useState(NONE)
  const [selected, setSelected] = useState(NONE)
  const sheet = useBottomSheetModalRef()
  const clear = () => {
    setApplied(NONE)
    setSelected(NONE)
  }
  return {
    applied,
    clear,
    open() {
      setSelected(applied)
      sheet.current?.present()
    },
    form: {
      sheet,
      selectedCategories: selected,
      onToggleCategory: (category: ContentCategory) => setSelected(toggled(selected, category)),
      onClearAllFilters: clear,
      onApplyFilters() {
        setApplied(selected)
        sheet.current?.dismiss()
      },
    },
  }
}
