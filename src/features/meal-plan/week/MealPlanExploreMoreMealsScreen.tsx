/*
 * Searches meals by a term and puts them on the day selected in the store, or takes them off
 * again. The term goes to handleMealSearch; its results are ordered with the tried meals first,
 * cut to MOST, and completed by useMealContents as the cards are drawn. Ticks are read from the
 * plan for the selected date, and a card's button calls add or remove of usePlan. Each press is
 * sent at once, so the button at the bottom has nothing left to save: it clears the day and goes
 * back.
 */
import { useCallback, useMemo, useState } from 'react'
import { ActivityIndicator, FlatList, StyleSheet, View } from 'react-native'
import { ReactionsNotKnown } from '@/common/reactions/answer'
import { MealsNotKnown, useMealContents } from '@/common/recipes'
import { clearMealPlanSelectedDay, handleMealSearch } from '@/common/skill-choice'
import { goBack, navigate, Routes, useParams } from '@/core/navigation'
import { POSTHOG_EVENTS, trackPostHog } from '@/core/reports'
import { dataOf, useAnswer } from '@/core/rest'
import { useAppDispatch, useAppSelector } from '@/core/store'
import { type TranslationKey, translate, useLanguage } from '@/i18n'
import type { RecipeCard } from '@/model/records'
import { AeroButton, AeroMealCard, AeroSearchBar, AeroSkeletonView, aeroTheme, LoadingFailed, Screen, Text } from '@/ui'
import { BottomPanel } from '../BottomPanel'
import { PageTitle } from '../PageTitle'
import { mealsOn } from './plannedDays'
import { usePlan, usePlanMarks } from './usePlan'

const MOST = 50
/**
 * One list shared by all renders: a new empty array each time would count as other results and
 * undo the memo below.
 */
const NOTHING: readonly RecipeCard[] = []

/** Finds any meal for the day of the plan that is being filled. Opened by a link there is no such day. */
export function MealPlanExploreMoreMealsScreen() {
  const { isFromHome = false } = useParams(Routes.mealPlanExploreMoreMeals)
  // Read from the store and not from the route, so this page and the week behind it speak of the
  // same day.
  const { dayName, date } = useAppSelector(({ stages }) => stages.mealPlanSelectedDay)
  const [term, setTerm] = useState('')
  const dispatch = useAppDispatch()
  // Isn't handed to the search: it stands among the dependencies below so that another language
  // makes a new callback and the search is run again. There unwrap turns a failed search into a
  // rejection, without which it would pass for an answer.
  const language = useLanguage()
  // biome-ignore lint/correctness/useExhaustiveDependencies: another language has other meals
  const found = useAnswer(useCallback(() => dispatch(handleMealSearch({ term })).unwrap(), [dispatch, term, language]))
  const { plan, changing, add, remove } = usePlan()
  const { tried, markOfMeal } = usePlanMarks()

  // Empty while a search is running or has failed, so the placeholders or the retry in the list's
  // header stand alone above the hint.
  const results = found.state === 'known' ? found.data.results : NOTHING
  // Both filters keep the order of the search: of A, B, C and D with B and D tried, it becomes B,
  // D, A, C. The cut comes last, so a tried meal in place 60 still gets in, and an untried one
  // makes room for it.
  const meals = useMemo(() => {
    const known = results.filter(({ id }) => tried.has(id))
    return [...known, ...results.filter(({ id }) => !tried.has(id))].slice(0, MOST)
  }, [results, tried])
  const { fill, contents } = useMealContents(meals)
  // Without the plan it can't be told whether a press should add or remove, so the cards then
  // offer no selection, just as they do without a date.
  const planned = dataOf(plan)

  const renderMeal = ({ item }: { item: RecipeCard }) => {
    // The card, its mark and what is sent to the plan all use the completed meal, so the allergens
    // that go along with add are those the mark was judged by.
    const { id, title, image, allergens } = fill(item)
    const isPlanned = mealsOn(planned, date).some(({ sys }) => sys.id === id)
    const toggle = () => {
      if (changing.includes(id)) return
      // Only adding is reported here, and before the request, so one that fails counts too.
      if (!isPlanned) trackPostHog(POSTHOG_EVENTS.mealAddedFromPlan, { recipeName: title })
      void (isPlanned ? remove({ recipeId: id, date }) : add({ id, title, type: 'recipe', allergens }, date))
    }
    return (
      <AeroMealCard
        src={image.sizes.lg}
        title={title}
        isTried={tried.has(id)}
        reaction={markOfMeal({ allergens })}
        selectionMode={Boolean(date && planned)}
        isSelected={isPlanned}
        selectionModeLoading={changing.includes(id)}
        selectionButtonOnPress={toggle}
        onPress={() => navigate(Routes.recipes, { screen: Routes.recipeDetails, params: { id } })}
      />
    )
  }
  // The array in extraData is new at each render, so the cards follow the plan, the marks and the
  // contents even while meals is the same list. With "handled", a tap on a card counts at once
  // while the keyboard is open, instead of only closing it.
  return (
    <Screen
      safeAreaEdges={isFromHome ? undefined : ['top']}
      statusBarStyle={isFromHome ? 'light' : 'dark'}
      contentContainerStyle={styles.page}
    >
      <PageTitle title={translate('tastara.exploreMoreMeals')} />
      <View style={styles.search}>
        <AeroSearchBar
          searchValue={term}
          onTextChange={setTerm}
          placeholder={translate('tastara.mealPlanExploreMoreMeals.searchPlaceholder')}
        />
      </View>
      <ReactionsNotKnown />
      <MealsNotKnown contents={contents} />
      <FlatList
        data={meals}
        extraData={[planned, changing, markOfMeal, fill, date]}
        keyExtractor={({ id }) => id}
        renderItem={renderMeal}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        initialNumToRender={4}
        ListHeaderComponent={
          found.state === 'loading' ? (
            <Placeholders />
          ) : found.state === 'failed' ? (
            <LoadingFailed onRetry={found.retry} />
          ) : null
        }
        ListFooterComponent={<Hint />}
        contentContainerStyle={styles.list}
        style={styles.page}
      />
      {date !== '' && (
        <BottomPanel>
          <AeroButton
            text={translate('tastara.addMealsToDayButton', {
              day: translate(`tastara.weekDays.${dayName}` as TranslationKey),
            })}
            onPress={() => {
              // The week finds the day to fill by this entry; left in place, its picker would
              // still be open after going back.
              dispatch(clearMealPlanSelectedDay())
              goBack()
            }}
          />
        </BottomPanel>
      )}
    </Screen>
  )
}

function Placeholders() {
  // Asks the store, because the page's own results are empty while it loads. If the store still
  // has some, a spinner joins the six placeholders.
  const isRenewed = useAppSelector(({ stages }) => stages.mealSearch.results.length > 0)
  return (
    <View style={styles.placeholders}>
      {['a', 'b', 'c', 'd', 'e', 'f'].map((key) => (
        <AeroSkeletonView
          key={key}
          width="100%"
          height={240}
          borderRadius={8}
          backgroundColor={colors.backgroundTertiary}
        />
      ))}
      {isRenewed && <ActivityIndicator size="small" color={colors.brandPrimary} />}
    </View>
  )
}

/**
 * Being the footer of the list, it shows in every state, also during loading and after a failure.
 */
const Hint = () => (
  <View style={styles.hint}>
    <Text tx="tastara.mealPlanExploreMoreMeals.searchBanner.title" style={styles.hintTitle} />
    <Text tx="tastara.mealPlanExploreMoreMeals.searchBanner.description" style={styles.hintText} />
  </View>
)

const { colors, text } = aeroTheme

/**
 * The flex of page serves both the screen's content and the list, which so takes the height that
 * the search bar and the panel leave.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  search: { paddingHorizontal: 20 },
  list: { gap: 16, paddingHorizontal: 20, paddingTop: 8, paddingBottom: 24 },
  placeholders: { gap: 16 },
  hint: { gap: 4, padding: 16, borderRadius: 16, backgroundColor: colors.infoTertiary },
  hintTitle: { ...text.semibold.base, color: colors.brandPrimary },
  hintText: { ...text.regular.sm, color: colors.textLighter },
})
