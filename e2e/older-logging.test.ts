/*
 * Plays a parent on the older path who logs foods for baby-ada in the browser, while a lab service
 * holds the stored logs and refuses chosen requests. Both tests read foodLogs back from the lab,
 * so they check what was stored as well as what the page says. The steps of the first test build
 * on each other: the Egg log and its note from the first step are what the second one corrects.
 */
import { expect, test } from './support/test.ts'

test('on the older path a parent logs what was eaten yesterday, and sets a log of a food right', async ({
  page,
  gone,
  press,
  button,
  signIn,
  worker: { lab },
  problems,
}) => {
  const logs = async () => (await lab.state()).babies['baby-ada'].foodLogs
  const closeTour = () => page.getByRole('dialog').getByRole('button', { name: 'Close' }).click()
  const yesterday = new Date(Date.now() - 24 * 60 * 60 * 1000)

  await test.step('foods and one of their own for a past day; what a refused save has stored is not sent again', async () => {
    await signIn('older@example.test')
    await press('I would rather do this later')
    await press('Tracker')
    await closeTour()
    await press('New Log')
    await press('Foods')
    // The calendar opens on the current month. On March 1, yesterday lies in February, so it has
    // to be turned back one page before the day can be pressed.
    if (yesterday.getMonth() !== new Date().getMonth()) await press('Previous month')
    await press(yesterday.toLocaleDateString('en-US', { dateStyle: 'long' }))
    await press('Select Day')
    await page.getByRole('checkbox', { name: 'Egg' }).click()
    await press('Add other food')
    await page.getByLabel('Add the name of the new food').fill('Grandma’s soup')
    await page.keyboard.press('Enter')
    await press('Confirm selection (2 items)')
    await button('Add Note').first().click()
    await page.getByPlaceholder('Write a note').fill('Two spoons')

    // The list keeps what was ticked, and the preview what was written.
    await press('Back')
    await expect(page.getByRole('checkbox', { name: 'Egg' })).toBeChecked()
    await press('Confirm selection (2 items)')
    await expect(page.getByText('Two spoons', { exact: true })).toBeVisible()

    const before = (await logs()).length
    // Two foods mean two POSTs: after: 1 lets the first one through, and times: 1 refuses the
    // second and nothing later.
    await lab.rule({ match: { method: 'POST', path: '/v2/babies/baby-ada/logs' }, after: 1, times: 1, status: 500 })
    await press('Save')
    // Egg was stored, so it has left the selection and the second Save has one food to send.
    await gone('Remove Egg')
    await press('Save')
    await press('Got it')
    await expect(page.getByText('Foods Tried Today')).toBeVisible()
    // One log came from each Save. Had Egg been sent again, there would be three more than before.
    expect(await logs()).toHaveLength(before + 2)
    // The refusal was provoked, so what it left here must not count against the test. The array is
    // emptied in place because the fixture hands out a reference to it.
    problems.length = 0
  })
  await test.step('the short form, the summary and the correction agree; a refused correction keeps what was typed', async () => {
    await page.getByRole('tab', { name: 'Foods' }).click()
    await closeTour()
    await press('Done')
    await page.getByText('Egg', { exact: true }).first().click()
    await closeTour()
    await press('Log Food')
    await press('Save')
    await expect(page.getByText('Notes: Two spoons')).toBeVisible()
    await expect(button('No notes')).toBeVisible()

    await page.getByText('Notes: Two spoons').click()
    await page.getByPlaceholder('Start typing...').fill('Three spoons')
    await lab.rule({ match: { method: 'PUT' }, times: 1, status: 500 })
    await press('Update')
    await expect(page.getByText(/trouble updating your tracker item/)).toBeVisible()
    await press('Update')
    // The text isn't typed again after the refusal, so it can come only from the form that kept
    // it.
    await expect(page.getByText('Notes: Three spoons')).toBeVisible()

    await press('No notes')
    await press('Delete')
    await press('Confirm')
    await gone('No notes')
    await press('Close')
    // Egg had two logs, one with a note and one without. With the second deleted, one try is left.
    await expect(button('1x Tried')).toBeVisible()
    problems.length = 0
  })
})

test('a first log asks its questions; "No" takes back what was picked, and a refusal finds a parent who has left', async ({
  page,
  press,
  button,
  signIn,
  worker: { lab },
  problems,
}) => {
  const logs = async () => (await lab.state()).babies['baby-ada'].foodLogs
  const closeTour = () => page.getByRole('dialog').getByRole('button', { name: 'Close' }).click()
  await signIn('older@example.test')
  await press('I would rather do this later')
  await page.getByRole('tab', { name: 'Foods' }).click()
  await closeTour()
  await press('Done')
  await page.getByText('Peanut', { exact: true }).click()
  await closeTour()
  await press('Log Food')
  await button('No').first().click()
  await press('Yes')
  await page.getByRole('checkbox', { name: 'Hives' }).click()
  await press('Confirm')
  await button('Save').waitFor()
  // A swipe back.
  await button('No').last().scrollIntoViewIfNeeded()
  await button('3 of 3').waitFor()
  await press('No')
  // Typing earlier would stop the row on its way.
  const note = page.getByPlaceholder('Start typing...')
  await expect(note).toBeInViewport({ ratio: 1 })
  await note.fill('On toast')

  // The delay of 1.5 seconds leaves time to press Back before the refusal arrives.
  await lab.rule({ match: { method: 'POST', path: '/babies/baby-ada/logs' }, times: 1, delayMs: 1500, status: 500 })
  await press('Save')
  await press('Back')
  await press('Go back to it')
  await expect(note).toHaveValue('On toast')
  await expect(note).toBeInViewport({ ratio: 1 })
  await press('Save')
  await expect(page.getByText('has tried their first allergen')).toBeVisible()
  expect((await logs()).at(-1)).toMatchObject({ foodId: 'food-peanut', notes: 'On toast', reactions: [] })
  problems.length = 0
})
