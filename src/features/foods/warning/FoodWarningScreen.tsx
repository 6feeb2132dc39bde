import { useState } from 'react'
import { HeaderProfile } from '@/common/babies'
import { Routes, useParams } from '@/core/navigation'
import { useGetFoodQuery } from '@/core/rest'
import { useHeader } from '@/ui'
import { FoodFootnote } from '../html/FoodFootnote'
import { HtmlSectionList } from '../html/HtmlSectionList'
import { FoodDetailPage } from './FoodDetailPage'

/** A food's warning on a page of its own. */
export function FoodWarningScreen() {
  const { id, title, heading } = useParams(Routes.foodWarning)
  const { currentData: food } = useGetFoodQuery({ id })
  const [footnotes, setFootnotes] = useState<string[]>([])
  useHeader({ leftIcon: 'back', title, RightActionComponent: <HeaderProfile /> })
  const warning = food?.foodWarning.slice(0, 1)
  if (!warning?.length) return null
  return (
    <FoodDetailPage heading={heading}>
      <HtmlSectionList sections={warning} onFootnotes={setFootnotes} />
      <FoodFootnote footnotes={footnotes} />
    </FoodDetailPage>
  )
}
