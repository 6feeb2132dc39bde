/*
 * Plays through an account's move from the older experience. The first test postpones it, then has
 * it happen by adding a second baby while the answer is lost. The second holds the request back
 * until the parent is in the middle of a log. What went out is read from the lab's record of
 * requests.
 */
import { holdBack } from './support/holdBack.ts'
import { expect, test } from './support/test.ts'

test('a parent on the older experience puts the offer off, and moves when another baby comes', async ({
  page,
  press,
  signIn,
  worker: { lab },
  problems,
}) => {
  const moves = async () =>
    (await lab.requests()).filter(({ path, method }) => /migration/.test(path) && method === 'POST')

  await signIn('older@example.test')
  await press('I would rather do this later')
  // Polled because the request may be recorded only after the press returns. The whole list is
  // compared, so a migrate or a second dismiss would fail here.
  await expect.poll(async () => (await moves()).map(({ path }) => path)).toEqual(['/v3/tastara-migration/dismiss'])

  await press(/^Ada/)
  await expect(page.getByRole('link', { name: 'Version: Old' })).toBeVisible()
  await press('Switch Baby')
  await press('Add Baby Profile')
  // The move is made, but the app never hears of it.
  await lab.rule({ match: { path: '/v3/tastara-migration/migrate' }, execute: true, drop: true, times: 1 })
  await press('Switch and add new baby')
  await expect(page.getByText('Migrating your account to the new Tastara Experience')).toBeVisible()
  await expect(page.getByText('Tell us about your baby')).toBeVisible()
  expect((await moves()).at(-1)?.body).toEqual({ canNotRollback: true })

  // Emptied in place, since the fixture compares this same array with an empty one after the test.
  problems.length = 0

  await press('Back')
  await expect(page.getByRole('link', { name: 'Updates: Your app is up to date' })).toBeDisabled()
})

test('a move that ends late takes nobody away from what they are logging', async ({ page, press, button, signIn }) => {
  const answer = await holdBack(page, '**/tastara-migration/migrate')
  await signIn('older@example.test')
  await press('Switch to the new version')
  await expect(page.getByText('Migrating your account to the new Tastara Experience')).toBeVisible()
  await page.goBack()
  await press('Tracker')
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click()
  await press('New Log')
  await press('Foods')
  await press('Select Day')
  await page.getByRole('checkbox', { name: 'Pear' }).click()
  // Lets the request go while Pear is ticked but not confirmed; "1 items" below shows that the
  // tick outlasted the answer.
  answer()
  // Otherwise the tabs start anew three seconds after the last answer.
  await page.waitForTimeout(5000)
  await press('Confirm selection (1 items)')
  await press('Save')
  await expect(button('Choose first foods')).toBeVisible()
})
