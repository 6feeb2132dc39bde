/*
 * Takes baby Leo through a day of the older tracker: missing allergens, a corrected and then
 * emptied note, and the lists of reactions, allergens and foods for later. The lab refuses
 * requests or loses their answers on the way, and its state shows what was really stored. The note
 * steps form a chain, as each finds its entry by the text the one before left.
 */
import { expect, test } from './support/test.ts'

type Log = { notes: string; ts: number }

test('on the older path a parent corrects the notes of a day and clears the lists behind it', async ({
  page,
  button,
  gone,
  press,
  signIn,
  worker: { lab },
  problems,
}) => {
  const open = (tab: string) => page.getByRole('tab', { name: tab, exact: true }).click()
  const leo = async () => (await lab.state()).babies['baby-leo']
  // A typed-in food is stored in the notes as CUSTOM_FOOD, its name and the parent's note, joined
  // by #. The prefix finds the log whatever its note says now, and findLast takes the last match.
  const cocoa = async (): Promise<Log> =>
    (await leo()).foodLogs.findLast(({ notes }: Log) => notes.startsWith('CUSTOM_FOOD#Oat milk cocoa#'))

  await test.step('as long as nobody knows the allergens, none of the day is denied', async () => {
    // Without times the refusal holds until clearRules, so "Try again" works only after that.
    await lab.rule({ match: { path: '/v2/food/allergens' }, status: 500 })
    await signIn()
    await press(/^Mia/)
    await press('Switch Baby')
    await press('Leo')
    await press('I would rather do this later')
    await open('Today')
    await press('Tracker')
    await page.getByRole('dialog', { name: 'Tour' }).getByRole('button', { name: 'Close' }).click()
    await expect(page.getByText(/couldn't load everything/)).toBeVisible()
    await expect(page.getByText('No allergens today')).toBeHidden()
    await lab.clearRules()
    await press('Try again')
    await expect(page.getByText('No allergens today')).toBeVisible()
    problems.length = 0
  })

  await test.step('a corrected note outlives a refusal and a lost answer, and leaves the rest of its log as it was', async () => {
    const { ts } = await cocoa()
    const match = { method: 'PUT', path: '/logs/' }
    await press(/Warm, not hot/)
    await press('Edit note')
    // The note holds a # itself, the sign that separates the parts, so taking the stored text
    // apart at every # would cut it short.
    await page.getByRole('textbox').fill('Cold, #1')
    await lab.rule({ match, status: 500, times: 1 })
    await press('Save')
    await expect(page.getByText('Error editing note')).toBeVisible()
    await press('OK')
    // This time the correction is stored and its answer lost, and the app must still end up
    // showing the new note.
    await lab.rule({ match, execute: true, drop: true, times: 1 })
    await press('Save')
    await expect(button(/Cold, #1/)).toBeVisible()
    // The same ts shows that the log was changed in place and its time was left alone.
    expect(await cocoa()).toMatchObject({ ts, notes: 'CUSTOM_FOOD#Oat milk cocoa#Cold, #1' })
    problems.length = 0
  })

  await test.step('a note that is emptied is deleted; the food stays', async () => {
    await press(/Cold, #1/)
    await press('Edit note')
    // A lone space counts as empty.
    await page.getByRole('textbox').fill(' ')
    await press('Save')
    await gone(/Cold, #1/)
    await expect(page.getByText('Oat milk cocoa')).toHaveCount(1)
  })

  await test.step('the lists tell each typed-in food that caused a reaction, and how often an allergen was tried, also without a connection', async () => {
    // Offline, the lists have to come from what the app already holds.
    await page.context().setOffline(true)
    await open('Reactions')
    await expect(button(/^Birthday punch/)).toBeVisible()
    await open('Allergens')
    await press(/^Egg/)
    await expect(button(/^Egg.*\d+x Tried/)).toBeVisible()
    await page.context().setOffline(false)
    problems.length = 0
  })

  await test.step('a refused removal comes back and says so', async () => {
    await open('Try Later')
    await lab.rule({ match: { method: 'DELETE' }, status: 500, times: 1 })
    await press('Remove Asparagus')
    await expect(page.getByText('Something went wrong')).toBeVisible()
    // The entry has to be back in the list for this second press to find it.
    await press('Remove Asparagus')
    await expect(button('Explore foods')).toBeVisible()
    expect((await leo()).laterFoods).toEqual([])
    problems.length = 0
  })
})
