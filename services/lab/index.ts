/*
 * Sets up the routes under /_lab, through which tests and developers read and steer the running
 * services. The request record and the rules are created here and shared with interfere, which
 * fills the one and applies the other to ordinary traffic. State and time belong to the context's
 * store and clock, so a change made here shows in later requests to the services.
 */
import type { FastifyInstance } from 'fastify'
import { z } from 'zod'
import type { createContext } from '../context'
import { HttpError, parseBody } from '../rest/routes'
import { SEEDS } from '../seeds'
import { type Moment, State } from '../state/types'
import { interfere } from './interfere'
import { mergePatch } from './mergePatch'
import { createRecord } from './record'
import { pathOf, type RecordedRequest } from './requests'
import { createRules, Rule } from './rules'

const ReportedEvent = z.strictObject({
  sink: z.enum(['mixpanel', 'posthog', 'braze', 'appsflyer', 'clarity', 'sentry']),
  kind: z.enum(['event', 'identify', 'people', 'attribute', 'increment', 'message', 'error', 'reset']),
  name: z.string().default(''),
  properties: z.unknown().optional(),
})

/**
 * Both fields may be left out. The time zone borrows its rule from State, so this route accepts
 * the same zones as the settings.
 */
const Clock = z
  .strictObject({ now: z.iso.datetime({ offset: true }), timeZone: State.shape.settings.shape.timeZone })
  .partial()

const isFromHere = (address: string) => address === '::1' || address.replace('::ffff:', '').startsWith('127.')

/** The control interface: what tests and developers see and steer. */
export const lab = (app: FastifyInstance, { context, clock, store }: ReturnType<typeof createContext>) => {
  const requests = createRecord<RecordedRequest>()
  const rules = createRules()
  const events = createRecord<z.output<typeof ReportedEvent> & { at: Moment }>()
  interfere(app, context, { requests, rules })

  // Served to a network, the program lets others only report events: an app on a phone does.
  app.addHook('onRequest', async ({ url, method, ip }) => {
    // Both method and path must match, so reading or clearing the events stays local even though
    // reporting them is open.
    const isReport = method === 'POST' && pathOf(url) === '/_lab/events'
    if (pathOf(url).startsWith('/_lab') && !isReport && !isFromHere(ip)) {
      throw new HttpError(403, 'The control interface answers only on the machine that runs it.')
    }
  })

  app.get('/_lab/requests', async () => requests.all())
  app.delete('/_lab/requests', async () => {
    requests.clear()
    return {}
  })

  app.get('/_lab/rules', async () => rules.all())
  app.post('/_lab/rules', async ({ body }) => ({ id: rules.add(parseBody(Rule, body)) }))
  app.delete('/_lab/rules', async () => {
    rules.clear()
    return {}
  })

  app.post('/_lab/reset', async ({ body }) => {
    // A request without a body gets the default seed. The seed is checked before anything is
    // cleared, so an unknown one leaves the lab as it was.
    const { seed } = parseBody(z.strictObject({ seed: z.enum(SEEDS).default('default') }), body ?? {})
    clock.fix(null)
    store.reset(seed)
    requests.clear()
    rules.clear()
    events.clear()
    return {}
  })

  app.get('/_lab/state', async () => store.state)
  app.patch('/_lab/state', async ({ body }) => {
    // The merged whole is checked, not the patch alone, so a patch may name just the fields that
    // change while the result must still be a full State.
    store.replace(parseBody(State, mergePatch(store.state, body)))
    return store.state
  })

  app.get('/_lab/events', async () => events.all())
  app.post('/_lab/events', async ({ body }) => {
    // Read once, so events reported together carry the same time, and it follows a clock that a
    // test has set.
    const at = context.now().toISOString()
    // Wrapping and flattening takes one event or a list of them alike. The whole list is parsed
    // before the first is added, so one bad event keeps the others out too.
    for (const event of parseBody(z.array(ReportedEvent), [body].flat())) events.add({ ...event, at })
    return {}
  })
  app.delete('/_lab/events', async () => {
    events.clear()
    return {}
  })

  app.post('/_lab/clock', async ({ body }) => {
    const { now, timeZone } = parseBody(Clock, body ?? {})
    // Leaving now out passes null, as a reset does, so a call that sends just a time zone also
    // drops a time set earlier.
    clock.fix(now === undefined ? null : new Date(now))
    if (timeZone) context.change(({ settings }) => Object.assign(settings, { timeZone }))
    return { now: context.now().toISOString(), timeZone: context.timeZone }
  })
}
