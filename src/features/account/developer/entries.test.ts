/*
 * Checks that `./entries` keeps a token out of what it returns, and pins down the exact text of a
 * closed and of an open log.
 */
import { entriesOf, formatLog, MASK, summarizeLog } from './entries'

const TOKEN = 'eyJhbGciOiJI.eyJzdWIiOiIx.c2lnbmF0dXJl'

it('shows that there is a token, and none of its characters', () => {
  expect(entriesOf({ idToken: TOKEN, accessToken: null, isLoading: false, note: `sent ${TOKEN}` })).toEqual([
    ['idToken', MASK],
    ['accessToken', null],
    ['isLoading', false],
    ['note', `sent ${MASK}`],
  ])
  // One token stands within a string, the other two levels down in an object, where the pattern
  // meets it in the JSON text.
  const log = { createdAt: new Date(), args: [`Bearer ${TOKEN}`, { headers: { authorization: TOKEN } }] }
  expect(summarizeLog(log) + formatLog(log)).not.toContain('eyJ')
})

it('writes a log on one line when closed and indented when open', () => {
  const log = { createdAt: new Date(), args: ['late', { status: 500 }, null, undefined] }
  expect(summarizeLog(log)).toBe('late, {"status":500}, null, undefined')
  expect(formatLog(log)).toBe('late\n{\n  "status": 500\n}\nnull\nundefined')
})
