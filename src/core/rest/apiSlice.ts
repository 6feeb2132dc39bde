import { baseQueryWithReauth } from './baseQuery'
import { createApi } from './createApi'
import { readingAgain } from './freshness/sendReadsAgain'
import { settlingWrites } from './lost-answers/ifLost'
import { TAG_TYPES } from './tags'

/** The one REST cache. Every endpoint group injects itself here, so any of them can refresh what another cached. */
export const apiSlice = createApi({
  reducerPath: 'api',
  baseQuery: settlingWrites(readingAgain(baseQueryWithReauth)),
  tagTypes: TAG_TYPES,
  keepUnusedDataFor: 60,
  refetchOnMountOrArgChange: 60,
  refetchOnFocus: false,
  refetchOnReconnect: false,
  endpoints: () => ({}),
})
