/*
 * Puts a recipe's page together from one recipe object, which feeds the picture, the texts, the
 * tabs and the bars. The hooks for the recipe, the reading report, the chosen tab and the logs run
 * first, and their results are wired into the tree below. What is known early shows at once; the
 * tabs and the actions wait for hasRest. Both log functions come from one hook: log goes to the
 * bar at the bottom, showLogs to the button under the overview and to the actions sheet.
 */
import Check from 'lucide-react-native/icons/check'
import { ScrollView, StyleSheet, View } from 'react-native'
import { AllergiesNotKnown, HeaderTray } from '@/common/babies'
import { LogsButton, MarkAsTriedBar, useLogging } from '@/common/logging'
import { MealsNotKnown } from '@/common/recipes'
import { RenderHtmlV3 } from '@/content'
import { type RecipeDetailsParams, Routes, useParams } from '@/core/navigation'
import { translate } from '@/i18n'
import { aeroTheme, LoadingFailed, useBottomSheetModalRef } from '@/ui'
import { Pill } from '../Pill'
import { RecipeActions } from './actions/RecipeActions'
import { HorizontalFoodCardsCarouselV3 } from './HorizontalFoodCardsCarouselV3'
import { BottomBar } from './marking/BottomBar'
import { RecipeDirectionsRichTextV3 } from './RecipeDirectionsRichTextV3'
import { RecipeGuideStatus } from './RecipeGuideStatus'
import { RecipeHero } from './RecipeHero'
import { RecipeIntroV3 } from './RecipeIntroV3'
import { RecipeOverviewV3 } from './RecipeOverviewV3'
import { RecipeSections, type SectionsLook } from './RecipeSections'
import { useChosenText } from './useChosenText'
import { useLoggedMeal } from './useLoggedMeal'
import { useReadReport } from './useReadReport'
import { useRecipePage } from './useRecipePage'

/** How a meal is cooked, and all that a parent can do with it. */
export function RecipeDetailsScreenV3() {
  const params = useParams(Routes.recipeDetails)
  // Without an id no hook of the page runs. The page is a component of its own because its hooks
  // can't be called after a conditional return.
  return params.id ? <RecipePage params={params} /> : null
}

/**
 * Outside the component, so the object and the component types in it stay the same from one draw
 * to the next. The carousel ignores the inset it is given: its own padding of 16 matches the one
 * here.
 */
const look: SectionsLook = {
  gap: 24,
  inset: 16,
  tabs: { flexDirection: 'row', gap: 8 },
  Tab: Pill,
  Html: RenderHtmlV3,
  Foods: HorizontalFoodCardsCarouselV3,
  Directions: RecipeDirectionsRichTextV3,
}

function RecipePage({ params }: { params: RecipeDetailsParams }) {
  const { recipe, hasRest } = useRecipePage(params, true)
  const actionsSheet = useBottomSheetModalRef()
  const reading = useReadReport(params)
  const chosen = useChosenText()
  // The logged meal is derived from the recipe, so this has to come after useRecipePage.
  const { log, showLogs } = useLogging(useLoggedMeal(recipe))

  // Nothing is known of it, not even its name.
  if (recipe.answer.state === 'failed' && !recipe.shownTitle) return <LoadingFailed onRetry={recipe.answer.retry} />
  // A failure with a known title still draws the page, and the tabs then show the failure with a
  // retry of their own if hasRest is true. The frame, the scroll view and the area around the tabs
  // all get their props from useChosenText, so they have to stay together; collapsable is off so
  // that Android keeps a native view behind the frame's ref.
  return (
    <View style={styles.page}>
      <HeaderTray />
      <AllergiesNotKnown />
      <MealsNotKnown contents={recipe.contents} />
      <View ref={chosen.frame} collapsable={false} style={styles.body}>
        <ScrollView
          ref={chosen.scroll}
          {...reading}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.content}
        >
          <RecipeHero recipe={recipe} onActionsPress={hasRest ? () => actionsSheet.current?.present() : undefined} />
          <View style={styles.head}>
            {recipe.weekId ? <RecipeGuideStatus recipeId={recipe.id} weekId={recipe.weekId} /> : null}
            <RecipeIntroV3 recipeBasicInfo={{ title: recipe.shownTitle }} />
            <RecipeOverviewV3 {...recipe.content} />
            <LogsButton
              text={translate('tastara.recipeDetailsScreen.mealLogs.title', { trackerType: 'Meal' })}
              onPress={showLogs}
            />
          </View>
          <View {...chosen.area}>
            {hasRest && <RecipeSections recipe={recipe} look={look} onChoose={chosen.show} />}
          </View>
        </ScrollView>
      </View>
      <BottomBar params={params} recipe={recipe} ofSkill={{ recipeTitle: recipe.title }}>
        <MarkAsTriedBar Icon={Check} onPress={log} />
      </BottomBar>
      {hasRest && <RecipeActions sheet={actionsSheet} recipe={recipe} openLogs={showLogs} />}
    </View>
  )
}

const { colors } = aeroTheme

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.backgroundPrimary },
  body: { flex: 1 },
  content: { paddingBottom: 48 },
  head: { padding: 16, gap: 16 },
})
