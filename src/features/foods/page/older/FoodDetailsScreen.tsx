/*
 * Puts the page of one food together and keeps track of how far it is scrolled. The route's params
 * go through `useFood`, and its result feeds the frame and the page within. `cardOf` turns that
 * result into the smaller card that the hero, the intro, the notes and the logs work with. The
 * scroll view's ref, the content's ref and the sections' ref come from `usePageScroll` and are
 * shared by the tour, the section buttons and the way up.
 */
import { useRef, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Routes, useParams } from '@/core/navigation'
import { useDrawnLater, useHasRest } from '@/ui'
import { FoodDetailsScreenSectionNav } from '../../sections/FoodDetailsScreenSectionNav'
import { warningOf } from '../../warning/excerpt'
import { FoodWarningBanner } from '../../warning/FoodWarningBanner'
import { FoodFrame } from '../FoodFrame'
import { overPicture } from '../FoodPicture'
import { SectionArea } from '../SectionArea'
import { cardOf, type Food, useFood } from '../useFood'
import { usePageScroll } from '../usePageScroll'
import { useReviewPopup } from '../useReviewPopup'
import { FoodActionTry } from './FoodActionTry'
import { FoodAttributes } from './FoodAttributes'
import { FoodDetailsBelowFold } from './FoodDetailsBelowFold'
import { FoodIntro } from './FoodIntro'
import { FoodNotesList } from './FoodNotesList'
import { GotoTopFab } from './GotoTopFab'
import { Hero } from './Hero'
import { useLogsOfFood } from './logs'
import { useTourInView } from './useTourInView'

/** From here on a press leads back up. */
const FAR = 300

/** Everything about one food, for babies on the older path. */
export function FoodDetailsScreen() {
  // Title and picture come first, even when everything is known.
  const hasRest = useHasRest()
  // `hasRest` is handed over as `isDrawn`: until it is true, `useFood` skips the request for the
  // page, and the section area below is left out too.
  const food = useFood(useParams(Routes.foodDetails), hasRest)
  useReviewPopup()
  return (
    <FoodFrame food={food} leftIcon="cross">
      <FoodPage food={food} hasRest={hasRest} />
    </FoodFrame>
  )
}

function FoodPage({ food, hasRest }: { food: Food; hasRest: boolean }) {
  const ways = usePageScroll()
  const { scroll, content, sectionArea, find, showSection } = ways
  // Zero until the first layout. The tour and the section area both take it, and the tour looks
  // again when it changes.
  const [height, setHeight] = useState(0)
  // A ref, since it changes with each scroll event and nothing drawn depends on the exact number.
  const offset = useRef(0)
  const [isFar, setFar] = useState(false)
  // The sections and the tour's key go by this later copy, while the hero and the warning read
  // `food.page` itself.
  const page = useDrawnLater(food.page, undefined)
  const card = cardOf(food)
  const logs = useLogsOfFood(card)
  // The last argument is a string so that the effect compares it by value. Going from "false
  // known" to "true known" makes the tour find its place again, and an equal string does not.
  useTourInView(ways, height, `${page !== undefined} ${logs.state}`)

  /** From within the sections to their buttons, from there to the top. */
  const goUp = () => {
    const go = (y: number) => scroll.current?.scrollTo({ y, animated: true })
    // Rounding up allows for a scroll that lands a fraction beyond its target. With the buttons at
    // 812.4 and the page resting at 812.5, 812.5 <= 813 holds and the press goes to the top;
    // without it the press would aim at 812.4 again. From 1500 it goes to 812.4.
    if (sectionArea.current) find(sectionArea.current, (top) => go(offset.current <= Math.ceil(top) ? 0 : top))
    else go(0)
  }

  return (
    <>
      <ScrollView
        ref={scroll}
        contentContainerStyle={styles.content}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => {
          offset.current = nativeEvent.contentOffset.y
          // Runs on each scroll event, but React draws again only when the answer flips: 299 gives
          // false, 300 gives true.
          setFar(offset.current >= FAR)
        }}
      >
        <View ref={content} collapsable={false}>
          <View>
            <Hero food={card} picture={food.picture} isPictureKnown={food.isPictureKnown} url={food.page?.url} />
            <View style={overPicture}>
              <FoodWarningBanner foodId={food.id} warning={warningOf(food.page)} />
            </View>
          </View>
          <View style={styles.head}>
            <FoodIntro food={card} logs={logs} />
            {/* Nobody knows these facts of a food that the parent typed in. */}
            {food.isOwn || (food.hasFailed && !food.attributes) ? null : <FoodAttributes facts={food.attributes} />}
            <FoodNotesList food={card} logs={logs} />
            <FoodActionTry food={card} logs={logs} />
          </View>
          {food.isOwn || !hasRest ? null : (
            <SectionArea
              ref={sectionArea}
              food={food}
              height={height}
              nav={<FoodDetailsScreenSectionNav currentFoodId={food.id} onTabSectionPress={showSection} />}
            >
              {page && <FoodDetailsBelowFold food={page} />}
            </SectionArea>
          )}
        </View>
      </ScrollView>
      {isFar && <GotoTopFab onPress={goUp} />}
    </>
  )
}

const styles = StyleSheet.create({
  head: { gap: 16, padding: 16 },
  // The last card can be scrolled out from below the way up.
  content: { paddingBottom: 80 },
})
