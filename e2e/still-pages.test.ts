/*
 * Measures a control while the data around it is held back, and again once that data shows. Equal
 * boxes mean that neither its place nor its size has changed. Delays of one second leave time for
 * the first measurement.
 */
import { expect, test } from './support/test.ts'

test('what a parent is about to press stays in place while a page loads, and the tab says what it is', async ({
  page,
  see,
  signIn,
  worker: { lab },
}) => {
  // So narrow that the message above the meals has three lines.
  await page.setViewportSize({ width: 360, height: 640 })
  await lab.rule({ match: { path: '/v2/babies/baby-mia/logs' }, delayMs: 1000 })
  await signIn()
  const meals = page.getByText('My Next Meals')
  // Has to be taken before the delayed logs bring the message above the meals.
  const before = await meals.boundingBox()
  await see('One More to Go!')
  expect(await meals.boundingBox()).toEqual(before)

  await lab.rule({ match: { path: '/v2/recipes/all' }, delayMs: 1000 })
  await lab.rule({ match: { operation: 'PageRecipe' }, delayMs: 1000 })
  await lab.rule({ match: { path: '/v2/food/food-walnut' }, delayMs: 1000 })
  for (const [address, name, button, end] of [
    ['/meals/recipe-egg-strips', 'Egg strips', 'Meal tracker', 'Foods in this recipe'],
    ['/foods/food-walnut', 'Walnut', 'Food tracker', 'Warning:'],
  ] as const) {
    await page.goto(address)
    const place = page.getByRole('button', { name: button })
    await expect(place).toBeVisible()
    // Proves that the page is still incomplete when the box is measured; otherwise both
    // measurements could be of the finished page.
    await expect(page.getByText(end)).toHaveCount(0)
    const before = await place.boundingBox()
    await expect(page.getByText(end).first()).toBeVisible()
    expect(await place.boundingBox()).toEqual(before)
    await expect(page).toHaveTitle(`${name} · Morsella`)
  }
})
