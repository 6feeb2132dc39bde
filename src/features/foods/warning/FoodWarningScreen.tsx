import { type RouteProp, useRoute } from '@react-navigation/native'
import { useState } from 'react'
import { HeaderProfile } from '@/account'
import { useGetFoodQuery } from '@/core/rest'
import { useHeader } from '@/ui'
import { FoodFootnote, HtmlSectionList } from '../html'
import { FoodDetailPage } from './FoodDetailPage'

type Route = RouteProp<{ foodWarning: { id: string; title?: string; heading?: string } }, 'foodWarning'>

/** A food's warning on a page of its own. */
export function FoodWarningScreen() {
  const { id, title, heading } = useRoute<Route>().params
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
