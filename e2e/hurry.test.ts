/*
 * Drives the app as one parent who leaves, presses again and closes too early, while rules on the
 * lab delay or refuse the requests. The three steps share one page and must run in order: the log
 * refused in the first is the one that is saved in the second.
 */
import { expect, test } from './support/test.ts'

test('a parent who doesn’t wait loses nothing, saves nothing twice and hears of every refusal', async ({
  page,
  button,
  press,
  signIn,
  problems,
  worker: { lab },
}) => {
  const note = page.getByRole('textbox', { name: 'How did baby respond?' })
  const match = { method: 'POST', path: '/babies/baby-mia/logs' }
  // Selects by the end of the path alone, so requests without a body can be among the results; the
  // comparison further down filters them out.
  const sent = async () => (await lab.requests()).filter(({ path }) => path.endsWith('/logs')).map(({ body }) => body)
  await signIn()

  await test.step('a log that is refused after its page was left comes back with what was typed', async () => {
    await page.getByRole('tab', { name: 'Foods' }).click()
    await press('Close')
    await press(/^Egg/)
    await press('Done')
    await press('Mark as tried')
    await note.fill('Ate half')
    // The delay gives Escape time to close the sheet before the 500 arrives, and a single use lets
    // the later save through.
    await lab.rule({ match, status: 500, delayMs: 1500, times: 1 })
    await press('Save')
    await page.keyboard.press('Escape')
    await expect(note).toBeHidden()
    await press('Back')
    await press('Go back to it')
    await expect(note).toHaveValue('Ate half')
    // Empties the shared array in place, because the refusal was provoked here.
    problems.length = 0
  })

  await test.step('a sheet that slides away takes no more presses', async () => {
    // Stands still, and under the mouse from then on.
    await button('Save').hover()
    for (const _ of [1, 2, 3, 4]) {
      await page.mouse.down()
      await page.mouse.up()
    }
    await expect(page.getByText('Food added')).toBeVisible()
    // The first body belongs to the refused attempt. Four quick presses may add one more with
    // equal content, so two in all.
    const [refused, ...stored] = (await sent()).filter(Boolean)
    expect(stored).toEqual([refused])
  })

  await test.step('a report stays in sight until there is an answer', async () => {
    await page.getByRole('tab', { name: 'Today' }).click()
    await press('Baby had a reaction?')
    const report = button('Mark as possible allergy')
    await lab.rule({ match: { method: 'POST', path: '/report-allergen$/' }, status: 500, delayMs: 800, times: 1 })
    await report.click()
    await page.keyboard.press('Escape')
    await page.mouse.click(200, 20)
    await expect(page.getByRole('dialog').getByRole('alert')).toBeVisible()
    await expect(report).toBeEnabled()
    problems.length = 0
  })
})
