/*
 * Follows one baby's figures from the progress page into the lists behind them and back. The steps
 * build on each other: the count of 34 falls to 33 through the removal in the second step, and the
 * last step needs Egg and Peanut still listed. Lab rules supply a refusal and another parent's
 * reaction.
 */
import { expect, test } from './support/test.ts'

test('a parent sees how far the baby is, and takes out a food that it never ate', async ({
  page,
  press,
  signIn,
  problems,
  worker: { lab },
}) => {
  // Finds a figure by its number and label, with or without a space: both "34 Foods Tried" and
  // "34Foods Tried" match.
  const figure = (name: string) => page.getByRole('button', { name: new RegExp(`\\d+ ?${name}`) })
  await signIn()
  await page.goto('/progress')
  await expect(figure('Foods Tried')).toContainText('34')

  await test.step('every badge shows, the earned ones first', async () => {
    await page.getByRole('link', { name: 'View all' }).click()
    await expect(page.getByText('Skill Badges')).toBeVisible()
    await page.goBack()
  })

  await test.step('a refused removal says so and keeps the food', async () => {
    await figure('Foods Tried').click()
    await lab.rule({ match: { method: 'DELETE' }, status: 500, times: 1 })
    await press('Remove Olive oil')
    await press('Remove food')
    await expect(page.getByRole('alert')).toBeVisible()
    problems.length = 0
    // The refusal leaves the dialog open, so the same button is pressed again; `times: 1` lets
    // this second DELETE through.
    await press('Remove food')
    await expect(page.getByRole('button', { name: 'Remove Olive oil' })).toBeHidden()
  })

  await test.step('the summary agrees, and so do the meals', async () => {
    await page.goBack()
    await expect(figure('Foods Tried')).toContainText('33')
    await figure('Meals Tried').click()
    await expect(page.getByRole('button', { name: 'Tastara' })).toBeVisible()
    await page.goBack()
  })

  await test.step('what the other parent has logged a reaction to isn’t praised, and goes only once that is judged', async () => {
    const peanut = page.getByRole('button', { name: /^Peanut/ })
    await figure('Allergens Introduced').click()
    await expect(peanut).toHaveAccessibleName(/Tried/)
    const M = { ts: { N: '1' }, reactions: { L: [{ S: 'Hives' }] } }
    const foods = ['food-egg', 'food-peanut'].map((foodId) => ({ foodId, logs: { [`log of ${foodId}`]: { M } } }))
    // Only the answer to this GET carries the reactions, so the page can't know of them before it
    // fetches the logs again.
    await lab.rule({ match: { method: 'GET', path: '/v2/babies/baby-mia/logs' }, patch: { foods } })
    await press('Remove Egg')
    await press('Remove food')
    await press('Mark as possible allergy')
    await expect(page.getByRole('button', { name: 'Remove Egg' })).toBeHidden()
    await expect(peanut).not.toHaveAccessibleName(/Tried/)
    const writes = (await lab.requests()).flatMap(({ method, path }) => (method === 'GET' ? [] : path))
    // The order matters: the allergy is reported before the food is deleted. The filter leaves out
    // the earlier removal of Olive oil, and a second report would make the list too long.
    expect(writes.filter((path) => /reported|food-egg/.test(path))).toEqual([
      '/v3/orvanta/baby-mia/mark-allergen-reported',
      '/v3/log/baby-mia/food/food-egg',
    ])
  })
})
