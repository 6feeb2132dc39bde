/*
 * Sends the app's requests through Node's http, whether they come from fetch or XMLHttpRequest.
 * Both ways meet in ask, which collects a whole answer and drops it if the run that asked has
 * ended. For fetch, the answer is put into a NativeResponse; for XMLHttpRequest, it is told to
 * listeners as events. Loading the module also registers the fetch half, so globalThis.expo must
 * exist by then.
 */
import { Buffer } from 'node:buffer'
import { type ClientRequest, request } from 'node:http'
import { isRunning, whileRunning } from './life'

type Question = { method: string; address: string; headers: Record<string, string>; body?: string | Uint8Array }
type Answer = { address: string; status: number; statusText: string; headers: Record<string, string>; body: Buffer }

/**
 * Looked at only when a request starts: one already under way still gets its answer after the
 * connection is taken away.
 */
let hasConnection = true

export const setConnection = (isThere: boolean): void => {
  hasConnection = isThere
}

function ask(
  { method, address, headers, body }: Question,
  onAnswer: (answer: Answer) => void,
  onFailure: (error: Error) => void,
): ClientRequest {
  // Bound to the run that asks. After endRun neither callback is called, so a promise waiting for
  // them stays open.
  const answer = whileRunning(onAnswer)
  const fail = whileRunning(onFailure)
  const sent = request(address, { method, headers, agent: false }, (incoming) => {
    const parts: Buffer[] = []
    const { statusCode: status = 0, statusMessage: statusText = '' } = incoming
    incoming.on('error', fail)
    incoming.on('data', (part) => parts.push(part))
    incoming.on('end', () => {
      // A header with several values is an array in Node and becomes one text: ['a=1', 'b=2']
      // turns into 'a=1,b=2'.
      const received = Object.entries(incoming.headers).map(([name, value]) => [name, String(value)])
      answer({ address, status, statusText, headers: Object.fromEntries(received), body: Buffer.concat(parts) })
    })
  })
  sent.on('error', fail)
  // Destroying the request raises its error event later, so a lost connection takes the same way
  // through fail as any network error.
  if (hasConnection && isRunning()) sent.end(body)
  else sent.destroy(new Error('There is no connection'))
  return sent
}

const { SharedObject } = globalThis.expo

class NativeResponse extends SharedObject {
  answer?: Answer

  get _rawHeaders() {
    return Object.entries(this.answer?.headers ?? {})
  }
  get status() {
    return this.answer?.status
  }
  get statusText() {
    return this.answer?.statusText
  }
  get url() {
    return this.answer?.address
  }
  get redirected() {
    // Node's request follows no redirects: a 302 reaches the app as a 302.
    return false
  }
  async startStreaming() {
    return new Uint8Array(this.answer?.body ?? [])
  }
  cancelStreaming() {}
  async arrayBuffer() {
    // The copy has a buffer of its own. A small Buffer may lie in Node's shared pool, and its
    // buffer would then hold foreign bytes too.
    return new Uint8Array(this.answer?.body ?? []).buffer
  }
  async text() {
    return this.answer?.body.toString()
  }
}

class NativeRequest extends SharedObject {
  private sent?: ClientRequest

  constructor(private readonly response: NativeResponse) {
    super()
  }

  start(address: string, init: { method: string; headers: [string, string][] }, body: Uint8Array | null) {
    const question = {
      method: init.method,
      address,
      headers: Object.fromEntries(init.headers),
      body: body ?? undefined,
    }
    return new Promise<void>((resolve, reject) => {
      const receive = (answer: Answer) => {
        // Must be set before resolve, since the getters of the response give undefined or nothing
        // until then.
        this.response.answer = answer
        resolve()
      }
      this.sent = ask(question, receive, reject)
    })
  }

  cancel() {
    // Before an answer has come, Node reports this as an error, and start rejects.
    this.sent?.destroy()
  }
}

/** The half of `fetch` that phones have in their own code. */
Object.assign(globalThis.expo.modules, { ExpoFetchModule: { NativeRequest, NativeResponse } })

type Listener = (args: unknown[]) => void

/** The same of `XMLHttpRequest`. */
export const xmlHttpRequests = () => {
  const listeners = new Map<string, Set<Listener>>()
  const sent = new Map<number, ClientRequest>()
  const tell = (event: string, ...args: unknown[]) => {
    // A listener gets all values as one array, not as separate arguments.
    for (const listener of listeners.get(event) ?? []) listener(args)
  }
  return {
    addListener(event: string, listener: Listener) {
      const all = listeners.get(event) ?? new Set()
      listeners.set(event, all.add(listener))
      return { remove: () => all.delete(listener) }
    },
    sendRequest(
      method: string,
      _name: string,
      address: string,
      headers: Record<string, string>,
      body: string | undefined,
      _responseType: string,
      _isIncremental: boolean,
      _timeout: number,
      onSent: (id: number) => void,
    ) {
      // Entries stay in the map after their end, so ids go 1, 2, 3 and never repeat, not even
      // after a restart.
      const id = sent.size + 1
      const receive = (answer: Answer) => {
        tell('didReceiveNetworkResponse', id, answer.status, answer.headers, address)
        tell('didReceiveNetworkData', id, answer.body.toString())
        tell('didCompleteNetworkResponse', id, null, false)
      }
      // The caller has to know the id before the first event that carries it.
      onSent(id)
      sent.set(
        id,
        ask({ method, address, headers, body: body ?? undefined }, receive, ({ message }) =>
          tell('didCompleteNetworkResponse', id, message, false),
        ),
      )
    },
    abortRequest: (id: number) => void sent.get(id)?.destroy(),
    clearCookies: () => {},
  }
}
