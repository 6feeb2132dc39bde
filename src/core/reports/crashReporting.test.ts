/*
 * Sends errors through the real filters and looks at what the mocked recorder receives. Starting
 * crash reporting before each test hands the filters over, so an empty list means that a report
 * was dropped on its way.
 */
import { record } from '@/platform/reporting/recorder'
import { AppError, SeverityLevel } from './appError'
import { keepsBreadcrumb } from './crashFilters'
import { captureException, initCrashReporting, reportApiValidationWarning } from './crashReporting'

const reported = () => jest.mocked(record).mock.calls.map(([call]) => call)

beforeEach(() => {
  jest.mocked(record).mockClear()
  initCrashReporting()
})

it('reports a caught error with its severity, name and metadata', () => {
  const error = new TypeError('No such food')
  // The caller's own `stack` loses to that of the error, which is spread in after it.
  captureException(error, { severity: SeverityLevel.Critical, metadata: { context: 'food page', stack: 'mine' } })
  expect(reported()).toEqual([
    {
      sink: 'sentry',
      kind: 'error',
      name: 'No such food',
      properties: {
        severity: 'critical',
        context: 'food page',
        originalErrorName: 'TypeError',
        stack: error.stack,
      },
    },
  ])
})

// The first is wrapped as critical and still falls to its message. The last is already an
// AppError, so it keeps its own severity and the one passed along has no effect.
it.each([
  ['a failed connection', new Error('Network request failed')],
  ['a text about one', 'TypeError: Failed to fetch'],
  ['a warning', new AppError('Odd', SeverityLevel.Warning)],
])('keeps %s on the device', (_, error) => {
  captureException(error, { severity: SeverityLevel.Critical })
  expect(reported()).toEqual([])
})

it('reports texts and records as they are, but never what a request was signed with or answered', () => {
  captureException('Something odd')
  // The header lies four levels down, still within the depth that is searched; `data` is removed
  // whole because of its name.
  const meta = { request: { headers: { map: { authorization: 'Bearer abc' } } } }
  captureException({ status: 500, message: 'refused', data: { baby: 'Mia' }, meta })
  const [text, failed] = reported()
  expect(text?.name).toBe('Something odd')
  expect(failed?.name).toContain('refused')
  expect(failed?.name).not.toMatch(/Bearer|Mia/)
})

it('tells only the screen recording of a crooked answer that could be used', () => {
  // The function reads only the endpoint, so the error can be a stub.
  reportApiValidationWarning({
    endpoint: 'getCurrentSkills',
    method: 'GET',
    error: { issues: [] } as never,
  })
  expect(reported()).toEqual([{ sink: 'clarity', kind: 'event', name: 'api_validation_warning_getCurrentSkills' }])
})

it.each([
  [undefined, false],
  ['navigation', false],
  ['ui.touchevents', false],
  ['fetch', true],
])('records a breadcrumb of category %s: %s', (category, isKept) => {
  expect(keepsBreadcrumb(category)).toBe(isKept)
})
