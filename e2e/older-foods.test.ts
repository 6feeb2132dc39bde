/*
 * Takes an account on the older path through the food pages: notice and tour, tried state,
 * favorites, and the facts and suggestions of a food. The steps run on one page in this order, and
 * the first leaves a rule in force that the second lifts.
 */
import { expect, test } from './support/test.ts'

test('on the older path a parent looks a food up, keeps it, and goes on to others', async ({
  page,
  button,
  press,
  signIn,
  worker: { lab },
  problems,
}) => {
  const refused = page.getByText('Something went wrong')
  const ada = async () => (await lab.state()).babies['baby-ada']

  await test.step('the notice about ages comes before the tour, whose every step is in sight', async () => {
    // A small phone screen, on which the targets of the tour would not all fit without scrolling;
    // the checks for the viewport below depend on it.
    await page.setViewportSize({ width: 360, height: 640 })
    // Has no limit of uses, so the logs stay unknown until the rules are cleared in the next step.
    await lab.rule({ match: { method: 'GET', path: '/v2/babies/baby-ada/logs' }, status: 500 })
    await signIn('older@example.test')
    await press('I would rather do this later')
    await page.getByRole('tab', { name: 'Foods' }).click()
    await expect(page.getByText('Some foods are not safe')).toBeVisible()
    // The tour must wait until the notice is closed.
    await expect(page.getByRole('dialog', { name: 'Tour' })).toBeHidden()
    await press('Close')
    await press('Done')
    const field = page.getByPlaceholder('Food name')
    await field.fill('plu')
    await press('Clear')
    await expect(field).toHaveValue('')
    await press(/^Banana/)
    await expect(page.getByRole('tab', { name: 'How to Serve' })).toBeInViewport()
    await press('Next')
    await expect(button('Add Banana to favorites')).toBeInViewport()
    await press('Next')
    await expect(button('Log Food')).toBeInViewport()
    await press('Done')
  })

  await test.step('as long as nobody knows its logs, a food is neither tried nor untried', async () => {
    await expect(button('Try Later')).toBeVisible()
    await expect(page.getByText(/Tried$/)).toBeHidden()
    // From here the logs can be had, and the count has to appear without a reload.
    await lab.clearRules()
    await expect(page.getByText(/^\d+x Tried$/)).toBeVisible()
    problems.length = 0
  })

  await test.step('a refused mark goes back and says so', async () => {
    // Matches any POST, so the next write is refused whatever its path.
    await lab.rule({ match: { method: 'POST' }, status: 500, times: 1 })
    await press('Add Banana to favorites')
    await expect(refused).toBeVisible()
    // Finding the button under its old name shows that the refused mark was taken back; this press
    // is the one that gets stored.
    await press('Add Banana to favorites')
    await press('Try Later')
    await expect.poll(async () => (await ada()).laterFoods).toContain('food-banana')
    expect((await ada()).favouriteFoods).toContain('food-banana')
    problems.length = 0
  })

  await test.step('the facts of a food come with its page, once that can be had; where no meals are made of a food, others follow', async () => {
    await lab.rule({ match: { path: '/v2/food/food-flaxseed' }, status: 500 })
    await page.goto('/foods/food-flaxseed')
    await expect(button('Refresh')).toBeVisible()
    await expect(page.getByText('Common Allergen', { exact: true })).toBeHidden()
    await lab.clearRules()
    await expect(page.getByText('Common Allergen', { exact: true })).toBeVisible()
    // Takes the buttons that follow the heading in document order, so the first is the first
    // suggestion.
    const others = page.getByText('More Foods From our Database').locator('xpath=following::button')
    const name = await others.first().innerText()
    await others.first().click()
    await expect(page.getByRole('heading', { name }).last()).toBeVisible()
    await press('Close')
    // Opening and closing a suggestion must not shuffle the list.
    await expect(others.first()).toHaveText(name)
    problems.length = 0
  })
})
