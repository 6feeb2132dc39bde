import { apiSlice } from '../apiSlice'
import { isPage } from '../lost-answers/settled'
import { path } from '../path'

/** Enough bytes to tell a table from a page. */
const BEGINNING = 100

export const exportApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    /** All logs of a baby as a table. A mutation, since nothing of it is to be kept. */
    exportLogs: build.mutation<Uint8Array<ArrayBuffer>, string>({
      query: (babyId) => ({
        url: path`/v2/export/${babyId}`,
        // It is no record.
        headers: {},
        // Read as text it would lose the mark by which spreadsheets know its letters.
        async responseHandler(response) {
          const table = new Uint8Array(await response.arrayBuffer())
          if (response.ok && isPage(String.fromCharCode(...table.subarray(0, BEGINNING))))
            throw new TypeError('A page is no table')
          return table
        },
      }),
    }),
  }),
})
