import type { Lab } from './lab.ts'

/** Logs a reaction as the other parent does on a phone of their own: the page under test hears nothing of it. */
export async function logHives(lab: Lab, babyId: string, foodId: string) {
  const path = `/v2/babies/${babyId}/logs`
  const { headers } = (await lab.requests()).findLast((request) => request.path === path) ?? {}
  const log = { babyId, foodId, notes: '', reactions: ['Hives'], favourite: false, tryAgain: false }
  const moment = { ts: Math.floor(Date.now() / 1000), calendarKey: new Date().toISOString().slice(0, 10) }
  const answer = await fetch(lab.origin + path, {
    method: 'POST',
    headers: { authorization: headers?.authorization ?? '', 'content-type': 'application/json' },
    body: JSON.stringify({ babyId, logs: [{ ...log, ...moment }] }),
  })
  if (!answer.ok) throw new Error(`The reaction was not logged: ${answer.status}`)
}
