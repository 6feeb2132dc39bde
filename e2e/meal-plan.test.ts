/*
 * Covers the meal plan and the shopping list fed from it: planning the meals of a skill and
 * undoing that, buying four weeks of meals, leaving out foods that got a reaction mark, and the
 * change of week. The tests act through the page and then compare with the lab's stored state or
 * its recorded requests, because a message alone does not show what was saved. Changes made
 * straight in the lab play the part of something that happens elsewhere while the page is open.
 */
import type { Locator } from '@playwright/test'
import type { Lab } from './support/lab.ts'
import { logHives } from './support/logHives.ts'
import { expect, logIn, test } from './support/test.ts'

const FIRST_SKILL = '/skill/4VlJDsj5kt1WIr88UMYGQX'

/**
 * Returns a local date such as 2027-01-04. The Date constructor carries days over the end of a
 * month, so January 31 plus 1 becomes February 1. Noon keeps clear of the hours at which clocks
 * change, and reading local parts avoids the shift to another day that a UTC string can bring.
 */
const dayFromNow = (days: number) => {
  const now = new Date()
  const day = new Date(now.getFullYear(), now.getMonth(), now.getDate() + days, 12)
  return [day.getFullYear(), day.getMonth() + 1, day.getDate()].map((part) => String(part).padStart(2, '0')).join('-')
}

/**
 * Refuses one matching request with an empty body; pressing the same button again then succeeds.
 */
const refuseOnce = (lab: Lab, method: string, path: string) =>
  lab.rule({ match: { method, path }, status: 500, body: {}, times: 1 })

test('the meals of a new skill are planned from a day on, and taken back without harm to others', async ({
  page,
  press,
  signIn,
  worker: { lab },
  problems,
}) => {
  // Turns every stored entry into one string of date and recipe, so that whole plans can be
  // compared with a plain list.
  const planned = async () =>
    (await lab.state()).babies['baby-ines'].plan.map(
      ({ date, recipeId }: { date: string; recipeId: string }) => `${date} ${recipeId}`,
    )

  // A meal that the parent had planned before, put on tomorrow, inside the days about to be
  // filled. It has to survive every undo below.
  const own = { date: dayFromNow(1), recipeId: 'recipe-avocado-mash', addedAt: new Date().toISOString() }
  await lab.patchState({ babies: { 'baby-ines': { plan: [own] } } })
  await signIn('four@example.test')

  await page.goto(FIRST_SKILL)
  await press('Review my meals')
  await press('Continue to meal plan')
  await refuseOnce(lab, 'POST', '/meal-plan/')
  await press('Create meal plan')
  await expect(page.getByText('Oops! Something went wrong')).toBeVisible()
  problems.length = 0
  await press('Create meal plan')
  await expect(page.getByText('Confirm your meal plan')).toBeVisible()
  const meals = await planned()
  expect(meals).toHaveLength(10)
  // The first ten characters are the date. Sorted, they must run from today to nine days later
  // without gap or double, tomorrow included, where the parent's own meal already stood.
  expect(meals.map((meal: string) => meal.slice(0, 10)).sort()).toEqual(
    Array.from({ length: 10 }, (_, i) => dayFromNow(i)),
  )
  // Going back from the confirmation takes the new meals out again and leaves just the earlier
  // one.
  await press('Back')
  await expect.poll(planned).toEqual([`${own.date} ${own.recipeId}`])

  // Left before the answer has come.
  await lab.rule({ match: { method: 'POST', path: '/meal-plan/' }, delayMs: 1500, times: 1 })
  // Starts listening before the press, or the answer could pass unnoticed. The page is left while
  // the request is under way, and the plan is compared only after the answer, when the late meals
  // have to be taken back as well.
  const answered = page.waitForResponse(
    (answer) => answer.request().method() === 'POST' && /meal-plan/.test(answer.url()),
  )
  await press('Create meal plan')
  await press('Back')
  await answered
  await expect.poll(planned).toEqual([`${own.date} ${own.recipeId}`])

  // Creating and confirming once more shows that two undone plans don't stand in the way of a
  // third.
  await press('Continue to meal plan')
  await press('Create meal plan')
  await press('Confirm meal plan')
  await expect(page.getByText('Add to List')).toBeVisible()
})

test('a month of meals is shopped for: amounts, ticks and what the family adds', async ({
  page,
  press,
  signIn,
  worker: { lab },
  problems,
}) => {
  const mia = async () => (await lab.state()).babies['baby-mia']
  const boxes = page.getByRole('checkbox')
  // The label serves as the name of a line, because the order of the boxes changes when one is
  // ticked.
  const nameOf = async (box: Locator) => (await box.getAttribute('aria-label')) ?? ''
  await signIn()

  await test.step('four weeks are sent to the list at once', async () => {
    await press('Plan')
    await press('Add to List')
    await press(/^Add to shopping list/)
    await expect(page.getByText(/foods added to shopping list/)).toBeVisible()
  })

  await test.step('an amount is saved as it was typed, also after a refusal', async () => {
    const name = await nameOf(boxes.first())
    await press(new RegExp(`^${name}`))
    await page.getByLabel('Quantity').fill('1 1/2')
    await press(/^Unit/)
    await page.getByRole('radio', { name: 'cups' }).click()
    // The first save is refused and the form stays open, so the second press sends the same amount
    // without typing it again.
    await refuseOnce(lab, 'PUT', '/shopping-list/')
    await press('Save')
    await expect(page.getByText('Failed to update item. Please try again.')).toBeVisible()
    problems.length = 0
    await press('Save')
    await expect(page.getByText('1 1/2 cups')).toBeVisible()
  })

  // Read before the tick moves the line to the end; the last step looks for this name after the
  // restart and the new login.
  const ticked = await nameOf(boxes.first())
  await test.step('what is ticked goes to the end, and two lines are deleted', async () => {
    await boxes.first().click()
    await expect(page.getByText('Checked Items', { exact: true })).toBeVisible()
    // Taken from the stored list, so the check at the end shows that exactly two entries left it,
    // not just the screen.
    const before = (await mia()).shopping.length
    await press('Delete Items')
    await boxes.nth(1).click()
    await boxes.nth(2).click()
    await press('Delete (2 foods)')
    await press('Delete')
    await expect(page.getByText('Successfully deleted 2 items')).toBeVisible()
    expect((await mia()).shopping).toHaveLength(before - 2)
  })

  await test.step('something of one’s own is added once, though the answer gets lost', async () => {
    await press('Add foods or meals')
    await press('Write the name of the new food')
    await page.getByRole('textbox', { name: 'Write the name of the new food' }).fill('Wipes')
    await page.keyboard.press('Enter')
    await press('Confirm selection (1 items)')
    // The entry is stored but its answer dropped. The success message must still appear, and the
    // count below must be 1, not 2.
    await lab.rule({ match: { method: 'POST', path: '/add-meals-foods/' }, execute: true, drop: true, times: 1 })
    await press('Add foods')
    await expect(page.getByText('1 food added to shopping list')).toBeVisible()
    problems.length = 0
    const wipes = (await mia()).shopping.filter(({ title }: { title?: string }) => title === 'Wipes')
    expect(wipes).toHaveLength(1)
  })

  await test.step('the ticks outlast a restart and signing out', async () => {
    // Matches the whole name, since another line could contain it as a part.
    const tick = page.getByRole('checkbox', { name: ticked, exact: true })
    await page.reload()
    await expect(tick).toBeChecked()
    // Leaves the list and signs out through the profile; after the new login the tick has to come
    // from what was stored for the account.
    await press('Back')
    await press(/^Mia/)
    await press('Sign Out')
    await page.getByRole('link', { name: 'Log In' }).click()
    await logIn(page)
    await press('Shop')
    await expect(tick).toBeChecked()
  })
})

test('what got a mark after it was chosen is neither bought nor planned, what a parent chooses in spite of it is', async ({
  page,
  press,
  signIn,
  worker: { lab },
}) => {
  // Gives the body of the latest purchase request as text, so a recipe or food can be looked for
  // without knowing its place in the structure.
  const lastBought = async () => {
    const requests = (await lab.requests()).filter(({ path }) => path.endsWith('/add-meals-foods'))
    return JSON.stringify(requests.at(-1)?.body)
  }
  await signIn()
  await press('Plan')
  await press('Add to List')
  // Waits until the button shows a number of meals, so the choice is made before the peanut gets
  // its mark.
  await expect(page.getByRole('button', { name: /^Add to shopping list \(\d+ meals\)/ })).toBeVisible()
  await logHives(lab, 'baby-mia', 'food-peanut')
  // What has just been asked for holds for a moment.
  await page.waitForTimeout(3000)
  await press(/^Add to shopping list/)
  await expect(page.getByText(/^Left out because of a possible reaction: Peanut/)).toBeVisible()
  await expect(page.getByText(/foods added to shopping list/)).toBeVisible()
  // The other meals are still bought; an empty request would satisfy the line after this one
  // alone.
  expect(await lastBought()).toContain('recipe-pear-oatmeal')
  expect(await lastBought()).not.toContain('peanut')

  await page.getByRole('tab', { name: 'Meal Plan' }).click()
  await press('Add to List')
  await press(/^Add to shopping list/)
  // The same weeks a second time add nothing, as their foods have been sent already and the marked
  // ones stay out.
  await expect(page.getByText('0 food added to shopping list')).toBeVisible()

  await press('Add foods or meals')
  await page.getByRole('searchbox').fill('Peanut butter')
  await page.getByRole('checkbox', { name: /Peanut butter oatmeal/ }).click()
  await press('Confirm selection (1 items)')
  // Picking the marked food's meal by hand counts as a decision, so this time it is sent.
  await expect.poll(lastBought).toContain('recipe-peanut-oatmeal')
  await expect(page.getByRole('button', { name: 'Add foods or meals' })).toBeVisible()

  await page.goto('/meals/recipe-egg-strips')
  await press('More actions')
  await press('Add to meal plan')
  // Takes the first free day; the mark on egg follows only after this choice.
  await page.getByRole('checkbox', { checked: false }).first().click()
  await logHives(lab, 'baby-mia', 'food-egg')
  await page.waitForTimeout(3000)
  await press('Add to meal plan')
  await expect(page.getByText('Left out because of a possible reaction: Egg strips')).toBeVisible()
  // The first press left the meal out and said why. Pressing again with that knowledge plans it.
  await press('Add to meal plan')
  await expect(page.getByText('Added to meal plan')).toBeVisible()
})

test('a plan that is left open over a Sunday shows the new week on Monday', async ({ page, press, see, signIn }) => {
  // Months count from 0, so this is Sunday, January 3, 2027, at 21:00. The clock is installed
  // before the sign-in so that the app runs on it from its first page.
  await page.clock.install({ time: new Date(2027, 0, 3, 21) })
  await signIn()
  await press('Plan')
  await see('Dec 28 - Jan 3')
  // Twelve hours on it is Monday, 09:00. The focus event sent next stands for the parent coming
  // back to the window.
  await page.clock.fastForward('12:00:00')
  await page.evaluate(() => window.dispatchEvent(new Event('focus')))
  await see('Jan 4 - Jan 10')
  // Next has to count from the new week; counted from the old one it would show January 4 to 10
  // again.
  await press('Next')
  await see('Jan 11 - Jan 17')
})
