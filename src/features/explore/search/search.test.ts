/*
 * Checks which terms can be searched for and what is said about the others, then how the stored
 * history behaves under quick changes and with unreadable content.
 */
import { deviceStorage } from '@/platform'
import { searchHistoryManager } from './history'
import { isSearchable, problemWith } from './terms'

const { addSearchTerm, getSearchHistory, removeSearchTerm } = searchHistoryManager

// The apostrophe fails in "baby's" but passes in "Baby won't touch food", because that whole
// phrase is among the popular searches.
it.each([
  ['', false, undefined],
  ['  ', false, 'explore.searchNotEmpty'],
  ['egg!', false, 'explore.searchInvalidCharacters'],
  ["baby's", false, 'explore.searchInvalidCharacters'],
  ["Baby won't touch food", true, undefined],
  ['alimentación PIÑA 2', true, undefined],
])('judges the term %j', (term, canSearch, problem) => {
  expect([isSearchable(term), problemWith(term)]).toEqual([canSearch, problem])
})

it('keeps the last six terms, each once, also when they come all at once', async () => {
  // After 'g' the list is g, f, e, d, c, b, as 'a' fell off at six. The second 'c' then moves to
  // the front without a copy.
  await Promise.all(['a', 'b', 'c', 'd', 'e', 'f', 'g', 'c'].map(addSearchTerm))
  expect(await getSearchHistory()).toEqual(['c', 'g', 'f', 'e', 'd', 'b'])
  await removeSearchTerm('g')
  expect(await getSearchHistory()).toEqual(['c', 'f', 'e', 'd', 'b'])
  // An object, a list with a number in it, and text that isn't JSON.
  for (const broken of ['{"a":1}', '["a",2]', '[']) {
    await deviceStorage.setItem('explore_search_history', broken)
    expect(await getSearchHistory()).toEqual([])
  }
})
