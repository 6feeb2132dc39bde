/*
 * Changes a parent's name and password, opens an invitation, and signs in again with the new
 * password. On the way the lab loses answers and moves the provider's clock ahead, so saving has
 * to work with a token that has run out unnoticed by the device. The last login depends on the
 * password set before.
 */
import { expect, test } from './support/test.ts'

test('a parent changes the name and the password, invites a friend, and signs in again', async ({
  page,
  press,
  signIn,
  worker: { lab },
  problems,
}) => {
  const open = (name: string) => press(page.getByRole('link', { name, exact: true }))
  // Exact, because "New Password" is also part of "Confirm New Password".
  const field = (placeholder: string) => page.getByPlaceholder(placeholder, { exact: true })
  /** For the provider, but not by the clock of the device. */
  const expireToken = (hours: number) => lab.clock({ now: new Date(Date.now() + hours * 3_600_000).toISOString() })
  await signIn()
  await press(/^Mia/)

  await test.step('the name', async () => {
    await open('Your Profile')
    await field('Last Name').fill('')
    await press('Save')
    await expect(page.getByText('Required')).toBeVisible()
    await field('Last Name').fill('Stone')
    // The request is dropped until clearRules, and the name typed must still be in its field.
    await lab.rule({ match: { operation: 'UpdateUserAttributes' }, drop: true })
    await press('Save')
    await expect(page.getByText('Unable to update personal details, please try again')).toBeVisible()
    await expect(field('Last Name')).toHaveValue('Stone')
    await lab.clearRules()
    // Two hours ahead the token is expired for the provider, so this Save has to get a new one
    // first.
    await expireToken(2)
    await press('Save')
    await expect(page.getByText('Personal details updated!')).toBeVisible()
    await press('Back')
  })

  await test.step('the password, which the login form must take too', async () => {
    const fill = async (current: string, next: string) => {
      await field('Current password').fill(current)
      await field('New Password').fill(next)
      await field('Confirm New Password').fill(next)
      await press('Save')
    }
    await open('Change Password')
    // Counted from the real time, not from the last call. The token renewed at two hours would
    // still pass there, so the clock has to go further, to four.
    await expireToken(4)
    await fill('Morsella-1', 'niño-1234')
    await expect(page.getByText('Password must contain only Latin characters')).toBeVisible()
    await fill('wrong-one', 'Second-22')
    await expect(page.getByText('Unable to update password, please try again')).toBeVisible()
    await expect(field('New Password')).toHaveValue('Second-22')
    // The password is changed but the answer lost. The form must still close, although the current
    // password it would send again no longer fits.
    await lab.rule({ match: { operation: 'ChangePassword' }, execute: true, drop: true, times: 1 })
    await fill('Morsella-1', 'Second-22')
    await expect(page.getByLabel('New Password', { exact: true })).toBeHidden()
  })

  await test.step('an invitation names the parent', async () => {
    await open('Share the app')
    await press('Invite a friend')
    await expect(page.getByText(/\/open\/referral\?userID=user-demo&date=\d{4}-\d\d-\d\d/)).toBeVisible()
    await page.keyboard.press('Escape')
    await press('Maybe later')
  })

  await press('Sign Out')
  await page.getByRole('link', { name: 'Log In' }).click()
  await page.getByLabel('Email').fill('demo@example.test')
  // Logging in proves that the new password is the one stored.
  await page.getByLabel('Password', { exact: true }).fill('Second-22')
  await press('Log In')
  await expect(page.getByRole('tab', { name: 'Today' })).toBeVisible()
  problems.length = 0
})
