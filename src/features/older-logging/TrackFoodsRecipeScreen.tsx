/*
 * Walks through the foods of a recipe one at a time, with a form for each. The screen holds only
 * the position and the last chosen day; the form lives in a child that reports back when its food
 * was logged or skipped. After the last food the way leads back to the recipe.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { navigate, Routes, useParams, usePlace } from '@/core/navigation'
import { translate } from '@/i18n'
import type { OpenedFood } from '@/model/foods'
import { AeroButton, aeroTheme, Text, useHeader, useIsInSight } from '@/ui'
import { FoodLogFields } from './FoodLogFields'
import { Footer } from './Footer'
import { LogPage } from './LogPage'
import { useBabyOfPage } from './useBabyOfPage'
import { useFoodToLog } from './useFoodToLog'
import { useNewLog } from './useNewLog'

/** Goes through a recipe's foods, each of which is logged or skipped. */
export function TrackFoodsRecipeScreen() {
  const { foodsCollection: foods, recipeBasicInfo } = useParams(Routes.trackAllFoodsInRecipe)
  // Position and day are one state, so that the next form never starts with a new food and an old
  // day.
  const [{ index, day }, setPosition] = useState<{ index: number; day?: string }>({ index: 0 })
  useHeader({ titleTx: 'pageTitle.logFoodsInRecipe', leftIcon: 'back' })
  const isInSight = useIsInSight()
  const { leave } = usePlace()
  const babyId = useBabyOfPage()
  const food = foods[index]
  // Covers a recipe without foods, for which there is nothing to show.
  if (!food) return null

  const goOn = (chosenDay: string) => {
    // With three foods, index 0 and 1 lead on to the next one, while at index 2 the test 3 < 3
    // fails and the walk ends. A save can finish after the parent has gone elsewhere, so the
    // recipe is opened only if this page is still in sight.
    if (index + 1 < foods.length) setPosition({ index: index + 1, day: chosenDay })
    else if (isInSight()) navigate(Routes.recipes, { screen: Routes.recipeDetails, params: recipeBasicInfo })
    else leave()
  }
  // The key makes React mount a new child for each food. Without it the form would keep the note
  // and reactions of the food before.
  return (
    <OneFood key={index} babyId={babyId} opened={food} day={day} count={index + 1} total={foods.length} onDone={goOn} />
  )
}

interface OneFoodProps {
  babyId: string
  opened: OpenedFood
  /** That of the food before. */
  day?: string
  /**
   * Counted from one for the text in the footer: the first of three foods has index 0 and count 1.
   */
  count: number
  total: number
  onDone: (day: string) => void
}

function OneFood({ babyId, opened, day, count, total, onDone }: OneFoodProps) {
  const food = useFoodToLog(opened)
  const form = useNewLog({ babyId, food, day })
  // Handed on by both buttons, so a day set on one food carries over to the next even if that food
  // is skipped.
  const { calendarKey } = form.values

  const log = async () => {
    // A failed save keeps the parent on this food, to try again or skip it.
    if (await form.submit()) onDone(calendarKey)
  }

  return (
    <LogPage
      titleTx="pageTitle.logFoodsInRecipe"
      form={form}
      footer={
        <Footer failure={form.failure} noteFault={form.noteFault}>
          <Text tx="tracker.foodsInDatabase" txOptions={{ count, total }} style={styles.count} />
          <Text tx="tracker.logOrSkip" style={styles.text} />
          <AeroButton text={translate('tracker.logFood')} loading={form.isSaving} onPress={log} />
          <AeroButton
            variant="secondary"
            text={translate('tracker.skipFood')}
            disabled={form.isSaving}
            onPress={() => onDone(calendarKey)}
          />
        </Footer>
      }
    >
      <FoodLogFields form={form} onNoteLeft={form.judgeNote} />
    </LogPage>
  )
}

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  count: { ...text.semibold.sm, textAlign: 'center', color: colors.brandPrimary },
  text: { ...text.regular.sm, textAlign: 'center', color: colors.textLighter },
})
