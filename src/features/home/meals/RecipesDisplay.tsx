/*
 * Shows the next meals as a stack of cards and, while an allergen is being introduced, two buttons
 * about reactions below it. It owns two pieces of state, the meal whose options are open and the
 * series under suspicion, and passes both with their setters to the sheets. A card sets the first
 * through its options button; the reaction button sets the second, and the sheets clear them
 * again. The callbacks and the set of tried ids are memoized, so that the stack gets the same
 * renderItem until the tried ids change.
 */
import Ban from 'lucide-react-native/icons/ban'
import CircleAlert from 'lucide-react-native/icons/circle-alert'
import { memo, useCallback, useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { navigate, Routes } from '@/core/navigation'
import { POSTHOG_EVENTS, trackPostHog } from '@/core/reports'
import { translate, useLanguage } from '@/i18n'
import { AeroButton, aeroTheme, CardStack } from '@/ui'
import { useFrameWidth } from '@/ui/hooks/useFrameWidth'
import { whenNeeded } from '@/ui/loading/whenNeeded'
import { ALLERGY_SYMPTOMS } from '../articles'
import { Section } from '../Section'
import { CarouselRecipeItemV3 } from './CarouselRecipeItemV3'
import { eventOf, type HomeRecipeItem, keyOfMeal, type RunningSerie } from './homeMeals'
import { useNextMeal } from './useNextMeal'

/** Once the meals are drawn, so that the first press finds it. */
const MealSheets = whenNeeded(async () => (await import('./MealSheets')).MealSheets)

const { colors } = aeroTheme
const texts = 'tastara.recipesDisplayAllergenSeriesActions'

const openMyMeals = () =>
  navigate(Routes.myFoodsAndMeals, { screen: Routes.myFoodsAndMeals, params: { defaultTab: 'meals' } })

interface RecipesDisplayProps {
  babyId: string
  recipes: readonly HomeRecipeItem[]
  /**
   * Undefined is treated as an empty list, so no card is marked as tried by it.
   */
  triedRecipesIds: readonly string[] | undefined
  /** The allergen that is being introduced. */
  serie: RunningSerie | undefined
}

/** The meals to cook next as a stack of cards, with all that a parent can do with them. */
export const RecipesDisplay = memo(function RecipesDisplay(props: RecipesDisplayProps) {
  const { babyId, recipes, triedRecipesIds, serie } = props
  // The ref through which the hook reaches the card stack.
  const stack = useNextMeal(babyId, recipes)
  const [chosen, setChosen] = useState<HomeRecipeItem>()
  const [reaction, setReaction] = useState<RunningSerie>()
  // Leaves 20 free on each side, the same margin that the buttons below have.
  const width = useFrameWidth() - 40
  // Each card looks its id up here, which a set does without walking the list.
  const triedIds = useMemo(() => new Set(triedRecipesIds), [triedRecipesIds])
  useLanguage()

  // Reports leave out planned meals, but their options open just the same. The state setter is
  // stable, so no dependency is needed.
  const openOptions = useCallback((meal: HomeRecipeItem) => {
    if (!meal.isFromMealPlan) trackPostHog(POSTHOG_EVENTS.taMealAction, eventOf(meal))
    setChosen(meal)
  }, [])
  const renderMeal = useCallback(
    (meal: HomeRecipeItem) => (
      <CarouselRecipeItemV3 recipe={meal} isTried={triedIds.has(meal.sys.id)} onOptions={openOptions} />
    ),
    [triedIds, openOptions],
  )

  // The section also appears with a series alone, for instance when each of its meals holds
  // something the baby can't have; then only the buttons show. The sheets stand outside this
  // condition, so that an open one isn't unmounted when the last meal goes.
  return (
    <>
      {(recipes.length > 0 || serie) && (
        <Section title={translate('tastara.homeScreen.myMeals')} onViewAll={openMyMeals}>
          {recipes.length > 0 && (
            <CardStack
              ref={stack}
              label={translate('tastara.homeScreen.myMeals')}
              items={recipes}
              keyOf={keyOfMeal}
              renderItem={renderMeal}
              width={width}
              height={248}
            />
          )}
          {serie && (
            <View style={styles.buttons}>
              <AeroButton
                variant="secondary"
                text={translate(`${texts}.babyHadAReaction`)}
                leftIcon={<Ban size={20} color={colors.brandPrimary} />}
                onPress={() => {
                  const { serieAllergen: allergen } = serie
                  trackPostHog(POSTHOG_EVENTS.babyReactionFlowStarted, { source: 'home', allergen })
                  // Setting the series is what opens the report; the sheets set it back to
                  // undefined on success or cancel.
                  setReaction(serie)
                }}
              />
              <AeroButton
                variant="tertiary"
                text={translate(`${texts}.aboutReaction`)}
                leftIcon={<CircleAlert size={20} color={colors.brandPrimary} />}
                onPress={() => {
                  trackPostHog(POSTHOG_EVENTS.allergySymptomsInfoClicked)
                  navigate(Routes.article, { id: ALLERGY_SYMPTOMS })
                }}
              />
            </View>
          )}
        </Section>
      )}
      <MealSheets babyId={babyId} chosen={chosen} onChosen={setChosen} reaction={reaction} onReaction={setReaction} />
    </>
  )
})

const styles = StyleSheet.create({ buttons: { marginTop: 16, marginHorizontal: 20, gap: 4 } })
