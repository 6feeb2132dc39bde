import { store } from '@/core/store'
import { inTime, settings } from '@/platform'

export type Suggestion = {
  suggestion: string
  /** What was searched for in vain. */
  searchTerm?: string
  /** Where the account has none. */
  userEmail?: string
  sourceScreen: 'foods-screen' | 'meals-screen' | 'search-screen' | 'articles-screen'
}

/** Tells the maker what a parent misses. */
export async function sendSuggestion(given: Suggestion): Promise<void> {
  const { suggestion, searchTerm = '', userEmail = '', sourceScreen } = given
  // Without an address the browser would post to the app's own page, which takes anything.
  if (!settings.SUGGESTION_URL) throw new Error('SUGGESTION_URL is not set')
  const fields = {
    searchTerm,
    suggestion: suggestion.trim(),
    userEmail: store.getState().user.email || userEmail,
    sourceScreen,
    timestamp: new Date().toISOString(),
  }
  // A form's own encoding would write blanks as plus signs.
  const body = Object.entries(fields).map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
  const answer = await inTime(
    fetch(settings.SUGGESTION_URL, {
      method: 'POST',
      headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
      body: body.join('&'),
    }),
  )
  if (!answer.ok) throw new Error(`Suggestion refused: ${answer.status}`)
}
