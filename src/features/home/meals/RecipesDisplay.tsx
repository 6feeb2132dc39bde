import Ban from 'lucide-react-native/icons/ban'
import CircleAlert from 'lucide-react-native/icons/circle-alert'
import { useCallback, useEffect, useMemo, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ReportAllergenBottomSheet, reportSerie } from '@/common/path'
import { navigate, Routes } from '@/core/navigation'
import { BRAZE_EVENTS, logCustomEvent, POSTHOG_EVENTS, trackPostHog } from '@/core/reports'
import { translate, useLanguage } from '@/i18n'
import { toAllergenId } from '@/model/allergens'
import { AeroButton, aeroTheme, CardStack, type CardStackHandle, cardsInView } from '@/ui'
import { useFrameWidth } from '@/ui/hooks/useFrameWidth'
import { ALLERGY_SYMPTOMS } from '../articles'
import { CarouselRecipeItemV3 } from './CarouselRecipeItemV3'
import { eventOf, type HomeRecipeItem, keyOfMeal, type RunningSerie } from './homeMeals'
import { MealActionsSheet } from './MealActionsSheet'
import { MealRemoval } from './MealRemoval'

const { colors } = aeroTheme
const texts = 'tastara.recipesDisplayAllergenSeriesActions'

/** How much of each card behind the front one shows. */
const PEEP = 12

/** Calls back when one of the meals has been finished. */
function useWhenFinished(recipes: readonly HomeRecipeItem[], onFinished: () => void) {
  const before = useRef(recipes)
  useEffect(() => {
    const open = new Set(before.current.filter(({ status }) => status === 'not_completed').map(keyOfMeal))
    before.current = recipes
    if (recipes.some((meal) => meal.status === 'completed' && open.has(keyOfMeal(meal)))) onFinished()
  }, [recipes, onFinished])
}

interface RecipesDisplayProps {
  babyId: string
  recipes: readonly HomeRecipeItem[]
  triedRecipesIds: readonly string[] | undefined
  /** The allergen that is being introduced. */
  serie: RunningSerie | undefined
}

/** The meals to cook next as a stack of cards, with all that a parent can do with them. */
export function RecipesDisplay({ babyId, recipes, triedRecipesIds, serie }: RecipesDisplayProps) {
  const stack = useRef<CardStackHandle>(null)
  const [chosen, setChosen] = useState<HomeRecipeItem>()
  const [discarded, setDiscarded] = useState<HomeRecipeItem>()
  const [reaction, setReaction] = useState<RunningSerie>()
  const width = useFrameWidth() - 40
  const triedIds = useMemo(() => new Set(triedRecipesIds), [triedRecipesIds])
  useLanguage()
  useWhenFinished(
    recipes,
    useCallback(() => stack.current?.resetToFirst(), []),
  )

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
  const report = async () => {
    if (!reaction) return false
    const isSaved = await reportSerie(babyId, reaction.skillId, reaction.serieId)
    if (isSaved) logCustomEvent(BRAZE_EVENTS.TA_Allergic_Reaction, { allergen: reaction.serieAllergen })
    return isSaved
  }

  return (
    <View>
      <CardStack
        ref={stack}
        label={translate('tastara.homeScreen.myMeals')}
        items={recipes}
        keyOf={keyOfMeal}
        renderItem={renderMeal}
        width={width - PEEP * (cardsInView(recipes.length) - 1)}
        height={248}
      />
      {serie && (
        <View style={styles.buttons}>
          <AeroButton
            variant="secondary"
            text={translate(`${texts}.babyHadAReaction`)}
            leftIcon={<Ban size={20} color={colors.brandPrimary} />}
            onPress={() => {
              const { serieAllergen: allergen } = serie
              trackPostHog(POSTHOG_EVENTS.babyReactionFlowStarted, { source: 'home', allergen })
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
      <MealActionsSheet
        babyId={babyId}
        meal={chosen}
        onDiscard={(meal) => {
          setChosen(undefined)
          setDiscarded(meal)
        }}
        onClose={() => setChosen(undefined)}
      />
      <MealRemoval
        babyId={babyId}
        meal={discarded}
        onReportAllergen={(ofMeal) => {
          setDiscarded(undefined)
          setReaction(ofMeal)
        }}
        onClose={() => setDiscarded(undefined)}
      />
      <ReportAllergenBottomSheet
        babyId={babyId}
        allergens={useMemo(() => reaction && [toAllergenId(reaction.serieAllergen)], [reaction])}
        onReport={report}
        onSuccess={() => setReaction(undefined)}
        onCancel={() => setReaction(undefined)}
      />
    </View>
  )
}

const styles = StyleSheet.create({ buttons: { marginTop: 16, marginHorizontal: 20, gap: 4 } })
