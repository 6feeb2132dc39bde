/*
 * Draws the one section of a food's page that is chosen in the store, under its translated title.
 * The tab comes from useChosenTab by the food's id, and the bodies table maps it to a function
 * that turns the food into elements. Sections of HTML text go through the drawText that the page
 * passes in, so the page decides how footnotes appear; the others render components of their own.
 */
import { memo, type ReactNode, useDeferredValue } from 'react'
import { StyleSheet, View } from 'react-native'
import { useLanguage } from '@/i18n'
import type { FoodDetails, HtmlSection } from '@/model/records'
import { Text } from '@/ui'
import { whenNeeded } from '@/ui/loading/whenNeeded'
import { FoodDetailTips } from './FoodDetailTips'
import { FoodVideosCarousel } from './FoodVideosCarousel'
import { HowToServeAccordion } from './HowToServeAccordion'
import { cleanReviewedBy, introductionOf } from './introduction'
import { FoodDetailsTabs, type FoodSection, titles } from './tabs'
import { useChosenTab } from './useChosenTab'

const { Introduction, NutritionTips, HowToServe, Choking, Allergens, Videos, Recipes, FAQ, Tips } = FoodDetailsTabs

/**
 * The import runs only when whenNeeded calls this function, so the recipe module is not loaded
 * together with this one. import() yields the whole module, hence the named component is picked
 * out of it.
 */
const FoodDetailsRecipeContent = whenNeeded(async () => {
  const module = await import('./FoodDetailsRecipeContent')
  return module.FoodDetailsRecipeContent
})

/** How a page shows texts with footnotes. */
export type DrawText = (sections: readonly HtmlSection[], of: FoodSection) => ReactNode

type Body = (food: FoodDetails, drawText: DrawText) => ReactNode

/**
 * The Record type demands a body for each FoodSection, so a tab added to FoodDetailsTabs does not
 * compile until it has an entry here and in titles.
 */
const bodies: Record<FoodSection, Body> = {
  [Introduction]: (food, drawText) => drawText(introductionOf(food), Introduction),
  [NutritionTips]: ({ healthy, reviewedBy }, drawText) =>
    drawText([...healthy, ...cleanReviewedBy(reviewedBy)], NutritionTips),
  // The only body with a heading of its own: SectionContent draws the title of the section, and
  // the videos below the preparation need a second one.
  [HowToServe]: ({ prep, videos }) => (
    <>
      <HowToServeAccordion prep={prep} />
      <Text tx="food.videos" accessibilityRole="header" variant="title2Emphasized" style={styles.title} />
      <FoodVideosCarousel videos={videos} />
    </>
  ),
  [Choking]: ({ hazard, reviewedBy }, drawText) => drawText([...hazard, ...cleanReviewedBy(reviewedBy)], Choking),
  [Allergens]: ({ commonAllergen, reviewedBy }, drawText) =>
    drawText([...commonAllergen, ...cleanReviewedBy(reviewedBy)], Allergens),
  [Videos]: ({ videos }) => <FoodVideosCarousel videos={videos} />,
  [Recipes]: ({ recipe }) => <FoodDetailsRecipeContent recipe={recipe} />,
  [FAQ]: ({ altFood }, drawText) => drawText(altFood, FAQ),
  [Tips]: ({ tipsContent }) => <FoodDetailTips tipsContent={tipsContent} />,
}

/** The section that the parent has chosen. The buttons answer first, the text follows as soon as it is drawn. */
export const SectionContent = memo(function SectionContent({
  food,
  drawText,
}: {
  food: FoodDetails
  drawText: DrawText
}) {
  // After a press React first renders with the old tab and then again, at lower priority, with the
  // new one. For that moment this value lags behind the store.
  const tab = useDeferredValue(useChosenTab(food.id))
  // memo skips renders while food and drawText stay the same, yet introductionOf puts translated
  // words into the text, so a change of language has to arrive through a hook.
  useLanguage()
  if (tab === FoodDetailsTabs.None) return null
  return (
    // A new section starts afresh: the last one's text must never stand below its title.
    <View key={tab}>
      <Text tx={titles[tab]} accessibilityRole="header" variant="title2Emphasized" style={styles.title} />
      {bodies[tab](food, drawText)}
    </View>
  )
})

const styles = StyleSheet.create({ title: { marginVertical: 16 } })
