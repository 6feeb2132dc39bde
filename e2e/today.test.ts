/*
 * Goes through one day on the Today tab, each step starting from the card the last one left.
 * Failures are provoked on the way: a refusal, a lost answer, and finally services that answer
 * nothing but errors. The last step then relies on what the browser has stored.
 */
import { isStored } from './support/stored.ts'
import { expect, test } from './support/test.ts'

test('a parent goes through the day: a reaction, the last meal of a skill, and what comes next', async ({
  page,
  gone,
  press,
  see,
  signIn,
  problems,
  worker: { lab },
}) => {
  // Unlike the `button` fixture, this takes a string as a part of the name and doesn't ask whether
  // the button is in reach.
  const button = (name: string | RegExp) => page.getByRole('button', { name })
  /** Of the card in front. */
  const options = page.locator(':not([inert] *)[aria-label^="More actions"]')
  await signIn()
  await see('One More to Go!')

  await test.step('a refused report stays open and says so', async () => {
    await lab.rule({ match: { method: 'POST', path: '/report-allergen/' }, status: 500, times: 1 })
    await press('Baby had a reaction?')
    await press('Mark as possible allergy')
    await expect(page.getByRole('alert')).toContainText('We couldn')
    problems.length = 0
    await press("Don't mark as allergic")
    await gone('Mark as possible allergy')
  })

  await test.step('the last meal of a skill celebrates it, also when the answer gets lost', async () => {
    // The meal is recorded although the app gets no answer, and the celebration must come all the
    // same.
    await lab.rule({ match: { method: 'POST', path: '/done-recipe/' }, execute: true, drop: true, times: 1 })
    await options.click()
    await press('Mark as tried')
    await page.getByText('Continue to').click()
    await expect(page.getByText('One More to Go!')).toBeHidden()
    await gone('Do this later')
    problems.length = 0
  })

  await test.step('the next skill is introduced once', async () => {
    await options.click()
    await press('Mark as tried')
    await page.getByText('Continue to').click()
    await press('Do this later')
    await page.getByRole('tab', { name: 'Guides' }).click()
    // Leaving the tab and returning would bring the introduction back if its dismissal weren't
    // remembered.
    await page.getByRole('tab', { name: 'Today' }).click()
    await expect(button('Choose your foods')).toBeVisible()
    await gone('Do this later')
  })

  await test.step('what is known is there at once, also when nothing answers', async () => {
    // The skills have to be stored before the services fail, or the reload would find nothing to
    // show.
    await expect.poll(() => isStored(page, 'getCurrentSkills')).toBe(true)
    await lab.rule({ match: { path: '/^.v[23]./' }, status: 500 })
    await page.reload()
    await expect(page.getByText('My Next Meals')).toBeVisible()
    problems.length = 0
  })
})
