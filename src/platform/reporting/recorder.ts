import { settings } from '../settings'

export type RecordedCall = {
  sink: 'mixpanel' | 'posthog' | 'braze' | 'appsflyer' | 'clarity' | 'sentry'
  kind: 'event' | 'identify' | 'people' | 'attribute' | 'increment' | 'message' | 'error' | 'reset'
  name?: string
  properties?: Record<string, unknown>
}

/** Browsers refuse larger bodies for requests that may outlive the page. */
const MAX_KEPT_ALIVE = 60_000

const waiting: RecordedCall[] = []
let isSending = false

async function sendWaiting() {
  isSending = true
  while (waiting.length > 0) {
    const body = JSON.stringify(waiting.splice(0))
    try {
      await fetch(settings.RECORDING_SINK_URL, {
        method: 'POST',
        headers: { 'Content-Type': 'application/json' },
        body,
        keepalive: body.length < MAX_KEPT_ALIVE,
      })
    } catch {
      // Only development and tests listen: when the recorder is gone, nobody misses the calls.
    }
  }
  isSending = false
}

/** Hands one call of a vendor's client to the recorder, in order; without a recorder nothing happens. */
export function record(call: RecordedCall): void {
  if (!settings.RECORDING_SINK_URL) return
  waiting.push({ ...call, properties: call.properties ?? {} })
  if (!isSending) void sendWaiting()
}
