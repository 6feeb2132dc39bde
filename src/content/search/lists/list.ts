import type { Language } from '@/i18n'

export type Search<Filters> = { term: string; filters: Partial<Filters>; language: Language }

/**
 * A list and the search that made it. Neither changes without the other, so that no list ever stands under a filter that
 * it doesn't obey.
 */
export type SearchList<Answer, Filters> = {
  found: { search: Search<Filters>; answer: Answer } | null
  /** The newest search until it is answered. */
  asked: {
    search: Search<Filters>
    isMore: boolean
    /** While it is on its way. */
    requestId: string | null
    /** How it failed, also while it is asked again by itself, or the screen would flicker with each attempt. */
    error: string | null
  } | null
}

export const NOTHING_ASKED = { found: null, asked: null }

type Unanswered = 'loading' | 'failed'

/** What a screen shows of a list. */
export type Listed<Answer, Filters> =
  | { state: 'loading' }
  | { state: 'failed'; error: string }
  | {
      state: 'known'
      data: Answer
      search: Search<Filters>
      /** What became of a newer search, whose answer will take the place of this one. */
      newer?: Unanswered
      /** What became of the next page. */
      more?: Unanswered
    }

const isSame = (one: object, other: object) => JSON.stringify(one) === JSON.stringify(other)

/** A newer search leaves the list in its place, unless it asks for other filters or another language. */
export function listed<Answer, Filters>(
  { found, asked }: SearchList<Answer, Filters>,
  language: Language,
): Listed<Answer, Filters> {
  const unanswered = asked && (asked.error === null ? 'loading' : 'failed')
  const { search } = asked ?? found ?? {}
  if (found && search && found.search.language === language && isSame(found.search.filters, search.filters)) {
    const step = unanswered && { [asked.isMore ? 'more' : 'newer']: unanswered }
    return { state: 'known', data: found.answer, search: found.search, ...step }
  }
  return asked?.error ? { state: 'failed', error: asked.error } : { state: 'loading' }
}
