/*
 * Checks how an open question about a possible allergy affects the rest of the app. A reaction is
 * logged for peanut and later for egg; while the question is open, meals are held back, and
 * answering it ends the reminder. The steps run in order, since the second answers the question
 * that the first only closed.
 */
import { expect, test } from './support/test.ts'

test('a logged reaction is asked about once, and until it is answered nothing calls the allergen harmless', async ({
  page,
  see,
  press,
  signIn,
  worker: { lab },
  problems,
}) => {
  // A locator searches anew at each use, so this one serves all steps and pages.
  const question = page.getByRole('button', { name: 'Mark as possible allergy' })
  // Leaves the page right after saving, when the question is expected to appear.
  const logReaction = async (reaction: string) => {
    await press('Mark as tried')
    await press('Add allergic reactions')
    await page.getByRole('checkbox', { name: reaction }).click()
    await press('Add allergic reaction')
    await press('Save')
  }
  await signIn()
  await see('One More to Go!')

  await test.step('closing the question answers nothing: Today invites to no peanut', async () => {
    await page.goto('/foods/food-peanut')
    await press('Done')
    await logReaction('Widespread hives')
    await expect(question).toBeVisible()
    // Escape closes the question without an answer, so the reminder on Today must remain.
    await page.keyboard.press('Escape')
    await expect(question).toBeHidden()
    await page.goto('/')
    await expect(page.getByText('Reaction to: Peanut')).toBeVisible()
    const stew = page.getByText('Peanut and sweet potato stew')
    await expect(stew).toBeHidden()
    await page.getByRole('button', { name: 'View all' }).first().click()
    // Waits for another meal first; on a list still loading, the stew would be hidden anyway.
    await see('Root vegetable soup')
    await expect(stew).toBeHidden()
    await page.goto('/plan-shopping')
    await expect(page.getByRole('button', { name: /^Peanut .* Reaction/ }).first()).toBeVisible()
    await page.goto('/')
  })

  await test.step('a refused answer leaves the question open', async () => {
    await page.getByRole('link', { name: 'Decide how to go on' }).click()
    // The refusal applies once, so the same button goes through on the second click.
    await lab.rule({ match: { path: '/mark-allergen-reported/' }, status: 400, body: {}, times: 1 })
    await question.click()
    await expect(page.getByRole('alert')).toContainText("We couldn't save the reaction")
    problems.length = 0
    await question.click()
    await expect(page.getByText('Marked as a possible allergy: Peanut')).toBeVisible()
    await expect(page.getByText('Reaction to: Peanut')).toBeHidden()
  })

  await test.step('an allergen that the parent doesn’t mark is as it was', async () => {
    await page.goto('/foods/food-egg')
    await logReaction('Mild itching')
    await expect(question).toBeVisible()
    await page.goto('/skill/gK9kOOzDr5zYJ16M2L6op')
    await press('Review my meals')
    // As above, a meal that is shown proves the list has loaded before the pancakes are found
    // missing.
    await see('Pear oatmeal')
    await expect(page.getByText('Banana oat pancakes')).toBeHidden()
    await page.goto('/')
    await page.getByRole('link', { name: 'Decide how to go on' }).click()
    // The other possible answer: it also ends the reminder, but without marking egg as an allergy.
    await press("Don't mark as allergic")
    await expect(page.getByText('My Next Meals')).toBeVisible()
    await expect(page.getByText('Reaction to: Egg')).toBeHidden()
  })
})
