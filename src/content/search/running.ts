type Part = 'results' | 'others' | 'options'
type Step = { meta: { requestId: string } }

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
