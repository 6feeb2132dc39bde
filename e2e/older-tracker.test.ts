import { expect, test } from './support/test.ts'

type Log = { notes: string; ts: number }

test('on the older path a parent corrects the notes of a day and clears the lists behind it', async ({
  page,
  signIn,
  worker: { lab },
  problems,
}) => {
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true }).last()
  const open = (tab: string) => page.getByRole('tab', { name: tab, exact: true }).click()
  const leo = async () => (await lab.state()).babies['baby-leo']
  const cocoa = async (): Promise<Log> =>
    (await leo()).foodLogs.findLast(({ notes }: Log) => notes.startsWith('CUSTOM_FOOD#Oat milk cocoa#'))

  await test.step('as long as nobody knows the allergens, none of the day is denied', async () => {
    await lab.rule({ match: { path: '/v2/food/allergens' }, status: 500 })
    await signIn()
    await button(/^Mia/).click()
    await button('Switch Baby').click()
    await button('Leo').click()
    await button('I would rather do this later').click()
    await open('Today')
    await button('Tracker').click()
    await page.getByRole('dialog', { name: 'Tour' }).getByRole('button', { name: 'Close' }).click()
    await expect(page.getByText(/couldn't load everything/)).toBeVisible()
    await expect(page.getByText('No allergens today')).toBeHidden()
    await lab.clearRules()
    await button('Try again').click()
    await expect(page.getByText('No allergens today')).toBeVisible()
    problems.length = 0
  })

  await test.step('a corrected note outlives a refusal and a lost answer, and leaves the rest of its log as it was', async () => {
    const { ts } = await cocoa()
    const match = { method: 'PUT', path: '/logs/' }
    await button(/Warm, not hot/).click()
    await button('Edit note').click()
    await page.getByRole('textbox').fill('Cold, #1')
    await lab.rule({ match, status: 500, times: 1 })
    await button('Save').click()
    await expect(page.getByText('Error editing note')).toBeVisible()
    await button('OK').click()
    await lab.rule({ match, execute: true, drop: true, times: 1 })
    await button('Save').click()
    await expect(button(/Cold, #1/)).toBeVisible()
    expect(await cocoa()).toMatchObject({ ts, notes: 'CUSTOM_FOOD#Oat milk cocoa#Cold, #1' })
    problems.length = 0
  })

  await test.step('a note that is emptied is deleted; the food stays', async () => {
    await button(/Cold, #1/).click()
    await button('Edit note').click()
    await page.getByRole('textbox').fill(' ')
    await button('Save').click()
    await expect(button(/Cold, #1/)).toBeHidden()
    await expect(page.getByText('Oat milk cocoa')).toHaveCount(1)
  })

  await test.step('the lists tell each typed-in food that caused a reaction, and how often an allergen was tried, also without a connection', async () => {
    await page.context().setOffline(true)
    await open('Reactions')
    await expect(button(/^Birthday punch/)).toBeVisible()
    await open('Allergens')
    await button(/^Egg/).click()
    await expect(button(/^Egg.*\d+x Tried/)).toBeVisible()
    await page.context().setOffline(false)
    problems.length = 0
  })

  await test.step('a refused removal comes back and says so', async () => {
    await open('Try Later')
    await lab.rule({ match: { method: 'DELETE' }, status: 500, times: 1 })
    await button('Remove Asparagus').click()
    await expect(page.getByText('Something went wrong')).toBeVisible()
    await button('Remove Asparagus').click()
    await expect(button('Explore foods')).toBeVisible()
    expect((await leo()).laterFoods).toEqual([])
    problems.length = 0
  })
})
