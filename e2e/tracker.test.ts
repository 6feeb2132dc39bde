/*
 * Walks the food tracker through a browser and checks what the service holds as well as what the
 * page shows. The first test is one long story whose steps build on each other: the foods logged
 * first are edited next and partly deleted at the end, so the steps can't be reordered or run
 * alone. Failures are provoked by rules set on the lab just before the press they are meant for.
 * The second test moves a fake clock over midnight to see which day a new log belongs to.
 */
import { expect, test } from './support/test.ts'

test('a parent logs foods, a meal and notes, finds them on their day, corrects and deletes them', async ({
  page,
  see,
  gone,
  press,
  button,
  inSheet,
  signIn,
  worker: { lab },
  problems,
}) => {
  // Lists the paths of writing requests in the order the lab returns them. Saves from earlier
  // steps are in it too, so compare it with a count taken just before.
  const written = async () =>
    (await lab.requests())
      .filter(({ method, path }) => method !== 'GET' && path.includes('log'))
      .map(({ path }) => path)

  const begin = async (kind: string) => {
    await press('New Log')
    await press(kind)
    await press('Choose day')
  }

  await test.step('two foods of their own, with a reaction and a note; a refused and a lost save lose and double nothing', async () => {
    await signIn()
    await press('Tracker')
    await inSheet.getByRole('button', { name: 'Close' }).click()
    await begin('Food')
    const own = page.getByLabel('You can write in any food.')
    await press('You can write in any food.')
    await own.fill('Grandma’s soup')
    await page.keyboard.press('Enter')
    await press('You can write in any food.')
    await own.fill('Rice cake')
    await press('Add to Tracker')
    await button('Add allergic reactions').first().click()
    await page.getByRole('checkbox', { name: 'Mild itching' }).click()
    await press('Add allergic reaction')
    await page.getByPlaceholder('How did baby respond?').first().fill('The #1 of the week')

    const match = { method: 'POST', path: '/v2/babies/baby-mia/logs' }
    await lab.rule({ match, times: 1, status: 500 })
    await press('Add to tracker')
    await expect(page.getByText('Failed to log foods. Please try again.')).toBeVisible()
    await press('OK')
    // The service carries out this save but its answer is dropped, so the page can't know that it
    // worked. One press must still end with one entry: a blind second save would show the soup
    // twice and break the count below.
    await lab.rule({ match, times: 1, execute: true, drop: true })
    await press('Add to tracker')
    await expect(button('Remove Grandma’s soup')).toHaveCount(1)
    await expect(page.getByText('The #1 of the week')).toBeVisible()
    // Both failures above were provoked, so what they left in the list is expected. It is emptied
    // in place because assigning a new array would change just the local variable.
    problems.length = 0
  })

  await test.step('its note and its reactions change, by way of the picker', async () => {
    await page.getByText('The #1 of the week').click()
    await inSheet.getByRole('textbox').fill('Not again')
    await inSheet.getByRole('button', { name: 'Save' }).click()
    await expect(inSheet).toBeHidden()
    await see('Not again')

    await page.getByText('Mild itching').click()
    await inSheet.getByRole('button', { name: 'Add reactions' }).click()
    await page.getByRole('checkbox', { name: 'Itchy mouth' }).click()
    await press('Add allergic reaction')
    await inSheet.getByRole('button', { name: 'Save' }).click()
    await expect(page.getByText('Mild itching, Itchy mouth')).toBeVisible()
  })

  await test.step('of two notes the refused one alone is sent again', async () => {
    await begin('Notes')
    const notes = page.getByPlaceholder('Write your note')
    await notes.fill('Slept well')
    await page.goBack()
    await press('Choose day')
    // Leaving the form and choosing the day again must not cost the text already typed.
    await expect(notes).toHaveValue('Slept well')
    await press('Add note')
    await notes.nth(1).fill('First tooth')
    // Lets the first note through and refuses the second, once. The first press thus writes two
    // requests and the second press one, which makes the three counted below; sending both notes
    // again would make four.
    await lab.rule({ match: { method: 'POST', path: '/v2/babies/baby-mia/log-note' }, after: 1, times: 1, status: 500 })
    const before = (await written()).length
    await press('Add to tracker')
    await expect(page.getByText('Failed to log notes. Please try again.')).toBeVisible()
    await press('OK')
    await press('Add to tracker')
    await expect(page.getByText('First tooth')).toHaveCount(1)
    await expect(page.getByText('Slept well')).toHaveCount(1)
    expect(await written()).toHaveLength(before + 3)
    problems.length = 0
  })

  await test.step('what is deleted stays away, the rest is there after another start', async () => {
    await press('Remove Rice cake')
    await inSheet.getByRole('button', { name: 'Delete' }).click()
    await expect(inSheet).toBeHidden()
    await gone('Remove Rice cake')
    // Answers are stored a second after they change.
    await page.waitForTimeout(1500)
    await page.reload()
    await expect(button('Remove Grandma’s soup')).toBeVisible()
    await gone('Remove Rice cake')
    await page.getByRole('tab', { name: 'Reactions' }).click()
    await see('Mild itching, Itchy mouth')
  })
})

test('a log is for the day that shows: for the new one if it is begun after midnight, for the old one if before', async ({
  page,
  press,
  button,
  inSheet,
  signIn,
}) => {
  // Months count from zero, so this is 6 January at 22:00. Nine hours later it is 07:00 on the 7th
  // and the untouched form moves along. Another 24 hours lead to the 8th, but the log has been
  // begun by then and stays on the 7th.
  await page.clock.install({ time: new Date(2027, 0, 6, 22) })
  await signIn()
  await press('Tracker')
  await inSheet.getByRole('button', { name: 'Close' }).click()
  await press('New Log')
  await press('Notes')
  const chosen = (day: string) => expect(button(new RegExp(`^${day}`))).toHaveAttribute('aria-pressed', 'true')
  const comeBackAfter = async (time: string) => {
    await page.clock.fastForward(time)
    await page.evaluate(() => window.dispatchEvent(new Event('focus')))
  }
  await chosen('January 6, 2027')
  await comeBackAfter('09:00:00')
  await chosen('January 7, 2027')
  await press('Choose day')
  await page.getByPlaceholder('Write your note').fill('Slept through')
  await comeBackAfter('24:00:00')
  await page.goBack()
  await chosen('January 7, 2027')
})
