/** @jest-environment node */
import { testServer } from '../testClient'

/**
 * Each log() sends this same body, and the test of recorded requests compares the record with it,
 * so it must survive JSON unchanged.
 */
const LOG = { foodId: 'food-pear', ts: 1_772_000_000, calendarKey: '2026-03-01' }

/**
 * Leaves a signed-in caller with one baby, because the log path needs a real id. These requests
 * are recorded too, so a test that looks at the record clears it first.
 */
const start = async () => {
  const server = await testServer()
  const call = await server.signIn('fresh')
  const { id } = (await call('POST', '/v3/babies', { name: 'Pia', dob: '' })).body as { id: string }
  // Counts the keys of the logs and not the foods: log() sends the same food each time, so two
  // saved posts give 2 where a count of foods would give 1.
  const logs = async () =>
    ((await call('GET', `/v2/babies/${id}/logs`)).body as { foods: { logs: object }[] }).foods.flatMap((food) =>
      Object.keys(food.logs),
    ).length
  const log = async () => (await call('POST', `/babies/${id}/logs`, LOG)).status
  const rule = (body: object) => server.lab('POST', '/_lab/rules', body)
  return { ...server, call, id, path: `/babies/${id}/logs`, logs, log, rule }
}

test('a rule changes the answers that it is meant for, and no others', async () => {
  const { lab, path, logs, log, rule, call, id } = await start()
  // With after 1 and times 1 the first post passes and uses up the wait, the second gets the 500,
  // and the rule is then gone, so the third passes.
  await rule({ match: { method: 'POST', path }, after: 1, times: 1, status: 500, body: { message: 'no' } })
  expect([await log(), await log(), await log()]).toEqual([200, 500, 200])
  // Without execute the refused post saves nothing: three posts, two logs.
  expect(await logs()).toBe(2)

  // The answer is lost, the effect is not.
  await rule({ match: { path: '/logs$/' }, times: 1, status: 503, execute: true })
  // The read behind logs() matches the pattern too, but the post has already used up times: 1. The
  // count goes from 2 to 3 although the answer was 503.
  expect([await log(), await logs()]).toEqual([503, 3])

  await rule({ match: { path: `/v2/babies/${id}` }, patch: { name: 'Other', theme: null } })
  // The rule names the path without a closing slash, yet matches, since paths are normalised
  // before they are compared.
  expect((await call('GET', `/v2/babies/${id}/`)).body).toMatchObject({ id, name: 'Other' })
  // The null in the patch removes the key, which toMatchObject above could not show.
  expect((await call('GET', `/v2/babies/${id}`)).body).not.toHaveProperty('theme')

  // The patch rule has no times and would stay in force, making the length below 2.
  await lab('DELETE', '/_lab/rules')
  await rule({ match: { path: '/.*/' }, drop: true })
  await expect(log()).rejects.toThrow()
  // The catch-all drop rule does not reach the lab's own routes, or it could not be read or
  // removed again.
  expect((await lab('GET', '/_lab/rules')).body).toHaveLength(1)
  // Three characters between slashes count as a pattern, and a lone bracket does not compile.
  expect((await rule({ match: { path: '/(/' } })).status).toBe(400)
  // A misspelt key is refused; otherwise it would give a rule that does nothing.
  expect((await rule({ match: {}, staus: 500 })).status).toBe(400)
})

test('from another machine only events can be reported', async () => {
  const { app } = await testServer()
  const elsewhere = { remoteAddress: '192.168.1.20' }
  // The doubled slash checks that another spelling of the path is refused as well.
  expect((await app.inject({ ...elsewhere, url: '//_lab/state' })).statusCode).toBe(403)
  const payload = { sink: 'sentry', kind: 'error', name: 'x' }
  expect((await app.inject({ ...elsewhere, method: 'POST', url: '/_lab/events', payload })).statusCode).toBe(200)
})

test('requests are recorded as they were sent, with what became of them', async () => {
  const { app, lab, log, path } = await start()
  await lab('DELETE', '/_lab/requests')
  await log()
  const identity = { 'x-amz-target': 'AWSCognitoIdentityProviderService.GetUser' }
  await app.inject({ method: 'POST', url: '/identity/', headers: identity, payload: 'not json' })
  await app.inject({ method: 'GET', url: '/v1/nothing/?a=b%20c&d' })
  const preflight = await app.inject({
    method: 'OPTIONS',
    url: path,
    headers: {
      origin: 'http://localhost:8080',
      'access-control-request-method': 'PATCH',
      'access-control-request-headers': 'authorization,x-amz-target',
    },
  })
  expect(preflight.statusCode).toBe(204)
  expect(preflight.headers).toMatchObject({
    'access-control-allow-origin': 'http://localhost:8080',
    'access-control-allow-headers': 'authorization,x-amz-target',
  })
  // Arrays must agree in length here, so this also shows that neither the preflight nor the lab
  // calls leave an entry.
  expect((await lab('GET', '/_lab/requests')).body).toMatchObject([
    { service: 'rest', method: 'POST', path, query: '', body: LOG, status: 200 },
    { service: 'identity', operation: 'GetUser', body: 'not json', status: 400 },
    { service: 'rest', path: '/v1/nothing', query: 'a=b%20c&d', status: 404 },
  ])
})

test('the state is patched only into a usable one, and a reset brings the seed back', async () => {
  const { app, lab, call, log } = await start()
  const patch = async (body: object) => (await lab('PATCH', '/_lab/state', body)).status
  expect(await patch({ settings: { timeZone: 'Mars/Olympus' } })).toBe(400)
  expect(await patch({ settings: { appVersoin: {} } })).toBe(400)
  expect(await patch({ settings: { appVersion: { criticalUpdate: true } } })).toBe(200)
  const version = await app.inject('/v1/app/android/versions/4.30.0/check')
  expect(version.json()).toEqual({ criticalUpdate: true, updateAvailable: false })

  await log()
  await lab('POST', '/_lab/events', { sink: 'posthog', kind: 'event', name: 'BABY_ADDED', properties: { a: 1 } })
  expect((await lab('GET', '/_lab/events')).body).toMatchObject([{ name: 'BABY_ADDED', properties: { a: 1 } }])
  await lab('POST', '/_lab/reset', {})
  expect((await lab('GET', '/_lab/events')).body).toEqual([])
  expect((await call('GET', '/v2/babies')).body).toEqual([])
  // The caller from start() is still used; after this seed its sign-in no longer counts.
  await lab('POST', '/_lab/reset', { seed: 'empty' })
  expect((await call('GET', '/v2/babies')).status).toBe(401)
})
