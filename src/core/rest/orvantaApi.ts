import { MIXPANEL_EVENTS, trackMixpanel } from '@/core/reports'
import { apiSlice } from './apiSlice'
import { path } from './path'
import { onceSaved } from './tags'

type OfAllergen = { babyId: string; allergen: string }

/** The guided path of the older experience. */
export const orvantaApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    /** The article that introduces the baby's chapter. */
    markIntroAsRead: build.mutation<unknown, string>({
      query: (babyId) => ({ url: path`/v1/orvanta/${babyId}/read-intro`, method: 'POST', ifLost: 'repeat' }),
      invalidatesTags: onceSaved<string>((babyId) => [{ type: 'OrvantaCurrentItem', id: babyId }]),
    }),
    /** `allergen` as babies' records name it: "tree nut - pecan". */
    retryAllergen: build.mutation<unknown, OfAllergen>({
      query: ({ babyId, allergen }) => ({
        url: path`/v1/orvanta/${babyId}/retry-allergen`,
        method: 'POST',
        body: { allergen },
        ifLost: 'repeat',
      }),
      onQueryStarted: (retried, { queryFulfilled }) =>
        queryFulfilled.then(
          () => trackMixpanel(MIXPANEL_EVENTS.OrvantaRetryAllergen, retried),
          // Whoever asked hears of the refusal.
          () => {},
        ),
      invalidatesTags: onceSaved<OfAllergen>(({ babyId }) => [{ type: 'OrvantaCurrentItem', id: babyId }, 'Baby']),
    }),
  }),
})

export const { useMarkIntroAsReadMutation, useRetryAllergenMutation } = orvantaApi
