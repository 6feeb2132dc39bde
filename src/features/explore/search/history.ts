import { deviceStorage } from '@/platform'

const KEY = 'explore_search_history'
const MOST = 6

const isText = (value: unknown): value is string => typeof value === 'string'

/** The newest first; none when the device can't tell. */
async function getSearchHistory(): Promise<string[]> {
  try {
    const stored: unknown = JSON.parse((await deviceStorage.getItem(KEY)) ?? '[]')
    return Array.isArray(stored) && stored.every(isText) ? stored : []
  } catch {
    return []
  }
}

let last = Promise.resolve()

/** One after the other: each change starts from what the one before it has written. */
function change(edit: (terms: string[]) => string[]): Promise<void> {
  last = last.then(async () => {
    const terms = edit(await getSearchHistory())
    // Nobody misses a history that the device couldn't keep.
    await deviceStorage.setItem(KEY, JSON.stringify(terms)).catch(() => {})
  })
  return last
}

/** What was searched for lately on this device. */
export const searchHistoryManager = {
  getSearchHistory,
  addSearchTerm: (term: string) => change((terms) => [term, ...terms.filter((other) => other !== term)].slice(0, MOST)),
  removeSearchTerm: (term: string) => change((terms) => terms.filter((other) => other !== term)),
  clearSearchHistory: () => change(() => []),
}
