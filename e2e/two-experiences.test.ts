/*
 * Follows one family in which Mia has a meal plan and Leo the older path of stages, and checks
 * that neither baby's pages, logs or allergies leak into the other's. The single test runs in
 * steps that share one session, ending with Leo moved to the new version and back. What the page
 * claims about notes is checked against the state of the lab.
 */
import { expect, test } from './support/test.ts'

test('a family with a baby on each experience: each keeps its own, also over a move to the current one and back', async ({
  page,
  press,
  button,
  signIn,
  problems,
  worker: { lab },
}) => {
  const tab = (name: string) => page.getByRole('tab', { name, exact: true })
  const notes = async (baby: string) =>
    (await lab.state()).babies[baby].foodLogs.map(({ notes: note }: { notes: string }) => note)
  // The move is made by hand here.
  await lab.rule({ match: { path: '/v3/tastara-migration/eligibility' }, patch: { shouldShowCTA: false } })

  /** Above a food or a meal. Not by the mouse: a baby that the row is scrolled to is chosen already. */
  const changeTo = async (name: RegExp) => {
    await page.getByRole('link', { name: 'Your babies' }).click()
    await button(name).dispatchEvent('click')
  }

  await signIn()

  await test.step('a meal of one baby’s plan is none of the other’s path, and the way back doesn’t lead to that plan', async () => {
    await press('Plan')
    await press(/^Banana spears/)
    await changeTo(/^Leo/)
    await expect(button('Log Meal')).toBeVisible()
    await press('Back')
    await expect(page.getByRole('heading', { name: 'Finger foods' })).toBeVisible()
  })

  await test.step('what is refused for one finds the parent with the other, and goes to the first', async () => {
    await page.goto('/foods/food-banana')
    await page.getByRole('dialog', { name: 'Tour' }).getByRole('button', { name: 'Close' }).click()
    await press('Log Food')
    await page.getByRole('textbox', { name: 'Add notes' }).fill('Leo’s half')
    const log = { method: 'POST', path: '/babies/baby-leo/logs' }
    // The three seconds leave time to go back and change to Mia before the refusal arrives. As the
    // rule is used up after one request, the second Save goes through.
    await lab.rule({ match: log, delayMs: 3000, status: 500, times: 1 })
    await press('Save')
    await press('Back')
    await changeTo(/^Mia/)
    await expect(button('Mark as tried')).toBeVisible()
    await press('Go back to it')
    await press('Save')
    await expect(page.getByText('Notes: Leo’s half')).toBeVisible()
    // Looks at the stored logs of both babies, since a note saved to the wrong one could still
    // look right on the page.
    expect(await notes('baby-leo')).toContain('Leo’s half')
    expect(await notes('baby-mia')).not.toContain('Leo’s half')
  })

  await test.step('an allergy that was marked after the move shows after the way back', async () => {
    await page.goto('/')
    await press("See what's new")
    await press('Switch to the new version')
    await expect(button('Choose first foods')).toBeVisible()
    await page.goto('/foods/food-peanut')
    await press('More actions')
    await press('Baby had an allergic reaction?')
    await press('Mark as possible allergy')
    await page.getByRole('dialog').getByRole('button', { name: 'Mark as possible allergy' }).click()
    await expect(page.getByText('Marked as a possible allergy')).toBeVisible()
    await press('Back')
    await press(/^Leo/)
    await page.getByRole('link', { name: 'Version: New' }).click()
    await press('Go back to the old version')
    await expect(page.getByRole('heading', { name: 'Finger foods' })).toBeVisible()
    await tab('Foods').click()
    // The notice about ages may lie over it already.
    await expect(page.getByRole('button', { name: /^Allergic.*Peanut/ })).toBeVisible()
  })
  problems.length = 0
})
