import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useDeferredValue, useEffect, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { AllergiesNotKnown, HeaderProfile, HeaderTray, useBabyAllergies } from '@/common/babies'
import { LogSheets, LogsButton, MarkAsTriedBar, type OpenedLogSheet } from '@/common/logging'
import { prepareHtml } from '@/content'
import { type RecipeDetailsParams, Routes, useParams } from '@/core/navigation'
import { MIXPANEL_EVENTS, trackMixpanel } from '@/core/reports'
import { translate, useLanguage } from '@/i18n'
import { aeroTheme, Standing, useBottomSheetModalRef, useHeader } from '@/ui'
import { RecipeActions } from './actions/RecipeActions'
import { MarkAsDoneButton } from './marking/MarkAsDoneButton'
import { MarkAsDoneButtonV3 } from './marking/MarkAsDoneButtonV3'
import { RecipeGuideStatus } from './RecipeGuideStatus'
import { RecipeHero } from './RecipeHero'
import { RecipeIntroV3 } from './RecipeIntroV3'
import { RecipeOverviewV3 } from './RecipeOverviewV3'
import { RecipeSections } from './RecipeSections'
import { useLoggedMeal } from './useLoggedMeal'
import { useReadReport } from './useReadReport'
import { type Recipe, useRecipe } from './useRecipe'

/** How a meal is cooked, and all that a parent can do with it. */
export function RecipeDetailsScreenV3() {
  const params = useParams(Routes.recipeDetails)
  return params.id ? <RecipePage params={params} /> : null
}

function RecipePage({ params }: { params: RecipeDetailsParams }) {
  const recipe = useRecipe(params)
  const allergies = useBabyAllergies()
  const actionsSheet = useBottomSheetModalRef()
  const reading = useReadReport(params)
  const [openedLogs, setOpenedLogs] = useState<OpenedLogSheet>()
  const logged = useLoggedMeal(recipe)
  useLanguage()
  const title = params.title ?? translate('pageTitle.recipe')
  useHeader({ leftIcon: 'back', title, RightActionComponent: <HeaderProfile /> })
  useEffect(prepareHtml, [])
  useFocusEffect(
    useCallback(() => {
      trackMixpanel(MIXPANEL_EVENTS.ViewRecipe, { Recipe_Name: recipe.title || 'No recipe title' })
    }, [recipe.title]),
  )
  // Title and picture come first, even when everything is known.
  const hasRest = useDeferredValue(true, false)

  return (
    <View style={styles.page}>
      <HeaderTray />
      <AllergiesNotKnown allergies={allergies} />
      <View style={styles.body}>
        <ScrollView {...reading} showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
          <RecipeHero recipe={recipe} onActionsPress={() => actionsSheet.current?.present()} />
          <View style={styles.head}>
            {recipe.weekId ? <RecipeGuideStatus recipeId={recipe.id} weekId={recipe.weekId} /> : null}
            <RecipeIntroV3 recipeBasicInfo={{ title: recipe.shownTitle }} />
            {recipe.content && <RecipeOverviewV3 {...recipe.content} />}
            <LogsButton
              text={translate('tastara.recipeDetailsScreen.mealLogs.title', { trackerType: 'Meal' })}
              onPress={() => setOpenedLogs('logs')}
            />
          </View>
          {hasRest && <RecipeSections recipe={recipe} />}
        </ScrollView>
      </View>
      <BottomBar params={params} recipe={recipe} onLog={() => setOpenedLogs('markAsTried')} />
      {hasRest && <RecipeActions sheet={actionsSheet} recipe={recipe} />}
      {hasRest && <LogSheets subject={logged} opened={openedLogs} setOpened={setOpenedLogs} />}
    </View>
  )
}

type BottomBarProps = { params: RecipeDetailsParams; recipe: Recipe; onLog: () => void }

/** Marks the meal where it belongs to a path; any other is logged with the foods that were eaten. */
function BottomBar({ params, recipe, onLog }: BottomBarProps) {
  const { isOrvanta, orvantaV3, skillId, isFromCompletedSkill } = params
  const isOfSkill = isOrvanta && orvantaV3 && skillId
  if (!isOfSkill && !recipe.isOlderPath) {
    return recipe.content?.foodsInRecipeCollection.length ? <MarkAsTriedBar onPress={onLog} /> : null
  }
  return (
    <Standing style={styles.bar}>
      {isOfSkill ? (
        <MarkAsDoneButtonV3
          recipeId={recipe.id}
          recipeTitle={recipe.title}
          skillId={skillId}
          foodsLength={recipe.content?.foodsInRecipeCollection.length || 1}
          isFromCompletedSkill={isFromCompletedSkill}
        />
      ) : (
        <MarkAsDoneButton recipeId={recipe.id} />
      )}
    </Standing>
  )
}

const { colors } = aeroTheme

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.backgroundPrimary },
  body: { flex: 1 },
  content: { paddingBottom: 48 },
  head: { padding: 16, gap: 16 },
  bar: { padding: 16, borderTopWidth: 1, borderColor: colors.borderSecondary },
})
