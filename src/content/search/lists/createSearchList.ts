import {
  type ActionCreatorWithoutPayload,
  type ActionCreatorWithPayload,
  createAction,
  createSelector,
  type Reducer,
  type UnknownAction,
} from '@reduxjs/toolkit'
import type { AppDispatch, RootState } from '@/core/store'
import { createRequest } from '../createRequest'
import { searchLanguage } from '../language'
import { type Listed, listed, NOTHING_ASKED, type Search, type SearchList } from './list'

export type Thunk<Result = Promise<void>> = (dispatch: AppDispatch, getState: () => RootState) => Result

type Api = { dispatch: AppDispatch; getState: () => RootState }

type Definition<Answer, Filters> = {
  name: string
  select: (state: RootState) => SearchList<Answer, Filters>
  ask: (search: Search<Filters>, api: Api, page?: number) => Promise<Answer>
  /** For lists that come in pages. */
  pages?: {
    next: (answer: Answer) => number | undefined
    add: (answer: Answer, further: Answer) => Answer
    /** Filters that the device applies: a page may keep nothing, so all are asked for at once. */
    areAllNeeded: (filters: Partial<Filters>) => boolean
  }
  /** What is left of a search when the language changes: not the choices that were named in the old one. */
  inOtherLanguage?: (search: Search<Filters>) => Search<Filters>
}

/** The same for every list of the app: to search, to read what was found, and to keep it answered. */
export type SearchedList<Answer, Filters> = {
  reducer: Reducer<SearchList<Answer, Filters>>
  /** Asks for a new list. */
  handleSearch: (search?: { term?: string; filters?: Partial<Filters> }) => Thunk
  /** Adds the next page to the list, of the search that made it, unless something else is unanswered. */
  loadMore: () => Thunk
  /** Asks again what failed, was never asked or was answered in another language; nothing else. */
  askAgain: () => Thunk
  /** Takes over what another list found, together with its search. */
  setFound: ActionCreatorWithPayload<{ search: Search<Filters>; answer: Answer }>
  resetSearch: ActionCreatorWithoutPayload
  selectList: (state: RootState) => Listed<Answer, Filters>
  /** The newest search, also while it has no answer: the term and the filters in force. */
  selectSearch: (state: RootState) => Search<Filters>
}

export function createSearchList<Answer, Filters>({
  name,
  select,
  ask,
  pages,
  inOtherLanguage = (search) => search,
}: Definition<Answer, Filters>): SearchedList<Answer, Filters> {
  type State = SearchList<Answer, Filters>
  type Found = NonNullable<State['found']>

  type Step = { page?: number; isRepeated?: boolean }

  const request = createRequest<Answer, { search: Search<Filters> } & Step>(
    `${name}/handleSearch`,
    ({ search, page }, api) => ask(search, api, page),
  )
  const setFound = createAction<Found>(`${name}/setFound`)
  const resetSearch = createAction(`${name}/resetSearch`)

  const reducer = (state: State = NOTHING_ASKED, action: UnknownAction): State => {
    if (resetSearch.match(action)) return NOTHING_ASKED
    if (setFound.match(action)) return { found: action.payload, asked: null }
    if (request.pending.match(action)) {
      const { requestId, arg } = action.meta
      const error = (arg.isRepeated && state.asked?.error) || null
      return { ...state, asked: { search: arg.search, isMore: arg.page !== undefined, requestId, error } }
    }
    // A late answer belongs to a search that nobody waits for any more.
    const { found, asked } = state
    const isAwaited = (step: { meta: { requestId: string } }) => step.meta.requestId === asked?.requestId
    if (request.fulfilled.match(action) && isAwaited(action)) {
      const { meta, payload } = action
      const answer = meta.arg.page !== undefined && found && pages ? pages.add(found.answer, payload) : payload
      return { found: { search: meta.arg.search, answer }, asked: null }
    }
    if (request.rejected.match(action) && asked && isAwaited(action)) {
      return { ...state, asked: { ...asked, requestId: null, error: `Error: ${action.payload}` } }
    }
    return state
  }

  const send =
    (search: Search<Filters>, step: Step = {}): Thunk =>
    async (dispatch, getState) => {
      const answer = await dispatch(request({ search, ...step }))
      const isNewest = request.fulfilled.match(answer) && !select(getState()).asked
      if (isNewest && pages?.areAllNeeded(search.filters)) await dispatch(loadMore())
    }

  const loadMore =
    ({ isRepeated = false } = {}): Thunk =>
    async (dispatch, getState) => {
      const { found, asked } = select(getState())
      const page = found && pages?.next(found.answer)
      if (page && (!asked || isRepeated)) await dispatch(send(found.search, { page, isRepeated }))
    }

  const selectSearch = createSelector(
    [select, searchLanguage],
    ({ found, asked }, language): Search<Filters> => (asked ?? found)?.search ?? { term: '', filters: {}, language },
  )

  return {
    reducer,
    handleSearch:
      ({ term = '', filters = {} } = {}) =>
      (dispatch, getState) =>
        dispatch(send({ term, filters, language: searchLanguage(getState()) })),
    loadMore: () => loadMore(),
    askAgain: () => async (dispatch, getState) => {
      const { found, asked } = select(getState())
      const language = searchLanguage(getState())
      const last = selectSearch(getState())
      if (last.language !== language) await dispatch(send({ ...inOtherLanguage(last), language }))
      else if (asked?.requestId) return
      else if (asked?.isMore) await dispatch(loadMore({ isRepeated: true }))
      else if (asked || !found) await dispatch(send(last, { isRepeated: true }))
    },
    setFound,
    resetSearch,
    selectList: createSelector([select, searchLanguage], listed),
    selectSearch,
  }
}
