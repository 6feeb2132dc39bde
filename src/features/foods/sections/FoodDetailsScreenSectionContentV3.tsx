/*
 * Joins the chosen section of a food to text whose footnotes can be scrolled to. The page lends
 * its `scrollTo`, which is passed down unchanged.
 */
import { memo, useCallback } from 'react'
import type { View } from 'react-native'
import type { FoodDetails } from '@/model/records'
import { FootnotedText } from './FootnotedText'
import { type DrawText, SectionContent } from './SectionContent'

interface FoodDetailsScreenSectionContentV3Props {
  food: FoodDetails
  scrollTo: (target: View | null) => void
}

/** The chosen section, whose footnote numbers lead to the footnotes. */
export const FoodDetailsScreenSectionContentV3 = memo(function FoodDetailsScreenSectionContentV3({
  food,
  scrollTo,
}: FoodDetailsScreenSectionContentV3Props) {
  // A `scrollTo` made anew on each render would make this function new as well and undo the `memo`
  // around the component.
  const drawText: DrawText = useCallback(
    (sections) => <FootnotedText sections={sections} scrollTo={scrollTo} />,
    [scrollTo],
  )
  return <SectionContent food={food} drawText={drawText} />
})
