/*
 * Shows the actions for one meal in a sheet and, before a meal is discarded, a second sheet that
 * asks whether that is meant. The parent owns `recipe` and with it the first sheet; the second
 * hangs on `refused`, which is kept here. Cooking, discarding and adding to a list all pass
 * through `withMeal`, which closes the first sheet before it acts. A stored flag for the baby lets
 * a discard go ahead without the question.
 */
import Baby from 'lucide-react-native/icons/baby'
import Bookmark from 'lucide-react-native/icons/bookmark'
import Check from 'lucide-react-native/icons/check'
import X from 'lucide-react-native/icons/x'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { dismissDiscardAlertSelector, setDismissDiscardAlert, useCookMeal } from '@/common/chapters'
import { navigate, Routes } from '@/core/navigation'
import type { OrvantaRecipe } from '@/core/rest'
import { orvantaApi } from '@/core/rest'
import { useAppDispatch, useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { AeroBottomSheet, AeroButton, aeroTheme, CustomToast, smallTick, Text, Toggle, useSheetOf } from '@/ui'
import { Action } from '../../meals/Action'
import { MealSheet } from '../../meals/MealSheet'

interface RecipeMoreOptionsProps {
  babyId: string
  /** The sheet is open while there is one. */
  recipe: OrvantaRecipe | undefined
  /**
   * Expected to take `recipe` away, since the sheet is open as long as there is one.
   */
  onClose: () => void
}

/** What can be done with a meal of the chapter. */
export function RecipeMoreOptions({ babyId, recipe, onClose }: RecipeMoreOptionsProps) {
  const dispatch = useAppDispatch()
  const cookMeal = useCookMeal(recipe !== undefined)
  // Chooses what skipping does: `discard` at once when set, otherwise `setRefused`, which opens
  // the question.
  const isSilenced = useAppSelector(dismissDiscardAlertSelector)
  const options = useSheetOf(recipe)
  // The meal in question has to be held here, because `onClose` has been called by the time the
  // question opens and `recipe` may be gone.
  const [refused, setRefused] = useState<OrvantaRecipe>()
  const question = useSheetOf(refused)
  // Ticked for one meal, it silences nothing when another is discarded.
  const [ticked, setTicked] = useState<string>()
  const mealInQuestion = question.shown?.sys.id
  // The tick counts for the meal it was set on: ticked for "a", it is off when "b" is asked about.
  // The first test is needed because without a tick and without a meal both sides are undefined,
  // and so equal.
  const isTicked = ticked !== undefined && ticked === mealInQuestion
  useLanguage()

  const discard = async ({ sys }: OrvantaRecipe) => {
    const { discardRecipe } = orvantaApi.endpoints
    // The dispatched call hands back an `error` instead of throwing, hence no try. Success is
    // silent; a failure is told in a toast, as the sheets may be closed by then.
    const { error } = await dispatch(discardRecipe.initiate({ babyId, recipeId: sys.id }))
    if (!error) return
    CustomToast.show({ type: 'error', text1: 'Error', text2: 'Failed to discard recipe. Please try again later.' })
  }
  /** Each action closes the sheet first. */
  const withMeal = (action: (meal: OrvantaRecipe) => unknown) => () => {
    onClose()
    // Takes away the message of an earlier failure, which would otherwise seem to belong to the
    // new action.
    CustomToast.hideFailures()
    // `recipe` is the one from the render in which the button was pressed, so it is still at hand
    // after `onClose`.
    if (recipe) void action(recipe)
  }

  return (
    <>
      <MealSheet sheet={options.sheet} meal={options.shown} onDismiss={onClose}>
        <Action
          text={translate('guide.markAsCooked')}
          icon={Check}
          onPress={withMeal(({ sys }) => cookMeal(sys.id, true))}
        />
        <Action text={translate('guide.skipRecipe')} icon={X} onPress={withMeal(isSilenced ? discard : setRefused)} />
        <Action
          text={translate('guide.addToList')}
          icon={Bookmark}
          onPress={withMeal(({ sys }) => navigate(Routes.recipesAddToListModal, { recipeId: sys.id }))}
        />
      </MealSheet>
      <AeroBottomSheet
        bottomSheetRef={question.sheet}
        customHeader={<Baby size={56} strokeWidth={1.5} color={colors.brandPrimary} />}
        title={translate('orvanta.discard.title')}
        bottomSheetActions={
          <View style={styles.answers}>
            <AeroButton
              variant="secondary"
              text={translate('orvanta.discard.discardCta')}
              onPress={() => {
                // A press that finds no meal in question does nothing, neither discarding nor
                // storing the tick.
                if (!refused) return
                // Not awaited: the question closes right away and `discard` reports its own
                // failure.
                void discard(refused)
                // The tick is stored with a discard and not when the meal is kept or the sheet is
                // dismissed. Without a tick, false is written.
                dispatch(setDismissDiscardAlert({ identifier: babyId, value: isTicked }))
                // Closes the question. The sheet's `onDismiss` sets the same value, so it does no
                // harm if that follows.
                setRefused(undefined)
              }}
              containerStyle={styles.answer}
            />
            <AeroButton
              text={translate('orvanta.discard.keepCta')}
              onPress={() => setRefused(undefined)}
              containerStyle={styles.answer}
            />
          </View>
        }
        onDismiss={() => setRefused(undefined)}
      >
        <Text tx="orvanta.discard.subtitle" style={styles.text} />
        <Toggle
          {...smallTick}
          labelTx="orvanta.discard.dontAskAgain"
          value={isTicked}
          onValueChange={(isOn) => setTicked(isOn ? mealInQuestion : undefined)}
          containerStyle={styles.toggle}
        />
      </AeroBottomSheet>
    </>
  )
}

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  text: { ...text.regular.base, textAlign: 'center', color: colors.textLighter },
  toggle: { marginTop: 20, alignSelf: 'center' },
  answers: { flexDirection: 'row', gap: 12 },
  answer: { flex: 1, paddingHorizontal: 8 },
})
