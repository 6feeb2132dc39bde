import { memo, type ReactNode, useDeferredValue } from 'react'
import { StyleSheet, View } from 'react-native'
import { useLanguage } from '@/i18n'
import type { FoodDetails, HtmlSection } from '@/model/records'
import { Text } from '@/ui'
import { FoodDetailTips } from './FoodDetailTips'
import { FoodVideosCarousel } from './FoodVideosCarousel'
import { FootnotedText } from './FootnotedText'
import { HowToServeAccordion } from './HowToServeAccordion'
import { cleanReviewedBy, introductionOf } from './introduction'
import { type FoodDetailsTab, FoodDetailsTabs, sections } from './tabs'
import { useChosenTab } from './useChosenTab'

const { Introduction, HowToServe, Choking, Allergens, FAQ, Tips } = FoodDetailsTabs

type ScrollTo = (target: View | null) => void
type Body = (food: FoodDetails, scrollTo: ScrollTo) => ReactNode

const text =
  (partsOf: (food: FoodDetails) => HtmlSection[]): Body =>
  (food, scrollTo) => <FootnotedText sections={partsOf(food)} scrollTo={scrollTo} />

const bodies: Record<FoodDetailsTab, Body> = {
  [Introduction]: text(introductionOf),
  [HowToServe]: ({ prep, videos }) => (
    <>
      <HowToServeAccordion prep={prep} />
      <Text tx="food.videos" accessibilityRole="header" variant="title2Emphasized" style={styles.title} />
      <FoodVideosCarousel videos={videos} />
    </>
  ),
  [Choking]: text(({ hazard, reviewedBy }) => [...hazard, ...cleanReviewedBy(reviewedBy)]),
  [Allergens]: text(({ commonAllergen, reviewedBy }) => [...commonAllergen, ...cleanReviewedBy(reviewedBy)]),
  [FAQ]: text(({ altFood }) => altFood),
  [Tips]: ({ tipsContent }) => <FoodDetailTips tipsContent={tipsContent} />,
}

/** The section that the parent has chosen. The buttons answer first, the text follows as soon as it is drawn. */
export const FoodDetailsScreenSectionContentV3 = memo(function FoodDetailsScreenSectionContentV3(props: {
  food: FoodDetails
  scrollTo: ScrollTo
}) {
  const { food, scrollTo } = props
  const tab = useDeferredValue(useChosenTab(food.id))
  useLanguage()
  return (
    // A new section starts afresh: the last one's text must never stand below its title.
    <View key={tab}>
      <Text tx={sections[tab].label} accessibilityRole="header" variant="title2Emphasized" style={styles.title} />
      {bodies[tab](food, scrollTo)}
    </View>
  )
})

const styles = StyleSheet.create({ title: { marginVertical: 16 } })
