type Part = 'results' | 'others' | 'options'
type Step = { meta: { requestId: string } }
type Failure = Step & { payload?: string }

/** The requests under way by the part of a state that they fill; of several for one part the newest. */
export type Running = { running: { [part in Part]?: string } }

export const begins = (state: Running, part: Part, { meta }: Step) => {
  state.running[part] = meta.requestId
}

/** Answers don't always arrive in the order of their requests: false when a newer one has taken over the part. */
export function ends(state: Running, part: Part, { meta }: Step): boolean {
  if (state.running[part] !== meta.requestId) return false
  delete state.running[part]
  return true
}

export const errorText = (message?: string) => `Error: ${message}`

/** What the content searches have in common. */
export type Searching = Running & {
  isFetching: boolean
  /** "Error: " and the message of the last failure. */
  errors: string | null
}

/** The lists of a state share one mark. */
const updateIsFetching = (state: Searching) => {
  state.isFetching = Boolean(state.running.results || state.running.others)
}

type List = Exclude<Part, 'options'>

export const listBegins = (state: Searching, list: List, action: Step) => {
  begins(state, list, action)
  updateIsFetching(state)
}

/** False when a newer search has taken over. */
export function listEnds(state: Searching, list: List, action: Step): boolean {
  const counts = ends(state, list, action)
  updateIsFetching(state)
  return counts
}

/** A failed search leaves the list as it was. */
export const listFails = (state: Searching, list: List, action: Failure) => {
  if (listEnds(state, list, action)) state.errors = errorText(action.payload)
}
