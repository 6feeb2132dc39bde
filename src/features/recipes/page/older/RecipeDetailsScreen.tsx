/*
 * Puts together the page of one recipe: picture, title, facts, warning and sections in a scrolling
 * body, with a fixed bar below for marking or logging the meal. The route's params go to
 * useRecipePage, and the recipe it returns feeds all the parts, which appear as their content
 * becomes known. The sections themselves are shared code that takes its looks and building blocks
 * from this page.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { AllergiesNotKnown, HeaderTray } from '@/common/babies'
import { HorizontalFoodCardsCarousel } from '@/common/foods'
import { HeartButton, ListButton, MealsNotKnown } from '@/common/recipes'
import { RenderHtml } from '@/content'
import { type RecipeDetailsParams, Routes, useParams } from '@/core/navigation'
import { colors, Loading, LoadingFailed } from '@/ui'
import { BottomBar } from '../marking/BottomBar'
import { RecipeGuideStatus } from '../RecipeGuideStatus'
import { RecipePicture } from '../RecipePicture'
import { RecipeSections, type SectionsLook } from '../RecipeSections'
import { useRecipePage } from '../useRecipePage'
import { RecipeAllergenDisclaimer } from './RecipeAllergenDisclaimer'
import { RecipeDirectionsRichText } from './RecipeDirectionsRichText'
import { RecipeIntro } from './RecipeIntro'
import { RecipeOverviewBar } from './RecipeOverviewBar'
import { StoryRow } from './StoryRow'
import { Tab } from './Tab'
import { TrackRecipe } from './TrackRecipe'

/** How a meal is cooked; from here it is kept, cooked and logged. */
export function RecipeDetailsScreen() {
  const params = useParams(Routes.recipeDetails)
  // Without an id nothing is drawn. RecipePage is a component of its own so that its hooks run
  // only when there is an id.
  return params.id ? <RecipePage params={params} /> : null
}

/**
 * Tells RecipeSections which components and measures to use on this page. It stands outside the
 * component, so each render passes the same object.
 */
const look: SectionsLook = {
  // The texts bring room of their own.
  gap: 8,
  inset: 24,
  tabs: { flexDirection: 'row', borderWidth: 1, borderRadius: 6, overflow: 'hidden', borderColor: colors.border },
  Tab,
  Html: RenderHtml,
  Foods: HorizontalFoodCardsCarousel,
  Directions: RecipeDirectionsRichText,
}

/**
 * Goes through BottomBar to the button for a skill's meal. It has no recipeTitle, so that button
 * reports nothing to analytics from this page, and showsMessage makes it round.
 */
const ofSkill = { label: 'guide.markAsCooked', showsMessage: true } as const

/**
 * A failure replaces the page only while the title is missing too. If the title is already known,
 * the page stays and shows what it has, with the sections once hasRest is true.
 */
function RecipePage({ params }: { params: RecipeDetailsParams }) {
  const { recipe, hasRest } = useRecipePage(params, false)
  const { id, weekId, shownTitle, content } = recipe
  // Nothing is known of it, not even its name.
  if (recipe.answer.state === 'failed' && !recipe.shownTitle) return <LoadingFailed onRetry={recipe.answer.retry} />
  // BottomBar stands outside the ScrollView, so it stays in place while the recipe scrolls.
  // TrackRecipe is its fallback, drawn only for a meal that belongs to no path and has foods.
  return (
    <View style={styles.page}>
      <HeaderTray />
      <AllergiesNotKnown />
      <MealsNotKnown contents={recipe.contents} />
      <ScrollView showsVerticalScrollIndicator={false} style={styles.body} contentContainerStyle={styles.content}>
        <RecipePicture recipe={recipe}>
          <ListButton id={id} title={shownTitle} />
          <HeartButton id={id} title={shownTitle} />
        </RecipePicture>
        <View style={styles.head}>
          {weekId ? <RecipeGuideStatus recipeId={id} weekId={weekId} /> : null}
          <RecipeIntro recipeBasicInfo={{ title: shownTitle }} />
        </View>
        {/* What comes between would push the sections away from under a finger: they wait for it. */}
        {recipe.answer.state === 'loading' && <Loading />}
        {content && <RecipeOverviewBar {...content} />}
        {content?.story.content ? <StoryRow story={content.story} /> : null}
        {content?.allergenDisclaimer ? (
          <RecipeAllergenDisclaimer allergenDisclaimer={content.allergenDisclaimer} />
        ) : null}
        {hasRest && recipe.answer.state !== 'loading' && (
          <View style={styles.sections}>
            <RecipeSections recipe={recipe} look={look} />
          </View>
        )}
      </ScrollView>
      <BottomBar params={params} recipe={recipe} ofSkill={ofSkill}>
        <TrackRecipe recipeId={id} />
      </BottomBar>
    </View>
  )
}

/**
 * The 24 at the sides of the head equals the inset given to the sections, which keeps the title in
 * line with them.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.background },
  body: { flex: 1 },
  content: { paddingBottom: 48 },
  head: { paddingTop: 16, paddingHorizontal: 24 },
  sections: { paddingTop: 24 },
})
