/*
 * Keeps the foods, allergens and meals chosen so far, the day being filled and two searches in one
 * Redux slice. Plain setters write the choices, while the lifecycle actions of the two search
 * thunks drive foodSearch and mealSearch. A search goes from pending, where begins notes the
 * request, to fulfilled or rejected, where ends decides whether that request still counts.
 * Reducers work on Immer drafts, so their assignments lead to a new state and leave the old one as
 * it was.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { begins, ends, type Running, settersOf } from '@/content/state'
import type { FoodHit, Meals, MealsRecipe, SkillFoodOption } from '@/core/rest'
import type { RecipeCard } from '@/model/records'
import { handleFoodSearch, handleMealSearch } from './searches'

type Search<Result> = Running & { results: Result[]; isSearching: boolean; searchTerm: string }

type Choice = {
  /** In the order chosen. */
  selectedFoods: SkillFoodOption[]
  /** None or one: the food whose series begins. */
  selectedAllergenFoods: SkillFoodOption[]
  /** The allergen food on offer, chosen or not. */
  displayedAllergenFood: SkillFoodOption | null
  /** Series of known allergens whose meals are to be mixed in. */
  rotatingAllergensSeriesId: string[]
  meals: MealsRecipe[]
}

type Stages = Choice & {
  mealScreenTitle?: string
  mealScreenDescription?: string
  foodSearch: Search<FoodHit> & { currentPage: number }
  mealSearch: Search<RecipeCard>
  /** The day of the plan that is being filled: "monday" and "yyyy-MM-dd". */
  mealPlanSelectedDay: { dayName: string; date: string }
}

/**
 * Has an empty value for each field of Choice, as the type demands, and is both the start and what
 * resetFoodsSelection goes back to. A field added to Choice is therefore cleared by the reset
 * without further code.
 */
const nothingChosen: Choice = {
  selectedFoods: [],
  selectedAllergenFoods: [],
  displayedAllergenFood: null,
  rotatingAllergensSeriesId: [],
  meals: [],
}

/**
 * Empty strings and not null, so mealPlanSelectedDay is an object even when no day is chosen.
 */
const noDay = { dayName: '', date: '' }
/**
 * Both searches start with the same array and the same `running` object. Immer copies what a
 * reducer changes, so a write to one search doesn't show in the other.
 */
const noSearch = { results: [], isSearching: false, searchTerm: '', running: {} }

const initialState: Stages = {
  ...nothingChosen,
  foodSearch: { ...noSearch, currentPage: 0 },
  mealSearch: noSearch,
  mealPlanSelectedDay: noDay,
}

const set = settersOf<Stages>()

/** What is being put together for the next skill, from its first food to its meals on the calendar. */
const stages = createSlice({
  name: 'stages',
  initialState,
  reducers: {
    setSelectedFoods: set('selectedFoods'),
    clearSelectedFoods: (state) => {
      state.selectedFoods = []
    },
    setSelectedAllergenFoods: set('selectedAllergenFoods'),
    clearSelectedAllergenFoods: (state) => {
      state.selectedAllergenFoods = []
    },
    setDisplayedAllergenFood: set('displayedAllergenFood'),
    setRotatingAllergensSeriesId: set('rotatingAllergensSeriesId'),
    clearRotatingAllergensSeriesId: (state) => {
      state.rotatingAllergensSeriesId = []
    },
    setMeals: set('meals'),
    setMealsWithMetadata: (
      state,
      { payload }: PayloadAction<Pick<Meals, 'recipes' | 'mealScreenTitle' | 'mealScreenDescription'>>,
    ) => {
      // All three are assigned even if the payload lacks a text, so a former title can't stay
      // above new meals.
      state.meals = payload.recipes
      state.mealScreenTitle = payload.mealScreenTitle
      state.mealScreenDescription = payload.mealScreenDescription
    },
    // Takes the two texts along, since they came with the meals that are being removed.
    clearMeals: (state) => {
      state.meals = []
      state.mealScreenTitle = undefined
      state.mealScreenDescription = undefined
    },
    // Only a write to a property of foodSearch reaches the draft; assigning to the destructured
    // variable itself would change nothing. These setters leave `running` alone, so a search under
    // way can still replace what they set.
    setFoodSearchResults: ({ foodSearch }, { payload }: PayloadAction<FoodHit[]>) => {
      foodSearch.results = payload
    },
    setFoodSearchIsSearching: ({ foodSearch }, { payload }: PayloadAction<boolean>) => {
      foodSearch.isSearching = payload
    },
    setFoodSearchSearchTerm: ({ foodSearch }, { payload }: PayloadAction<string>) => {
      foodSearch.searchTerm = payload
    },
    setFoodSearchPage: ({ foodSearch }, { payload }: PayloadAction<number>) => {
      foodSearch.currentPage = payload
    },
    setMealSearchResults: ({ mealSearch }, { payload }: PayloadAction<RecipeCard[]>) => {
      mealSearch.results = payload
    },
    setMealSearchIsSearching: ({ mealSearch }, { payload }: PayloadAction<boolean>) => {
      mealSearch.isSearching = payload
    },
    setMealSearchSearchTerm: ({ mealSearch }, { payload }: PayloadAction<string>) => {
      mealSearch.searchTerm = payload
    },
    setMealPlanSelectedDay: set('mealPlanSelectedDay'),
    clearMealPlanSelectedDay: (state) => {
      state.mealPlanSelectedDay = noDay
    },
    /** Before the parent chooses for a skill anew. Searches and the day of the plan stay. */
    resetFoodsSelection: (state) => ({ ...state, ...nothingChosen }),
  },
  extraReducers: (builder) => {
    builder
      .addCase(handleFoodSearch.pending, ({ foodSearch }, action) => {
        begins(foodSearch, 'results', action)
        foodSearch.isSearching = true
        // Set at the start and not with the answer. Until the answer comes, and also after a
        // failure, the new term stands beside the results of an earlier search.
        foodSearch.searchTerm = action.meta.arg.term
      })
      .addCase(handleFoodSearch.fulfilled, ({ foodSearch }, action) => {
        // Results in the payload replace the old list and aren't added to it. After a second page
        // of 20 the state holds 40 foods only if the payload brings the first 20 along.
        // isSearching comes last, so the payload can't override it.
        if (ends(foodSearch, 'results', action)) Object.assign(foodSearch, action.payload, { isSearching: false })
      })
      // What was found before stays.
      .addCase(handleFoodSearch.rejected, ({ foodSearch }, action) => {
        if (ends(foodSearch, 'results', action)) foodSearch.isSearching = false
      })
      .addCase(handleMealSearch.pending, ({ mealSearch }, action) => {
        // Unlike a food search this leaves searchTerm as it is; in this slice only
        // setMealSearchSearchTerm changes it.
        begins(mealSearch, 'results', action)
        mealSearch.isSearching = true
      })
      .addCase(handleMealSearch.fulfilled, ({ mealSearch }, action) => {
        // An answer that no longer counts changes neither the results nor isSearching, which stays
        // true for the newer search.
        if (!ends(mealSearch, 'results', action)) return
        mealSearch.results = action.payload.results
        mealSearch.isSearching = false
      })
      .addCase(handleMealSearch.rejected, ({ mealSearch }, action) => {
        if (ends(mealSearch, 'results', action)) mealSearch.isSearching = false
      })
  },
})

export const stagesReducer = stages.reducer
export const {
  setSelectedFoods,
  clearSelectedFoods,
  setSelectedAllergenFoods,
  clearSelectedAllergenFoods,
  setDisplayedAllergenFood,
  setRotatingAllergensSeriesId,
  clearRotatingAllergensSeriesId,
  setMeals,
  setMealsWithMetadata,
  clearMeals,
  setFoodSearchResults,
  setFoodSearchIsSearching,
  setFoodSearchSearchTerm,
  setFoodSearchPage,
  setMealSearchResults,
  setMealSearchIsSearching,
  setMealSearchSearchTerm,
  setMealPlanSelectedDay,
  clearMealPlanSelectedDay,
  resetFoodsSelection,
} = stages.actions

/**
 * The selectors ask for no more than this key, so they accept any root state in which the reducer
 * is mounted as `stages`. Under another name they would find nothing.
 */
type StagesState = { stages: Stages }

export const selectSelectedFoods = ({ stages }: StagesState) => stages.selectedFoods
export const selectMeals = ({ stages }: StagesState) => stages.meals
export const selectMealScreenTitle = ({ stages }: StagesState) => stages.mealScreenTitle
export const selectMealScreenDescription = ({ stages }: StagesState) => stages.mealScreenDescription
export const selectFoodSearch = ({ stages }: StagesState) => stages.foodSearch
