/*
 * Covers two ways back into an existing account: signing in after a series of refusals, and
 * getting in with a new password. The first test makes the lab fail at successive points of the
 * sign-in and checks the message and the kept input each time. The second takes three accounts
 * through the forms for a forgotten, a reset and a demanded password, then signs in with the last
 * one.
 */
import { expect, test } from './support/test.ts'

test('a returning parent reads why the sign-in failed, keeps what was typed and gets in', async ({
  page,
  press,
  worker: { lab },
  problems,
}) => {
  const email = page.getByLabel('Email')
  const password = page.getByLabel('Password', { exact: true })
  const logIn = page.getByRole('button', { name: 'Log In' })

  await page.goto('/')
  await press('English')
  await page.getByRole('link', { name: 'Log In' }).click()
  await expect(logIn).toBeDisabled()
  await page.evaluate(() => window.history.back())
  await page.getByRole('link', { name: 'Log In' }).click()
  // Spaces inside the address are dropped too, not just those at its ends, as the value expected
  // below shows.
  await email.fill(' demo @example.test ')
  await password.fill('two words')
  await expect(email).toHaveValue('demo@example.test')
  // Moving the focus to the other field leaves the password field before its message is expected.
  await email.focus()
  await expect(page.getByText('Password cannot contain spaces')).toBeVisible()

  // Each entry is one failing try. Without a rule the lab answers by itself, so the wrong password
  // is really refused; the others use the right password and fail by rule.
  const refusals = [
    { password: 'wrong-one', text: 'The email or password you entered is incorrect. Please try again.' },
    { rule: { operation: 'InitiateAuth' }, status: 400, text: 'Try another email or reset your password' },
    { rule: { operation: 'InitiateAuth' }, drop: true, text: "Sorry, we're having trouble logging you in" },
    // The provider has accepted the password by then; the next try must not stumble over that session.
    { rule: { path: '/v2/babies' }, status: 500, text: "Sorry, we're having trouble logging you in" },
  ]
  // What remains in `answer` is the status or the drop, and it is spread over the rule. The second
  // entry, for instance, types Morsella-1 and gets status 400 with the body given here.
  for (const { rule, text, password: typed = 'Morsella-1', ...answer } of refusals) {
    if (rule) await lab.rule({ match: rule, body: { __type: 'LimitExceededException', message: 'no' }, ...answer })
    // Emptying the field removes the previous message. Two neighbouring entries expect the same
    // text, so without this the second could pass on the first one's message.
    await password.fill('')
    await expect(page.getByText(text)).toBeHidden()
    await password.fill(typed)
    await logIn.click()
    await expect(page.getByText(text)).toBeVisible()
    await expect(email).toHaveValue('demo@example.test')
    await expect(password).toHaveValue(typed)
    await lab.clearRules()
  }

  await password.fill('')
  await password.fill('Morsella-1')
  // Here the list of babies arrives and the request for the single baby fails, one step later than
  // in the last entry above.
  await lab.rule({ match: { path: '/v2/babies/baby-mia' }, status: 500, body: { message: 'no' } })
  await logIn.click()
  await expect(page.getByText("Sorry, we're having trouble logging you in")).toBeVisible()
  await lab.clearRules()
  problems.length = 0

  // Holds the list of babies for a minute so that the reload falls into the middle of the sign-in.
  // It applies once, so the next try isn't held up.
  await lab.rule({ match: { path: '/v2/babies' }, delayMs: 60_000, times: 1 })
  await logIn.click()
  // Waits until the held request is the latest one; reloading earlier would interrupt a different
  // stage.
  await expect.poll(async () => (await lab.requests()).at(-1)?.path).toBe('/v2/babies')
  await page.reload()
  // Half a sign-in leads nowhere, so it begins again.
  await page.getByRole('link', { name: 'Log In' }).click()
  await email.fill('demo@example.test')
  await password.fill('Morsella-1')
  await logIn.click()
  await expect(page.getByRole('tab', { name: 'Today' })).toBeVisible()
})

test('a parent gets in with a new password: forgotten, reset by the provider, or replaced at its demand', async ({
  page,
  field,
  press,
  type,
  worker: { lab },
  problems,
}) => {
  const fill = async (fields: Record<string, string>) => {
    // Fields are filled one after another in the order written, and those not named keep their
    // text. Later calls rely on this to correct a single field.
    for (const [name, text] of Object.entries(fields)) await type(name, text)
  }
  const signIn = async (address: string, password: string) => {
    await fill({ Email: address, Password: password })
    await press('Log In')
  }
  const update = () => press('Update Password')

  await page.goto('/')
  await press('English')
  await page.getByRole('link', { name: 'Log In' }).click()

  await test.step('forgotten', async () => {
    await type('Email', 'lia@example.test')
    // The address typed on the login form carries over, as none is entered before the reset is
    // asked for.
    await page.getByRole('link', { name: 'Forgot your password?' }).click()
    await press('Reset Password')
    // Two faults at once, an accented letter and a differing repetition, and both messages must
    // show together.
    await fill({ Code: '000000', 'New Password': 'café-123', 'Confirm New Password': 'other' })
    await update()
    await expect(page.getByText('Password must contain only Latin characters')).toBeVisible()
    await expect(page.getByText('Passwords do not match')).toBeVisible()
    // Only the passwords are corrected. The wrong code stays, so this try gets past the form's
    // checks and fails at the update.
    await fill({ 'New Password': 'Cafe-123', 'Confirm New Password': 'Cafe-123' })
    await update()
    await expect(page.getByText("Sorry, we're having trouble updating your password")).toBeVisible()
    await fill({ Code: '123456' })
    // The new password is in force, even if nobody says so.
    await lab.rule({ match: { operation: 'ConfirmForgotPassword' }, execute: true, drop: true, times: 1 })
    await update()
    await expect(page.getByText('Password updated')).toBeVisible()
  })

  await test.step('reset by the provider', async () => {
    await signIn('reset@example.test', 'Morsella-1')
    await expect(page.getByText('We’ve recently updated our website.')).toBeVisible()
    // The code has a gap and a trailing space, and must be accepted like that.
    await fill({ Code: '123 456 ', 'New Password': 'Fresh-12', 'Confirm New Password': 'Fresh-12' })
    await update()
    await expect(page.getByRole('button', { name: 'Log In' })).toBeVisible()
    await expect(field('Password')).toHaveValue('')
  })

  await test.step('replaced at its demand', async () => {
    await signIn('force@example.test', 'Morsella-1')
    // A wrong old password is refused first; afterwards that field alone is typed again.
    await fill({ 'Old Password': 'wrong-one', 'New Password': 'Forced-12', 'Confirm New Password': 'Forced-12' })
    await update()
    await expect(page.getByText('Incorrect username or password.')).toBeVisible()
    await fill({ 'Old Password': 'Morsella-1' })
    await update()
    await expect(page.getByText('Password changed successfully')).toBeVisible()
  })

  problems.length = 0
  await signIn('force@example.test', 'Forced-12')
  // Either screen proves the sign-in: the usual tabs, or the questions about a baby.
  await expect(page.getByRole('tab', { name: 'Today' }).or(page.getByText('Tell Us About Your Baby'))).toBeVisible()
})
