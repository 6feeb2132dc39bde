/*
 * Follows logs from the form to the stored result: the first test saves, corrects and deletes a
 * single food log, the second logs a meal with a changed choice of foods. Failures come from lab
 * rules that last for one request, so the next attempt gets through. In the first test the steps
 * pass the same log on, and its note text is how each step finds it.
 */
import { expect, test } from './support/test.ts'

test('a parent logs a food from its page, corrects the log and deletes it', async ({
  page,
  button,
  press,
  signIn,
  problems,
  worker: { lab },
}) => {
  const note = page.getByRole('textbox', { name: 'How did baby respond?' })
  const log = { method: 'POST', path: '/babies/baby-mia/logs' }
  await signIn()
  await page.goto('/foods/food-egg')
  await press('Done')

  await test.step('what was typed stays until the service has it, and is there once', async () => {
    await press('Mark as tried')
    await note.fill('Ate half')
    await lab.rule({ match: log, status: 500, times: 1 })
    await press('Save')
    await expect(page.getByText("Sorry, we're having trouble")).toBeVisible()
    await expect(note).toHaveValue('Ate half')
    // Here the service carries the request out but its answer is lost. The entry is then stored
    // although the app has not heard so, and sending it again must not make a second one.
    await lab.rule({ match: log, execute: true, drop: true, times: 1 })
    await press('Save')
    await expect(page.getByText('Food added')).toBeVisible()
    // Both failures were provoked, so what they left in the list is dropped before the test goes
    // on.
    problems.length = 0
    await press('Food tracker')
    await expect(page.getByText('Ate half')).toHaveCount(1)
  })

  await test.step('the way to the reactions and back keeps the correction', async () => {
    // Opening the entry from the tracker edits the stored log; the reactions are then chosen on
    // the way and must come back together with the unsaved text.
    await page.getByText('Ate half').click()
    await note.fill('Ate half, then a rash')
    await press('Add allergic reactions')
    await page.getByRole('checkbox', { name: 'Mild itching' }).click()
    await press('Add allergic reaction')
    await expect(note).toHaveValue('Ate half, then a rash')
    await press('Save')
    // The message of the first save leads to the tracker, that of the correction to the food's logs.
    await expect(page.getByText('Changes saved')).toBeVisible()
    await expect(page.getByText('Food added')).toBeHidden()
    await expect(button('Mark as possible allergy')).toBeVisible()
    await press('Go to Tracker')
    await expect(page.getByText('Allergic reaction: Mild itching')).toBeVisible()
  })

  await press('Select foods')
  // The checkbox is found by the corrected note, which proves that the correction was stored.
  await page.getByRole('checkbox', { name: 'then a rash' }).click()
  await press('Delete')
  await press("Don't mark as allergic")
  await expect(page.getByText('Food log deleted successfully')).toBeVisible()
  // Counts matches instead of testing visibility, so not even a hidden button may remain.
  await expect(page.getByRole('button', { name: 'Mark as possible allergy' })).toHaveCount(0)
  await expect(page.getByText('then a rash')).toBeHidden()
})

test('a meal is logged with the foods that were eaten, and filed in a list made on the way', async ({
  page,
  type,
  press,
  signIn,
  worker: { lab },
}) => {
  const food = (name: string) => page.getByRole('checkbox', { name })
  await signIn()
  await page.goto('/meals/recipe-egg-strips')
  await press('Mark as tried')
  // The oil is ticked beforehand, so this click takes it out.
  await food('Olive oil').click()
  await press('Add other food')
  await press('Write the name of the new food')
  await type(page.getByRole('textbox'), 'Soup')
  await page.keyboard.press('Enter')
  await press('Confirm selection (1 food)')
  await expect(food('Soup')).toBeChecked()
  await expect(food('Olive oil')).not.toBeChecked()

  await press('Next')
  await press('Add to list')
  await press('Create new list')
  await type(page.getByRole('textbox'), 'Quick lunches')
  await press('Add new list')
  await press('Done')
  await press('Save')
  await expect(page.getByText('2 foods added')).toBeVisible()
  await expect(page.getByText('Meal saved to Quick lunches')).toBeVisible()
  const sent = (await lab.requests()).find(({ path }) => path.endsWith('/log-customized'))
  // Extra fields are allowed, but the array must have exactly these two entries in this order: a
  // request that still held the oil would fail.
  expect(sent?.body).toMatchObject({ customFoodIds: [{ title: 'Egg' }, { title: 'Soup' }] })
})
