import { apiSlice } from '../apiSlice'
import { path } from '../path'

export const exportApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    /** All logs of a baby as a table. A mutation, since nothing of it is to be kept. */
    exportLogs: build.mutation<Uint8Array<ArrayBuffer>, string>({
      query: (babyId) => ({
        url: path`/v2/export/${babyId}`,
        // Read as text it would lose the mark by which spreadsheets know its letters.
        async responseHandler(response) {
          const table = new Uint8Array(await response.arrayBuffer())
          // Somebody on the way answers with a page, such as the login of a hotel's network.
          if (response.ok && table[0] === '<'.charCodeAt(0)) throw new TypeError('A page is no table')
          return table
        },
      }),
    }),
  }),
})
