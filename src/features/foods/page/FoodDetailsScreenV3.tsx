/*
 * Puts a food's page together around one food object, which useFood makes from the route's
 * parameters. Drawing goes in steps: picture, title and warning don't wait for hasRest, while the
 * facts, logs, sections, bar and sheets do. The content of the sections also waits for the food's
 * page data. FoodFrame surrounds it all and shows loading or failure in place of its children.
 */
import { useRef, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { LogsButton, MarkAsTriedBar, useLogging } from '@/common/logging'
import { Routes, useParams } from '@/core/navigation'
import { translate } from '@/i18n'
import { useBottomSheetModalRef, useDrawnLater, useHasRest } from '@/ui'
import { FoodDetailsScreenSectionNavV3 } from '../sections/FoodDetailsScreenSectionNavV3'
import { warningOf } from '../warning/excerpt'
import { FoodWarningBannerV3 } from '../warning/FoodWarningBannerV3'
import { FoodWarningBottomSheetV3 } from '../warning/FoodWarningBottomSheetV3'
import { FoodAttributesV3 } from './FoodAttributesV3'
import { FoodDetailsBelowFoldV3 } from './FoodDetailsBelowFoldV3'
import { FoodFrame } from './FoodFrame'
import { FoodHero } from './FoodHero'
import { FoodIntroV3 } from './FoodIntroV3'
import { overPicture } from './FoodPicture'
import { FoodSheets } from './FoodSheets'
import { SectionArea } from './SectionArea'
import { type Food, useFood } from './useFood'
import { useLoggedFood } from './useLoggedFood'
import { usePageScroll } from './usePageScroll'

/** Everything about one food. */
export function FoodDetailsScreenV3() {
  // Title and picture come first, even when everything is known.
  const hasRest = useHasRest()
  // useHasRest has to run before this line, because useFood takes its result.
  const food = useFood(useParams(Routes.foodDetails), hasRest)
  // Held up here because the button that presents the sheet sits in FoodPage and the sheet itself
  // in FoodSheets, its sibling.
  const actionsSheet = useBottomSheetModalRef()
  // Covers the scrolling part without the bar below it. FoodFrame hands it to the tour as the
  // page.
  const area = useRef<View>(null)

  return (
    <FoodFrame food={food} leftIcon="back" area={area}>
      <View ref={area} collapsable={false} style={styles.area}>
        <FoodPage food={food} hasRest={hasRest} onActionsPress={() => actionsSheet.current?.present()} />
      </View>
      {hasRest && (
        <>
          <LogBar food={food} />
          <FoodSheets food={food} actionsSheet={actionsSheet} />
        </>
      )}
    </FoodFrame>
  )
}

interface FoodPageProps {
  food: Food
  hasRest: boolean
  onActionsPress: () => void
}

/**
 * A food with isOwn gets neither facts nor sections, so picture, title and logs remain. Until
 * hasRest is true the hero receives no handler and therefore shows no actions button.
 */
function FoodPage({ food, hasRest, onActionsPress }: FoodPageProps) {
  // The three refs have to be attached to the views below: scroll to the ScrollView, content to
  // what it holds, sectionArea to the sections. The section buttons call showSection, and the
  // chosen section gets scrollTo.
  const { scroll, content, sectionArea, scrollTo, showSection } = usePageScroll()
  // 0 until the first layout, then the height of the ScrollView's frame and not of its content.
  // SectionArea takes it as its minimum height.
  const [height, setHeight] = useState(0)
  // Decides when the content below the buttons is drawn. SectionArea looks at food.page itself for
  // its loading and failure states.
  const page = useDrawnLater(food.page, undefined)

  return (
    <ScrollView ref={scroll} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      <View ref={content} collapsable={false}>
        <View>
          <FoodHero food={food} onActionsPress={hasRest ? onActionsPress : undefined} />
          <View style={overPicture}>
            <FoodWarning food={food} />
          </View>
        </View>
        <View style={styles.head}>
          <FoodIntroV3 title={food.title} />
          {/* Nobody knows these facts of a food that the parent typed in. */}
          {food.isOwn ? null : (
            <View style={styles.attributes}>
              {hasRest && food.attributes && <FoodAttributesV3 {...food.attributes} />}
            </View>
          )}
          <View style={styles.logs}>{hasRest && <FoodLogs food={food} />}</View>
        </View>
        {food.isOwn || !hasRest ? null : (
          <SectionArea
            ref={sectionArea}
            food={food}
            height={height}
            nav={<FoodDetailsScreenSectionNavV3 currentFoodId={food.id} onTabSectionPress={showSection} />}
          >
            {page && <FoodDetailsBelowFoldV3 food={page} scrollTo={scrollTo} />}
          </SectionArea>
        )}
      </View>
    </ScrollView>
  )
}

/**
 * The bar and FoodLogs call the same hooks for the same food: this one uses log, the other
 * showLogs.
 */
const LogBar = ({ food }: { food: Food }) => <MarkAsTriedBar onPress={useLogging(useLoggedFood(food)).log} />

const FoodLogs = ({ food }: { food: Food }) => (
  <LogsButton
    text={translate('tastara.foodDetailsScreen.foodLogs.title')}
    onPress={useLogging(useLoggedFood(food)).showLogs}
  />
)

function FoodWarning({ food: { page, title, picture } }: { food: Food }) {
  const sheet = useBottomSheetModalRef()
  // The warning is read from the page data alone; title and picture just go along to the sheet.
  // Without a warning neither the banner nor the sheet is mounted.
  const warning = warningOf(page)
  return warning ? (
    <>
      <FoodWarningBannerV3 warning={warning} onPress={() => sheet.current?.present()} />
      <FoodWarningBottomSheetV3 sheet={sheet} warning={warning} foodTitle={title} foodImage={picture} />
    </>
  ) : null
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  head: { padding: 16, gap: 8 },
  // Keeps what follows in place until the rows are known.
  attributes: { minHeight: 62 },
  logs: { paddingTop: 8 },
})
