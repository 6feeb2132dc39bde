/*
 * Lists the meals that GeneratingMealsScreen has put in the store, names what was left out because
 * of reactions, and creates the skill on confirmation. The meals and both texts come from the
 * store, while the skill, the mode and the allergen's name come from the route. Confirming runs
 * createSkill inside save, then picks the next page by what is left and by the mode. Nothing is
 * sent to create the skill before that press.
 */
import { useLayoutEffect } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { forBaby, useBabyName } from '@/common/babies'
import { ReactionsNotKnown } from '@/common/reactions/answer'
import { LeftOut } from '@/common/reactions/LeftOut'
import {
  selectLeftOfMade,
  selectMade,
  selectMealScreenDescription,
  selectMealScreenTitle,
  setMealsWithMetadata,
  useMadeMeals,
} from '@/common/skill-choice'
import { goBack, navigate, Routes, useNavigation, useParams } from '@/core/navigation'
import { POSTHOG_EVENTS, trackPostHog } from '@/core/reports'
import { type MealsRecipe, useGetFoodsAndSeriesQuery } from '@/core/rest'
import { selectActiveBabyId, store, useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { nameOfAllergen } from '@/model/allergens'
import { getImageUrl } from '@/model/records'
import { interpolateAllergen, interpolateBabyName } from '@/model/texts'
import { AeroButton, AeroMealCard, aeroTheme, ErrorNote, Standing, Text, useSave } from '@/ui'
import { createSkill } from './createSkill'

/** The meals that were made of the chosen foods. They become the baby's when the parent goes on. */
export function ConfirmMealsScreen() {
  const { skillId, mode, isEditMode, allergenName = '' } = useParams(Routes.confirmMeals)
  const babyId = useAppSelector(selectActiveBabyId)
  // Only the skill's title is taken from this answer. It is asked for again at each mount, even
  // when a cached one exists.
  const { currentData: foods } = useGetFoodsAndSeriesQuery({ babyId, skillId }, { refetchOnMountOrArgChange: true })
  const { meals, leftOut } = useMadeMeals()
  // What was made, as it lies in the store. The list on the page shows the meals of useMadeMeals
  // instead, which come apart from those left out.
  const made = useAppSelector(selectMade)
  const heading = useAppSelector(selectMealScreenTitle) ?? ''
  const description = useAppSelector(selectMealScreenDescription) ?? ''
  const navigation = useNavigation()
  const { bottom } = useSafeAreaInsets()
  const name = useBabyName()
  useLanguage()

  const title = foods?.skillMetadata?.title
  // A layout effect sets the header before the screen is painted. The title is undefined until the
  // foods are there, and the effect runs again when it arrives.
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title])

  const { isSaving, failure, save, isInSight } = useSave(translate('tastara.confirmMeals.notCreated'), {
    name: `skill ${babyId} ${skillId}`,
    comeBack: forBaby(babyId, () => {
      // The way back has to restore the store before it navigates, because this page reads its
      // meals, heading and description from there and not from the params. The values are those of
      // the render that made this callback, so they don't depend on what the store holds by then.
      const texts = { mealScreenTitle: heading, mealScreenDescription: description }
      store.dispatch(setMealsWithMetadata({ recipes: made.meals, madeOf: made, ...texts }))
      const params = { skillId, mode, isEditMode, allergenName }
      navigate(Routes.foodsSelection, { screen: Routes.confirmMeals, params })
    }),
  })
  // Each step depends on the one before. A save that fails keeps the parent here with the note and
  // the button, and one that succeeds after the parent has left the page must not navigate over
  // what they are doing now.
  const goOn = async () => {
    if (!(await save(() => createSkill({ babyId, skillId, title }))) || !isInSight()) return
    // createSkill also answers true when reactions have left no meal and nothing was created. The
    // store is read afresh, since the meals of this closure date from before the request.
    if (selectLeftOfMade(store.getState()).meals.length === 0) return goBack()
    // A new skill still needs a day to start on. In edit mode that step is skipped and the meal
    // plan opens.
    if (!isEditMode) return navigate(Routes.chooseADay, { mode, skillId })
    navigate(Routes.shoppingMealPlan, { initialTab: 'mealPlan' })
  }
  // Fills in the baby's name first, then the allergen's in lower case, as it stands within a
  // sentence. Without an allergen in the params its name is looked up for an empty string.
  const fill = (text: string) =>
    interpolateAllergen(interpolateBabyName(text, name), nameOfAllergen(allergenName).toLowerCase())

  // With no meals the note appears and confirming is disabled, so going back is what remains.
  // While saving, the back button is disabled too.
  return (
    <View style={styles.page}>
      <ReactionsNotKnown />
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.head}>
          <Text accessibilityRole="header" text={fill(heading)} style={styles.title} />
          <Text text={fill(description)} style={styles.description} />
        </View>
        <LeftOut things={leftOut} />
        {meals.length === 0 && <ErrorNote text={translate('tastara.confirmMeals.noMeals')} />}
        {meals.map((meal) => (
          <AeroMealCard
            key={meal.sys.id}
            src={getImageUrl(meal.featureImage, '?w=800&h=580')}
            title={meal.title}
            reaction={undefined}
            badgeText={meal.isFromSerie ? translate('tastara.homeScreen.allergenIntroduction') : undefined}
            onPress={() => openMeal(meal, skillId)}
          />
        ))}
      </ScrollView>
      <Standing style={[styles.footer, { paddingBottom: Math.max(bottom, 16) }]}>
        {failure ? <ErrorNote text={failure} /> : null}
        <AeroButton
          text={translate('tastara.confirmMeals.continueDIFM')}
          disabled={meals.length === 0}
          loading={isSaving}
          onPress={goOn}
        />
        <AeroButton
          variant="tertiary"
          text={translate('tastara.confirmMeals.back')}
          disabled={isSaving}
          onPress={goBack}
        />
      </Standing>
    </View>
  )
}

/**
 * Reports the click, then opens the recipe with the title and picture that the card already has.
 */
function openMeal({ sys: { id }, title, featureImage }: MealsRecipe, skillId: string) {
  trackPostHog(POSTHOG_EVENTS.taMealRecipeClicked, { recipeName: title })
  const picture = getImageUrl(featureImage, '?w=800&h=580')
  // Both sizes get the same picture, in the size that the card asks for.
  const image = { sizes: { lg: picture, xl: picture } }
  navigate(Routes.recipes, { screen: Routes.recipeDetails, params: { id, title, skillId, image } })
}

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.backgroundPrimary },
  content: { gap: 24, paddingHorizontal: 20, paddingTop: 40, paddingBottom: 30 },
  head: { gap: 8 },
  title: { ...text.semibold['2xl'], textAlign: 'center', color: colors.brandPrimary },
  description: { ...text.regular.base, textAlign: 'center', color: colors.textLighter },
  footer: { gap: 16, paddingTop: 16, paddingHorizontal: 20, borderTopWidth: 1, borderColor: colors.borderSecondary },
})
