import { expect, test } from './support/test.ts'

test('a parent logs foods, a meal and notes, finds them on their day, corrects and deletes them', async ({
  page,
  button,
  inSheet,
  signIn,
  worker: { lab },
  problems,
}) => {
  const written = async () =>
    (await lab.requests())
      .filter(({ method, path }) => method !== 'GET' && path.includes('log'))
      .map(({ path }) => path)

  const begin = async (kind: string) => {
    await button('New Log').click()
    await button(kind).click()
    await button('Choose day').click()
  }

  await test.step('two foods of their own, with a reaction and a note; a refused and a lost save lose and double nothing', async () => {
    await signIn()
    await button('Tracker').click()
    await inSheet.getByRole('button', { name: 'Close' }).click()
    await begin('Food')
    const own = page.getByPlaceholder('You can write in any food.')
    await button('You can write in any food.').click()
    await own.fill('Grandma’s soup')
    await page.keyboard.press('Enter')
    await button('You can write in any food.').click()
    await own.fill('Rice cake')
    await button('Add to Tracker').click()
    await button('Add allergic reactions').first().click()
    await page.getByRole('checkbox', { name: 'Mild itching' }).click()
    await button('Add allergic reaction').click()
    await page.getByPlaceholder('How did baby respond?').first().fill('The #1 of the week')

    const match = { method: 'POST', path: '/v2/babies/baby-mia/logs' }
    await lab.rule({ match, times: 1, status: 500 })
    await button('Add to tracker').click()
    await expect(page.getByText(/trouble adding this/)).toBeVisible()
    await lab.rule({ match, times: 1, execute: true, drop: true })
    await button('Add to tracker').click()
    await expect(button('Remove Grandma’s soup')).toHaveCount(1)
    await expect(page.getByText('The #1 of the week')).toBeVisible()
    problems.length = 0
  })

  await test.step('its note and its reactions change, by way of the picker', async () => {
    await page.getByText('The #1 of the week').click()
    await inSheet.getByRole('textbox').fill('Not again')
    await inSheet.getByRole('button', { name: 'Save' }).click()
    await expect(inSheet).toBeHidden()
    await expect(page.getByText('Not again')).toBeVisible()

    await page.getByText('Mild itching').click()
    await inSheet.getByRole('button', { name: 'Add reactions' }).click()
    await page.getByRole('checkbox', { name: 'Itchy mouth' }).click()
    await button('Add allergic reaction').click()
    await inSheet.getByRole('button', { name: 'Save' }).click()
    await expect(page.getByText('Mild itching, Itchy mouth')).toBeVisible()
  })

  await test.step('of two notes the refused one alone is sent again', async () => {
    await begin('Notes')
    const notes = page.getByPlaceholder('Write your note')
    await notes.fill('Slept well')
    await page.goBack()
    await button('Choose day').click()
    await expect(notes).toHaveValue('Slept well')
    await button('Add note').click()
    await notes.nth(1).fill('First tooth')
    await lab.rule({ match: { method: 'POST', path: '/v2/babies/baby-mia/log-note' }, after: 1, times: 1, status: 500 })
    const before = (await written()).length
    await button('Add to tracker').click()
    await expect(page.getByText(/trouble adding this/)).toBeVisible()
    await button('Add to tracker').click()
    await expect(page.getByText('First tooth')).toHaveCount(1)
    await expect(page.getByText('Slept well')).toHaveCount(1)
    expect(await written()).toHaveLength(before + 3)
    problems.length = 0
  })

  await test.step('what is deleted stays away, the rest is there after another start', async () => {
    await button('Remove Rice cake').click()
    await inSheet.getByRole('button', { name: 'Delete' }).click()
    await expect(inSheet).toBeHidden()
    await expect(button('Remove Rice cake')).toBeHidden()
    // Answers are stored a second after they change.
    await page.waitForTimeout(1500)
    await page.reload()
    await expect(button('Remove Grandma’s soup')).toBeVisible()
    await expect(button('Remove Rice cake')).toBeHidden()
    await page.getByRole('tab', { name: 'Reactions' }).click()
    await expect(page.getByText('Mild itching, Itchy mouth').last()).toBeVisible()
  })
})
