import { store } from '@/core/store'
import { settings, withTimeout } from '@/platform'

export type Suggestion = {
  suggestion: string
  /** What was searched for in vain. */
  searchTerm?: string
  /** Where the account has none. */
  userEmail?: string
  sourceScreen: 'foods-screen' | 'meals-screen' | 'search-screen' | 'articles-screen'
}

/** When each was first sent, until it is known to have arrived: sent again it is the same one, and not a second. */
const begun = new Map<string, string>()

/** Tells the maker what a parent misses. */
export async function sendSuggestion(given: Suggestion): Promise<void> {
  const { suggestion, searchTerm = '', userEmail = '', sourceScreen } = given
  // Without an address the browser would post to the app's own page, which takes anything.
  if (!settings.SUGGESTION_URL) throw new Error('SUGGESTION_URL is not set')
  const said = {
    searchTerm,
    suggestion: suggestion.trim(),
    userEmail: store.getState().user.email || userEmail,
    sourceScreen,
  }
  const name = JSON.stringify(said)
  const timestamp = begun.get(name) ?? new Date().toISOString()
  begun.set(name, timestamp)
  // A form's own encoding would write blanks as plus signs.
  const body = Object.entries({ ...said, timestamp }).map(([field, text]) => `${field}=${encodeURIComponent(text)}`)
  const send = () =>
    withTimeout(
      fetch(settings.SUGGESTION_URL, {
        method: 'POST',
        headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
        body: body.join('&'),
      }),
    )
  // The answer may have got lost after the suggestion had arrived.
  const answer = await send().catch(send)
  if (!answer.ok) throw new Error(`Suggestion refused: ${answer.status}`)
  begun.delete(name)
}
