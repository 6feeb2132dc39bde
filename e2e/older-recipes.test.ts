/*
 * Follows a parent through the meals of the older path: search, lists, favorites and logging, and
 * then the same things after the app is loaded anew. The steps share one page and one baby, and
 * depend on their order: the list renamed to Winter and the favorite Egg strips are looked up
 * again at the end. What the service stored is read from the lab, since the page alone can't show
 * a meal logged twice.
 */
import { expect, test } from './support/test.ts'

test('on the older path a parent finds a meal, keeps it in a list, cooks it, and finds it again after a restart', async ({
  page,
  press,
  button,
  signIn,
  problems,
  worker: { lab },
}) => {
  const tab = (name: string) => page.getByRole('tab', { name, exact: true })
  const field = page.getByPlaceholder('Search meals')
  const ada = async () => (await lab.state()).babies['baby-ada']
  const lists = '/v2/recipes/baby-ada/lists'

  await signIn('older@example.test')
  await press('I would rather do this later')
  await tab('Meals').click()
  for (const step of ['Next', 'Next', 'Done']) await press(step)

  await test.step('the field says what the list was searched for', async () => {
    await field.fill('soup')
    await field.press('Enter')
    await expect(tab('All Meals')).toHaveAttribute('aria-selected', 'true')
    await expect(button(/^Root vegetable soup/)).toBeVisible()
    await press('Sort & Filters')
    await page.getByText('Alphabetical (A-Z)').click()
    await press('Apply filters')
    await expect(button(/^Avocado mash/)).toBeVisible()
    // Avocado mash doesn't answer to "soup", so the list is no longer that search and the field
    // must not claim it is.
    await expect(field).toHaveValue('')
  })

  await test.step('a refused list is made once its name is sent again, and keeps what was filed when it is renamed', async () => {
    await tab('My Meals').click()
    await tab('Lists').click()
    await press('New List')
    await page.getByPlaceholder('List Name').fill('Soups')
    await lab.rule({ match: { method: 'POST', path: lists }, status: 500, times: 1 })
    await press('Add New List')
    await press('Try again')
    await press('Edit Soups')
    await page.getByPlaceholder('List Name').fill('Winter')
    // The service gave the list its id, and the patch below has to name the same one.
    const [{ listId }] = (await ada()).recipeLists
    const recipeIds = ['recipe-root-soup', 'recipe-egg-strips']
    // Files two recipes behind the app's back while the edit form is open. A save that sent the
    // app's own, still empty, idea of the list would wipe them out.
    await lab.patchState({ babies: { 'baby-ada': { recipeLists: [{ listId, listTitle: 'Soups', recipeIds }] } } })
    await press('Save List')
    await expect.poll(async () => (await ada()).recipeLists).toMatchObject([{ listTitle: 'Winter', recipeIds }])
    await press(/^Winter/)
    await press('Remove Egg strips')
    await expect.poll(async () => (await ada()).recipeLists[0].recipeIds).toHaveLength(1)
  })

  await test.step('a lost answer logs no meal twice', async () => {
    await tab('Ideas').click()
    await field.fill('egg strips')
    await field.press('Enter')
    await press(/^Egg strips/)
    await press('Add Egg strips to favorites')
    const before = (await ada()).mealLogs.length
    // The lab carries the request out but drops the answer, so the app can't tell whether the meal
    // was logged. A blind second try would make two logs.
    await lab.rule({ match: { method: 'POST', path: /log-recipe$/.toString() }, execute: true, drop: true, times: 1 })
    await press('Log Meal')
    await expect(page.getByText('2 Ingredients logged!')).toBeVisible()
    expect((await ada()).mealLogs).toHaveLength(before + 1)
  })

  await test.step('nor does who presses again before they see that it is logged', async () => {
    // The message of the step before has to go first, or the wait for the next one would be met by
    // it.
    await expect(page.getByText('2 Ingredients logged!')).toBeHidden()
    const before = (await ada()).mealLogs.length
    // The clicks are made inside the page, 700 ms apart, so the runner's own waiting for a ready
    // button can't hold back the second.
    await button('Log Meal').evaluate(async (element) => {
      for (const press of [1, 2]) {
        if (press > 1) await new Promise((resolve) => setTimeout(resolve, 700))
        ;(element as HTMLElement).click()
      }
    })
    await expect(page.getByText('2 Ingredients logged!')).toBeVisible()
    // Gives a surplus second log time to arrive before the count.
    await page.waitForTimeout(500)
    expect((await ada()).mealLogs).toHaveLength(before + 1)
  })

  await page.goto('/meals')
  await tab('My Meals').click()
  await expect(button(/^Egg strips/)).toBeVisible()
  await tab('Lists').click()
  await press('Delete Winter')
  await press('Delete')
  await expect(page.getByText('Winter')).toBeHidden()
  problems.length = 0
})
