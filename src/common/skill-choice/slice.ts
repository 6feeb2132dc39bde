import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { begins, ends, type Running, settersOf } from '@/content/state'
import type { FoodHit, Meals, MealsRecipe, SkillFoodOption } from '@/core/rest'
import type { Choice, Made } from '@/model/path'
import type { RecipeCard } from '@/model/records'
import { handleFoodSearch, handleMealSearch } from './searches'

type Search<Result> = Running & { results: Result[]; isSearching: boolean; searchTerm: string }

type OfSkill = { babyId: string; skillId: string }

type MadeOf = Omit<Made<SkillFoodOption, MealsRecipe>, 'meals'>

type Selection = Choice<SkillFoodOption> & {
  /** Whose choice it is: what was chosen for one baby or skill never gets into the plan of another. */
  chosenFor: OfSkill | null
  /** What the service makes of the choice. */
  meals: readonly MealsRecipe[]
  /** The choice that these meals were made of: what is chosen since is not in them. */
  mealsAreOf: MadeOf
}

type MealsWithMetadata = Pick<Meals, 'mealScreenTitle' | 'mealScreenDescription'> & {
  recipes: readonly MealsRecipe[]
  madeOf: MadeOf
}

type Stages = Selection & {
  mealScreenTitle?: string
  mealScreenDescription?: string
  foodSearch: Search<FoodHit> & {
    currentPage: number
    hasMore: boolean
    /** The last one that was asked for, if it didn't come. */
    failedPage?: number
    /** What the results were found by; `searchTerm` may be ahead of it. */
    foundTerm?: string
  }
  mealSearch: Search<RecipeCard>
  /** The day of the plan that is being filled: "monday" and "yyyy-MM-dd". */
  mealPlanSelectedDay: { dayName: string; date: string }
}

const nothingChosen: Selection = {
  selectedFoods: [],
  selectedAllergenFoods: [],
  displayedAllergenFood: null,
  rotatingAllergensSeriesId: [],
  areFoodsDecided: false,
  isAllergenDecided: false,
  chosenFor: null,
  meals: [],
  mealsAreOf: { selectedFoods: [], selectedAllergenFoods: [] },
}

const noDay = { dayName: '', date: '' }
const noSearch = { results: [], isSearching: false, searchTerm: '', running: {} }

const initialState: Stages = {
  ...nothingChosen,
  foodSearch: { ...noSearch, currentPage: 0, hasMore: false },
  mealSearch: noSearch,
  mealPlanSelectedDay: noDay,
}

const set = settersOf<Stages>()

/** What is being put together for the next skill, from its first food to its meals on the calendar. */
const stages = createSlice({
  name: 'stages',
  initialState,
  reducers: {
    /** A choice that was begun for another baby or skill goes. */
    beginChoice: (state, { payload }: PayloadAction<OfSkill>) => {
      const { babyId, skillId } = state.chosenFor ?? {}
      if (babyId === payload.babyId && skillId === payload.skillId) return
      Object.assign(state, nothingChosen, { chosenFor: payload })
    },
    /** It has become part of the plan. It stays for the screens that follow, and the next visit begins anew. */
    endChoice: (state) => {
      state.chosenFor = null
    },
    setChoice: (state, { payload }: PayloadAction<Choice<SkillFoodOption>>) => ({ ...state, ...payload }),
    setSelectedFoods: (state, { payload }: PayloadAction<readonly SkillFoodOption[]>) => ({
      ...state,
      selectedFoods: payload,
      areFoodsDecided: true,
    }),
    clearSelectedFoods: (state) => ({ ...state, selectedFoods: [], areFoodsDecided: true }),
    setSelectedAllergenFoods: (state, { payload }: PayloadAction<readonly SkillFoodOption[]>) => ({
      ...state,
      selectedAllergenFoods: payload,
      isAllergenDecided: true,
    }),
    clearSelectedAllergenFoods: (state) => ({ ...state, selectedAllergenFoods: [], isAllergenDecided: true }),
    setDisplayedAllergenFood: set('displayedAllergenFood'),
    setRotatingAllergensSeriesId: set('rotatingAllergensSeriesId'),
    clearRotatingAllergensSeriesId: (state) => {
      state.rotatingAllergensSeriesId = []
    },
    setMeals: set('meals'),
    setMealsWithMetadata: (state, { payload }: PayloadAction<MealsWithMetadata>) => ({
      ...state,
      meals: payload.recipes,
      mealsAreOf: payload.madeOf,
      mealScreenTitle: payload.mealScreenTitle,
      mealScreenDescription: payload.mealScreenDescription,
    }),
    clearMeals: (state) => {
      state.meals = []
      state.mealScreenTitle = undefined
      state.mealScreenDescription = undefined
    },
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
        foodSearch.failedPage = undefined
        foodSearch.searchTerm = action.meta.arg.term
      })
      .addCase(handleFoodSearch.fulfilled, ({ foodSearch }, action) => {
        if (!ends(foodSearch, 'results', action)) return
        Object.assign(foodSearch, action.payload, { foundTerm: action.meta.arg.term, isSearching: false })
      })
      // What was found before stays.
      .addCase(handleFoodSearch.rejected, ({ foodSearch }, action) => {
        if (!ends(foodSearch, 'results', action)) return
        foodSearch.isSearching = false
        foodSearch.failedPage = action.meta.arg.page ?? foodSearch.currentPage
      })
      .addCase(handleMealSearch.pending, ({ mealSearch }, action) => {
        begins(mealSearch, 'results', action)
        mealSearch.isSearching = true
      })
      .addCase(handleMealSearch.fulfilled, ({ mealSearch }, action) => {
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
  beginChoice,
  endChoice,
  setChoice,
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

type StagesState = { stages: Stages }

/** All that the parent has chosen, and we for them. */
export const selectChoice: (state: StagesState) => Choice<SkillFoodOption> = createSelector(
  [
    ({ stages }: StagesState) => stages.selectedFoods,
    ({ stages }: StagesState) => stages.selectedAllergenFoods,
    ({ stages }: StagesState) => stages.displayedAllergenFood,
    ({ stages }: StagesState) => stages.rotatingAllergensSeriesId,
    ({ stages }: StagesState) => stages.areFoodsDecided,
    ({ stages }: StagesState) => stages.isAllergenDecided,
  ],
  (selectedFoods, selectedAllergenFoods, displayedAllergenFood, ...others) => {
    const [rotatingAllergensSeriesId, areFoodsDecided, isAllergenDecided] = others
    return {
      selectedFoods,
      selectedAllergenFoods,
      displayedAllergenFood,
      rotatingAllergensSeriesId,
      areFoodsDecided,
      isAllergenDecided,
    }
  },
)
export const selectSelectedFoods = ({ stages }: StagesState) => stages.selectedFoods
/** The meals with the foods that they were made of. */
export const selectMade: (state: StagesState) => Made<SkillFoodOption, MealsRecipe> = createSelector(
  [({ stages }: StagesState) => stages.mealsAreOf, ({ stages }: StagesState) => stages.meals],
  (mealsAreOf, meals) => ({ ...mealsAreOf, meals }),
)
export const selectMealScreenTitle = ({ stages }: StagesState) => stages.mealScreenTitle
export const selectMealScreenDescription = ({ stages }: StagesState) => stages.mealScreenDescription
export const selectFoodSearch = ({ stages }: StagesState) => stages.foodSearch
