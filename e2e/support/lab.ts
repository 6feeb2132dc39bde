/**
 * Steers the local services over HTTP: `lab` turns each method into a JSON request below `/_lab/`
 * at the given origin. Rules change how matching requests are answered, and the recorded requests
 * and the state let a test check what arrived. A refused call throws, so a test can't go on with a
 * rule that was never set.
 */
export type Rule = {
  match: { method?: string; path?: string; operation?: string }
  after?: number
  times?: number
  delayMs?: number
  status?: number
  body?: unknown
  execute?: boolean
  patch?: object
  drop?: boolean
}

export type RecordedRequest = {
  service: string
  method: string
  path: string
  query: string
  headers: Record<string, string>
  body: unknown
  status: number
  operation?: string
}

/** The control interface of the local services. */
export function lab(origin: string) {
  // A call without a body must send none at all, since `fetch` rejects a GET that has one.
  const call = async (method: string, path: string, body?: unknown) => {
    const answer = await fetch(`${origin}/_lab/${path}`, {
      method,
      headers: { 'Content-Type': 'application/json' },
      body: body === undefined ? undefined : JSON.stringify(body),
    })
    if (!answer.ok) throw new Error(`${method} ${path}: ${answer.status} ${await answer.text()}`)
    return answer.json()
  }
  return {
    origin,
    reset: (seed = 'default') => call('POST', 'reset', { seed }),
    rule: (rule: Rule) => call('POST', 'rules', rule),
    clearRules: () => call('DELETE', 'rules'),
    requests: (): Promise<RecordedRequest[]> => call('GET', 'requests'),
    events: (): Promise<{ sink: string; kind: string; name: string; properties: Record<string, unknown> }[]> =>
      call('GET', 'events'),
    state: () => call('GET', 'state'),
    patchState: (patch: object) => call('PATCH', 'state', patch),
    clock: (clock: { now?: string; timeZone?: string }) => call('POST', 'clock', clock),
  }
}

export type Lab = ReturnType<typeof lab>
