import { createAsyncThunk, createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { createApi, fakeBaseQuery } from '@reduxjs/toolkit/query/react'

// First forms of the search slices, so that the store stands.
const searchSlice = createSlice({
  name: 'search',
  initialState: { searchTerm: '', showSuggestions: false },
  reducers: {
    setSearchTerm: (state, { payload }: PayloadAction<string>) => {
      state.searchTerm = payload
    },
    setShowSuggestions: (state, { payload }: PayloadAction<boolean>) => {
      state.showSuggestions = payload
    },
  },
})
export const searchReducer = searchSlice.reducer
export const { setSearchTerm, setShowSuggestions } = searchSlice.actions

const plain = (name: string) => createSlice({ name, initialState: {}, reducers: {} }).reducer
export const exploreFoodsSearchReducer = plain('exploreFoodsSearch')
export const exploreGuidesSearchReducer = plain('exploreGuidesSearch')
export const exploreCoursesSearchReducer = plain('exploreCoursesSearch')
export const exploreMealsSearchReducer = plain('exploreMealsSearch')
export const exploreArticlesSearchReducer = plain('exploreArticlesSearch')
export const exploreUniversalSearchReducer = plain('exploreUniversalSearch')
export const recipesSearchReducer = plain('recipesSearch')

export const handleFetchFilters = createAsyncThunk('search/fetchFilters', async (_: object) => {})
export const handleFetchFiltersExploreFoods = createAsyncThunk(
  'exploreFoodsSearch/fetchFilters',
  async (_: object) => {},
)
export const handleFetchExploreMealsFilters = createAsyncThunk(
  'exploreMealsSearch/fetchFilters',
  async (_: object) => {},
)
export const handleSearch = createAsyncThunk('search/search', async (_: { term?: string; isRefresh?: boolean }) => {})

export const cachedSearchApi = createApi({
  reducerPath: 'cachedSearchApi',
  baseQuery: fakeBaseQuery(),
  keepUnusedDataFor: 86_400,
  endpoints: () => ({}),
})

export const apiGetHighRiskFoodsIds = async (_group: string): Promise<string[]> => []
