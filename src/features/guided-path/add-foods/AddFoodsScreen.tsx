/*
 * Shows the foods offered for a skill as one scrolling list and leads on to the making of meals.
 * rowsOf turns the offer into rows of different kinds, with placeholders until it is loaded, and
 * renderRow draws each kind. Presses go to useChoosing, while the choice is read back from the
 * store and decides whether the button is enabled. The button opens the meals page directly, or
 * first asks about the rotation of allergens and stores the answer before going on.
 */
import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useLayoutEffect, useMemo, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { ReactionsNotKnown } from '@/common/reactions/answer'
import { clearRotatingAllergensSeriesId, selectChoice, setRotatingAllergensSeriesId } from '@/common/skill-choice'
import { Routes, type ScreenParams, useNavigation, useParams } from '@/core/navigation'
import { POSTHOG_EVENTS, trackPostHog } from '@/core/reports'
import { dataOf, type FoodsAndSeries, type SkillFoodOption, useGetFoodsTriedQuery } from '@/core/rest'
import { selectActiveBabyId, useAppDispatch, useAppSelector } from '@/core/store'
import { type TranslationKey, translate, useLanguage } from '@/i18n'
import { nameOfAllergen } from '@/model/allergens'
import { FIRST_SKILL, reactionTo } from '@/model/path'
import { AeroButton, aeroTheme, LoadingFailed, Rows, type RowsHandle, Text, useBottomSheetModalRef } from '@/ui'
import { useFrameWidth } from '@/ui/hooks/useFrameWidth'
import { type FoodsRow, Placeholder, type PlaceholderRow, placeholders, rowsOfFoods } from '../foodRows'
import { FoodChoice } from './FoodChoice'
import { MoreLink } from './MoreLink'
import { NewAllergens } from './NewAllergens'
import { Questions } from './Questions'
import { SelectionBar } from './SelectionBar'
import { SkillIntro } from './SkillIntro'
import { AllergenRotationModal } from './sheets/AllergenRotationModal'
import { useChoosing } from './useChoosing'
import { useRotation } from './useRotation'
import { useSkillOffer } from './useSkillOffer'

/**
 * The kind tells the rows apart in the switch of renderRow, so a kind added here needs a case
 * there, or its rows draw nothing.
 */
type Row =
  | FoodsRow
  | PlaceholderRow
  | { id: string; kind: 'intro' | 'allergens' | 'empty' | 'more' }
  | { id: string; kind: 'title'; tx: TranslationKey }

/**
 * An empty list gets one row that says so, and its title never stands alone. That row's id
 * includes the list's, so "recommended empty" and "similar empty" can both be present without a
 * clash.
 */
const listRows = (id: string, tx: TranslationKey, foods: readonly SkillFoodOption[]): Row[] => [
  { id, kind: 'title', tx },
  ...(foods.length > 0 ? rowsOfFoods(id, foods) : [{ id: `${id} empty`, kind: 'empty' as const }]),
]

/** A skill of allergens alone leaves out the lists that it has nothing for. */
function rowsOf(foods: FoodsAndSeries | undefined): Row[] {
  const intro = { id: 'intro', kind: 'intro' } as const
  const more = { id: 'more', kind: 'more' } as const
  // Until the offer is there, the titles stand in the order and with the ids they have later, with
  // placeholders below them. The allergens row is left out, as it depends on the offer.
  if (!foods) {
    return [
      intro,
      { id: 'recommended', kind: 'title', tx: 'tastara.addFoods.recommendedForYou' },
      ...placeholders('recommended', 6),
      { id: 'similar', kind: 'title', tx: 'tastara.addFoods.similarOptions' },
      ...placeholders('similar', 12),
      more,
    ]
  }
  const { recommendedFoods, similarFoodOptions, newAllergenFoods, skillMetadata } = foods
  // Missing metadata counts as an ordinary skill, which keeps both lists and the link to more
  // foods.
  const isOnlyAllergen = skillMetadata?.isOnlyAllergen === true
  // For a skill of allergens alone with 2 new allergen foods and nothing else, the rows are just
  // the intro and the allergens. Any other skill with the same foods also gets both titles, each
  // with its empty row, and the link at the end.
  return [
    intro,
    ...(newAllergenFoods.length > 0 ? [{ id: 'allergens', kind: 'allergens' } as const] : []),
    ...(isOnlyAllergen && recommendedFoods.length === 0
      ? []
      : listRows('recommended', 'tastara.addFoods.recommendedForYou', recommendedFoods)),
    ...(isOnlyAllergen && similarFoodOptions.length === 0
      ? []
      : listRows('similar', 'tastara.addFoods.similarOptions', similarFoodOptions)),
    ...(isOnlyAllergen ? [] : [more]),
  ]
}

/**
 * triedIds is a dependency of renderRow, so a fresh [] at each render would make a new renderRow
 * each time while the tried foods are not loaded.
 */
const NONE: string[] = []

/** The foods of a skill: what we propose, chosen already, and the way to all others. */
function AddFoods({ babyId, skillId, mode }: { babyId: string } & ScreenParams['addFoods']) {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  const { foods, knowledge, reactions, needs, isEditMode } = useSkillOffer({ babyId, skillId })
  const triedIds = useGetFoodsTriedQuery({ babyId }).currentData?.foods.foodsTriedIds ?? NONE
  // Two cards stand in a row: 56 is the list's padding of 20 on both sides plus the gap of 16
  // between the cards. A frame 390 wide gives (390 - 56) / 2 = 167 for each.
  const width = (useFrameWidth() - 56) / 2
  const list = useRef<RowsHandle>(null)
  const rotationSheet = useBottomSheetModalRef()
  const rotation = useRotation(knowledge)
  const shown = dataOf(foods)
  const { pressFood, pressAllergen, question, closeQuestion } = useChoosing({
    knowledge,
    hasSerie: Boolean(shown?.seriesId),
  })
  const { selectedFoods, selectedAllergenFoods, displayedAllergenFood } = useAppSelector(selectChoice)
  useLanguage()

  const title = shown?.skillMetadata?.title ?? ''
  // Until the offer is loaded the title is empty, which keeps the header blank.
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title])
  // Runs each time the page gains focus, so a parent who returns from the longer list starts at
  // the top. The useCallback is needed: with a new function at each render the effect would run
  // again and scroll up in the middle of reading.
  useFocusEffect(
    useCallback(() => {
      list.current?.scrollToTop()
    }, []),
  )

  // The offer's own series comes first, then that of the allergen food on display, then that of
  // the first new allergen food. ?? moves on only at null or undefined, so with no seriesId and
  // nothing on display, new allergen foods A and B give the series of A.
  const serieId = shown?.seriesId ?? displayedAllergenFood?.serieId ?? shown?.newAllergenFoods[0]?.serieId ?? ''
  const allergen = nameOfAllergen(knowledge?.allergenOfSerie(serieId) ?? '').toLowerCase()

  const exploreMore = useCallback(
    (type: 'foods' | 'allergens') => {
      trackPostHog(POSTHOG_EVENTS.taExploreMoreFoodsClicked, { type })
      // Spreading false adds nothing, so for foods the parameter is absent and the next page falls
      // back to its default of false.
      navigation.navigate(Routes.addFoodsExploreMore, {
        mode,
        skillId,
        ...(type === 'allergens' && { exploreMoreAllergens: true }),
      })
    },
    [navigation, mode, skillId],
  )

  // The rows depend on the offer alone, so choosing a food does not build the list anew.
  const rows = useMemo(() => rowsOf(shown), [shown])
  // Whatever a row draws from must also stand in the dependencies at the end, or rows go on
  // showing the old value after it changes.
  const renderRow = useCallback(
    (row: Row) => {
      switch (row.kind) {
        case 'intro':
          return <SkillIntro foods={shown} allergen={allergen} />
        case 'allergens':
          return (
            <NewAllergens
              needs={needs}
              triedIds={triedIds}
              width={width}
              onPress={pressAllergen}
              onMore={() => exploreMore('allergens')}
            />
          )
        case 'title':
          return <Text accessibilityRole="header" tx={row.tx} style={styles.title} />
        case 'empty':
          return <Text tx="tastara.addFoods.noResults" style={styles.empty} />
        case 'more':
          return <MoreLink tx="tastara.addFoods.exploreMore" onPress={() => exploreMore('foods')} />
        case 'placeholder':
          return <Placeholder width={width} />
        // One row holds the foods that stand side by side. reactionTo needs the knowledge, so
        // until that is loaded it is not called and the card gets no reaction.
        case 'foods':
          return (
            <View style={styles.foods}>
              {row.foods.map((food) => (
                <FoodChoice
                  key={food.sys.id}
                  food={food}
                  width={width}
                  isTried={triedIds.includes(food.sys.id)}
                  reaction={knowledge && reactionTo(food, knowledge)}
                  onPress={pressFood}
                />
              ))}
            </View>
          )
      }
    },
    [shown, allergen, needs, triedIds, width, knowledge, pressFood, pressAllergen, exploreMore],
  )

  // The direct way and both answers of the rotation sheet end here, so the meals page gets the
  // same parameters from each.
  const makeMeals = () => navigation.navigate(Routes.generatingMeals, { mode, skillId, isEditMode })
  // With an empty rotation.allergens there is nothing to ask. Otherwise only the sheet opens, and
  // makeMeals waits for one of its two answers.
  const build = () => (rotation.allergens.length > 0 ? rotationSheet.current?.present() : makeMeals())

  // A failed load replaces only the list. The bar, the questions and the rotation sheet stay
  // mounted, so the foods chosen so far still count for the button, which is disabled only when
  // both lists of chosen foods are empty: one allergen food alone is enough.
  return (
    <View style={styles.page}>
      {foods.state === 'failed' ? (
        <View style={styles.page}>
          <LoadingFailed onRetry={foods.retry} />
        </View>
      ) : (
        <>
          <ReactionsNotKnown needs={reactions} />
          <Rows ref={list} rows={rows} renderRow={renderRow} contentContainerStyle={styles.content} />
        </>
      )}
      <SelectionBar>
        <AeroButton
          text={translate('tastara.addFoods.buildMyPlan')}
          disabled={selectedFoods.length + selectedAllergenFoods.length === 0}
          onPress={build}
        />
      </SelectionBar>
      <Questions
        question={question}
        skill={{ babyId, skillId }}
        isFirstStage={skillId === FIRST_SKILL}
        allergenOfSerie={(id) => knowledge?.allergenOfSerie(id)}
        onClose={closeQuestion}
      />
      <AllergenRotationModal
        sheet={rotationSheet}
        allergensToSuggestRotation={rotation.allergens}
        onInclude={() => {
          // The dispatch comes before the navigation, so the series are in the store when the
          // meals page opens.
          dispatch(setRotatingAllergensSeriesId(rotation.serieIds))
          makeMeals()
        }}
        onLeaveOut={() => {
          // Leaving out is stored too: series set by an earlier yes would otherwise remain in the
          // store and outlast this answer.
          dispatch(clearRotatingAllergensSeriesId())
          makeMeals()
        }}
      />
    </View>
  )
}

/** A link can hand another skill to the page that is open already. */
export function AddFoodsScreen() {
  const { skillId, mode } = useParams(Routes.addFoods)
  const babyId = useAppSelector(selectActiveBabyId)
  // The key ties local state to one baby and one skill. When either changes, React mounts a new
  // AddFoods, so an open question or the scroll position of the former skill does not carry over.
  // A change of mode alone keeps the page as it is.
  return <AddFoods key={`${babyId} ${skillId}`} babyId={babyId} skillId={skillId} mode={mode} />
}

const { colors, text } = aeroTheme

/**
 * The margin below a row of foods equals the gap between its cards, so the grid has the same 16 in
 * both directions.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.backgroundPrimary },
  content: { paddingHorizontal: 20, paddingTop: 24, paddingBottom: 40 },
  title: { ...text.semibold.xl, marginTop: 8, marginBottom: 16, color: colors.brandPrimary },
  foods: { flexDirection: 'row', gap: 16, marginBottom: 16 },
  empty: { ...text.regular.base, marginBottom: 24, color: colors.textLighter },
})
