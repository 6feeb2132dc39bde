/*
 * Loads a food by the id from the route and shows its warnings on a page of their own, with a
 * spinner while loading and a retry after a failure. warningOf joins the warnings into one
 * section, HtmlSectionList passes the footnotes it finds up to state, and FoodFootnote draws them
 * below the text.
 */
import { useState } from 'react'
import { HeaderProfile } from '@/common/babies'
import { Routes, useParams } from '@/core/navigation'
import { known, useGetFoodQuery } from '@/core/rest'
import { Loading, LoadingFailed, useHeader } from '@/ui'
import { FoodFootnote } from '../html/FoodFootnote'
import { HtmlSectionList } from '../html/HtmlSectionList'
import { warningOf } from './excerpt'
import { FoodDetailPage } from './FoodDetailPage'

/** A food's warning on a page of its own. */
export function FoodWarningScreen() {
  const { id, title, heading } = useParams(Routes.foodWarning)
  const food = known(useGetFoodQuery({ id }))
  const [footnotes, setFootnotes] = useState<string[]>([])
  // The header is set before the early returns, since React needs the same hooks in the same order
  // at each render.
  useHeader({ leftIcon: 'back', title, RightActionComponent: <HeaderProfile /> })
  if (food.state === 'loading') return <Loading size="large" />
  if (food.state === 'failed') return <LoadingFailed onRetry={food.retry} />
  const warning = warningOf(food.data)
  if (!warning) return null
  return (
    <FoodDetailPage heading={heading}>
      <HtmlSectionList sections={[warning]} onFootnotes={setFootnotes} />
      <FoodFootnote footnotes={footnotes} />
    </FoodDetailPage>
  )
}
