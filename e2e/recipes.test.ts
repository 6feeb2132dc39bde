/*
 * Follows one recipe, Egg strips, from the search through a list, the meal plan and the
 * favourites. The steps share the open recipe page, so their order counts: each ends with its menu
 * or sheet out of the way. A rule makes the first try fail in each of the three writes. After a
 * full load of the meals page, the favourite and the list must still be there.
 */
import { expect, test } from './support/test.ts'

test('a parent finds a meal, reads it, keeps and plans it, and finds all of it again after a restart', async ({
  page,
  press,
  signIn,
  problems,
  worker: { lab },
}) => {
  const tab = (name: string) => page.getByRole('tab', { name })
  const title = page.getByRole('heading', { name: 'Egg strips' }).last()
  // Opens the menu anew for each action, so it must be called while no sheet covers the recipe.
  const act = async (name: string) => {
    await press('More actions')
    await press(name)
  }
  await signIn()
  await tab('Meals').click()

  await test.step('the filters narrow what was searched for', async () => {
    await page.getByPlaceholder('Search meals').fill('egg')
    await page.keyboard.press('Enter')
    // Waits until the search has moved the selection away from Ideas, so that the results are
    // looked at and not the starting tab.
    await expect(page.getByRole('tab', { name: 'Ideas', selected: false })).toBeVisible()
    await expect(page.getByText('Egg toast')).toBeVisible()
    await page.getByRole('button', { name: 'Filters' }).first().click()
    await press('Select Exclude Allergens')
    await page.getByRole('checkbox', { name: 'Wheat' }).click()
    await press('Apply filters')
    await press('Apply filters')
    await expect(page.getByText('Egg toast')).toBeHidden()
    await press(/^Egg strips/)
    await expect(title).toBeVisible()
    await tab('Directions').click()
    await expect(page.getByText('Beat the egg with a fork')).toBeVisible()
  })

  await test.step('a refused list keeps its name, and holds the meal once it is made', async () => {
    await act('Add to list')
    await press('Create new list')
    await page.getByPlaceholder('List name').fill('Sunday')
    await lab.rule({ match: { method: 'POST', path: '/v2/recipes/baby-mia/lists' }, status: 500, times: 1 })
    await press('Add New List')
    await expect(page.getByText('Oops! Something went wrong')).toBeVisible()
    // The name isn't typed again: the list "Sunday" can only come about if the form kept it after
    // the refusal.
    await press('Add New List')
    await expect(page.getByRole('checkbox', { name: 'Sunday' })).toBeChecked()
    await press('Add to list')
  })

  await test.step('three days of a later week are planned in one go, and a lost answer plans none twice', async () => {
    await act('Add to meal plan')
    for (let week = 0; week < 3; week += 1) await press('Next')
    const free = page.getByRole('checkbox', { checked: false })
    // The locator is looked up anew for each click. A ticked day no longer counts as unchecked, so
    // `first()` moves on to the next free one and three different days get ticked.
    for (let day = 0; day < 3; day += 1) await free.first().click()
    const plan = { method: 'POST', path: '/v3/babies/baby-mia/meal-plan' }
    // The services carry the request out but the answer is lost, so the app has to find out that
    // the meals are already planned.
    await lab.rule({ match: plan, times: 1, execute: true, drop: true })
    await press('Add to meal plan')
    await expect(page.getByText('Added to meal plan')).toBeVisible()
    await act('Add to meal plan')
    for (let week = 0; week < 3; week += 1) await press('Next')
    // The same three presses lead back to the same week, where exactly the three chosen days must
    // be ticked.
    await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(3)
    await page.keyboard.press('Escape')
  })

  await test.step('a refused favourite is no favourite', async () => {
    const favourite = { method: 'POST', path: '/v2/recipes/baby-mia/favourites' }
    await lab.rule({ match: favourite, status: 500, times: 1 })
    await act('Add to Favorites')
    await expect(page.getByText('An error occurred')).toBeVisible()
    await act('Add to Favorites')
    await expect(page.getByText('Added to Favorites')).toBeVisible()
  })

  // Loads the app anew, so nothing below can come from the memory of the earlier page.
  await page.goto('/meals')
  await tab('Favorites').click()
  await expect(page.getByRole('button', { name: /^Egg strips/ })).toBeVisible()
  await tab('Lists').click()
  await page.getByRole('heading', { name: 'Sunday' }).scrollIntoViewIfNeeded()
  await press('Delete Sunday')
  await page.getByRole('dialog').getByRole('button', { name: 'Delete' }).click()
  await expect(page.getByRole('heading', { name: 'Sunday' })).toBeHidden()
  problems.length = 0
})
