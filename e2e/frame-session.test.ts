/*
 * Checks how long a session and what is known of a baby last: over a restart, an expired token, a
 * change of parent in another tab and an end from elsewhere. Two tests put the page on a clock of
 * their own before signing in and then move it by hand. They also leave for an empty page before
 * they count requests, so that only the newly opened page adds to the number.
 */
import type { RecordedRequest } from './support/lab.ts'
import { expect, logIn, test } from './support/test.ts'

const MINUTE = 60_000

test('a restart comes back to the second baby, in Spanish, with what was known of it at once', async ({
  page,
  button,
  press,
  signIn,
  worker: { lab },
}) => {
  await page.clock.install()
  await signIn()
  await page.goto('/profile')
  await page.getByRole('link', { name: 'Language: en' }).click()
  await press('Español')
  await press('Cambiar de bebé')
  await page.getByRole('dialog').getByRole('button', { name: 'Leo' }).click()
  await expect(button('Leo')).toBeVisible()

  // The page of before would ask anew itself.
  await page.goto('about:blank')
  const asked = async () => (await lab.requests()).filter(({ path }) => path === '/v2/babies/baby-leo').length
  const before = await asked()
  // The answer is held back for ten minutes, far longer than the checks take. The name Leo can
  // therefore only come from what was kept.
  await lab.rule({ match: { path: '/v2/babies/baby-leo' }, delayMs: 10 * MINUTE })
  await page.clock.fastForward(2 * MINUTE)
  await page.goto('/')
  await expect(page.getByRole('tab', { name: 'Hoy' })).toBeVisible()
  await expect(page.getByText('Leo').first()).toBeVisible()
  // Older than a minute, it is asked for anew all the same.
  await expect.poll(asked).toBe(before + 1)
})

test('requests that meet an expired token together refresh it once, and later ones wait for that', async ({
  page,
  press,
  see,
  signIn,
  worker: { lab },
  problems,
}) => {
  const isRefresh = ({ operation }: RecordedRequest) => operation === 'GetTokensFromRefreshToken'
  const pathOf = ({ path }: RecordedRequest) => path
  const hasExpired = ({ status }: RecordedRequest) => status === 401
  const LEO = '/v2/babies/baby-leo'
  await page.clock.install()
  await signIn()
  await page.goto('/profile')
  await see('8 months')

  // The page of before would still renew the token itself.
  await page.goto('about:blank')
  // The lab's clock goes ahead by two hours but the page's by only two minutes. The lab then
  // refuses the old token with a 401, and the page has to deal with that.
  await lab.clock({ now: new Date(Date.now() + 120 * MINUTE).toISOString() })
  // Two seconds in which the refresh is under way, long enough to choose the other baby meanwhile.
  await lab.rule({ match: { operation: 'GetTokensFromRefreshToken' }, delayMs: 2000 })
  const before = (await lab.requests()).length
  const since = async () => (await lab.requests()).slice(before)
  await page.clock.fastForward(2 * MINUTE)
  await page.goto('/profile')
  await expect.poll(async () => (await since()).some(isRefresh)).toBe(true)
  await press('Switch Baby')
  await page.getByRole('dialog').getByRole('button', { name: 'Leo' }).click()

  // A set, because one path can be refused more than once. With fewer than two paths, nothing
  // would show that several requests shared one refresh.
  const expired = new Set((await since()).filter(hasExpired).map(pathOf))
  expect(expired.size).toBeGreaterThan(1)
  const answered = async () => (await since()).filter(({ status }) => status === 200).map(pathOf)
  // Every path that was refused has to be answered in the end, and so has the one that waited.
  await expect.poll(answered).toEqual(expect.arrayContaining([...expired, LEO]))
  expect((await since()).filter(isRefresh)).toHaveLength(1)
  // Asked for while the refresh ran, it never left with the old token.
  expect((await since()).filter(hasExpired).map(pathOf)).not.toContain(LEO)
  problems.length = 0
})

test('another tab follows when somebody else signs in', async ({ page, press, signIn }) => {
  // Pages of one context share cookies and storage, as tabs of one browser do.
  await signIn()
  const other = await page.context().newPage()
  await other.goto('/')
  await expect(other.getByText('Mia').first()).toBeVisible()

  await page.goto('/profile')
  await press('Sign Out')
  await expect(other.getByText('Welcome to Morsella')).toBeVisible()
  await page.getByRole('link', { name: 'Log In' }).click()
  await logIn(page, 'four@example.test')
  await expect(other.getByText('Ines').first()).toBeVisible()
})

test('a session that was ended elsewhere leads to the login form, in use and at the next start', async ({
  page,
  see,
  press,
  signIn,
  worker: { lab },
  problems,
}) => {
  const endSessions = () => lab.patchState({ accounts: { 'user-demo': { endedSessions: ['*'] } } })
  const notice = page.getByText('Your current session has expired')
  await signIn()
  await page.goto('/profile')
  await see('8 months')

  await endSessions()
  await page.getByRole('button', { name: 'Refresh' }).press('Enter')
  await expect(notice).toBeVisible()
  await press('Sign In')
  await logIn(page)
  await expect(page.getByText('8 months').first()).toBeVisible()

  // The first end was met by a page in use; this one is met by the reload, when the page starts.
  await endSessions()
  await page.reload()
  await expect(notice).toBeVisible()
  await press('Back')
  await expect(page.getByText('Welcome to Morsella')).toBeVisible()
  await page.reload()
  await expect(page.getByText('Welcome to Morsella')).toBeVisible()

  // Two visits in all, one for each ended session: the last reload has not brought up the notice
  // again.
  const visits = (await lab.events()).filter(({ name }) => name === 'Visited Error Auth Screen')
  expect(visits.map(({ properties }) => properties)).toEqual([
    { message: 'Token expired' },
    { message: 'Token expired' },
  ])
  problems.length = 0
})
