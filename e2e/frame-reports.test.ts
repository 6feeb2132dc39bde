/*
 * Checks what the app tells others about itself: a faulty answer, presses on tabs and a version
 * that must be replaced. The lab supplies the answers and records the events and requests, which
 * the tests then count and compare.
 */
import { expect, test } from './support/test.ts'

test('an answer that lacks a field still draws, and is reported once', async ({ page, signIn, worker: { lab } }) => {
  // Only this one field is set to null; the rule gives no status or body of its own.
  await lab.rule({ match: { path: '/v3/orvanta/baby-mia/current' }, patch: { nextSkill: null } })
  await signIn()
  await expect(page.getByRole('heading', { name: 'My Next Meals' })).toBeVisible()
  const reports = async () => (await lab.events()).filter(({ name }) => /validation/i.test(name))
  await expect.poll(reports).toHaveLength(1)
  expect(await reports()).toMatchObject([{ sink: 'clarity', name: 'api_validation_warning_getCurrentSkills' }])
})

test('product analytics hears of tabs with the language and the baby’s age', async ({
  page,
  signIn,
  worker: { lab },
}) => {
  await signIn()
  // The events carry the baby's age, so it has to be known before the first tab is pressed.
  await expect(page.getByText('8 months').first()).toBeVisible()
  await page.getByRole('tab', { name: 'Search' }).click()
  await page.getByRole('tab', { name: 'Guides' }).click()
  const presses = async () => (await lab.events()).filter(({ name }) => name === 'NAV_TAB_CLICKED')
  await expect.poll(presses).toHaveLength(2)
  // The age in days changes with the day of the run, so any number will do; 8 months make 0 full
  // years.
  const common = { appLanguage: 'en', babyAgeDays: expect.any(Number), babyAgeMonths: 8, babyAgeYears: 0 }
  expect((await presses()).map(({ properties }) => properties)).toEqual([
    { ...common, tabName: 'Search' },
    { ...common, tabName: 'Guides' },
  ])
})

test('a version that must be replaced says so until the parent goes to the store', async ({
  page,
  press,
  worker: { lab },
}) => {
  const path = '/v1/app/android/versions/4.30.0/check'
  const notice = page.getByRole('dialog', { name: 'Update Required' })
  await lab.rule({ match: { path }, body: { criticalUpdate: true, updateAvailable: true }, status: 200 })
  await page.goto('/')
  await expect(notice).toBeVisible()
  // Within the loop `press` is the counter and hides the fixture of that name.
  for (let press = 0; press < 3; press += 1) await page.keyboard.press('Escape')
  await expect(notice).toBeVisible()
  // The listening starts before the click; a popup that opened earlier would be missed.
  const store = page.waitForEvent('popup')
  await press('Update Now')
  expect((await store).url()).toContain('/web')
  await expect(notice).toBeHidden()
  await expect(page.getByText('Update Available')).toBeHidden()
  expect((await lab.requests()).filter((request) => request.path === path)).toHaveLength(1)
})
