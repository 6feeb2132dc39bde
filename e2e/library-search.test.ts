/*
 * Searches the library and opens what it finds, first with one query across guides and articles,
 * then by category, content type and name. The first test lives on the way back: each page is left
 * with Back, so the results of the same search must still stand there for the following step. Lab
 * rules slow down two answers to expose what is shown in the meantime.
 */
import { inReach } from './support/parent.ts'
import { expect, test } from './support/test.ts'

test('a parent finds one answer of each kind, reads it and comes back to what was found', async ({
  page,
  button,
  gone,
  press,
  signIn,
  problems,
  worker: { lab },
}) => {
  const field = inReach(page.getByRole('searchbox'))
  const heading = (name: string) => page.getByRole('heading', { name, exact: true })
  // Climbs from the heading to its parent element and presses the button there, since every group
  // may have one with the same label.
  const viewAll = (group: string) => heading(group).locator('xpath=..').getByRole('button').click()
  await signIn()
  await page.getByRole('tab', { name: 'Search' }).click()

  await test.step('nothing counts as not found before it was looked for, or when the services refuse', async () => {
    // Holds one answer back for 1.5 seconds, so that the check for the missing message runs while
    // a part of the search is still open.
    await lab.rule({ match: { path: '/queries?$/' }, delayMs: 1500, times: 1 })
    await field.fill('first foods')
    await expect(heading('Guides')).toBeVisible()
    await expect(page.getByText('No results for')).toBeHidden()
    await expect(button(/^Thirty first foods/)).toBeVisible()
  })

  await test.step('a guide shows its foods', async () => {
    await press(/^Thirty first foods/)
    await press(page.getByRole('tab', { name: 'Foods' }))
    await expect(button(/^Avocado/)).toBeVisible()
    await press('Back')
  })

  await test.step('an article begins with what its card shows, and counts as read once, at its end', async () => {
    await viewAll('Articles')
    // With the article itself delayed, the heading expected next has to come from what the card
    // already knew.
    await lab.rule({ match: { operation: 'GetArticle' }, delayMs: 1500, times: 1 })
    await press(/^First foods/)
    await expect(heading('First foods: where to begin')).toBeVisible()
    const references = page.getByText('Reference Material')
    await expect(references).toBeAttached()
    // Counts how often the event's name occurs in all recorded requests: splitting at one
    // occurrence gives two pieces, minus one is 1.
    const read = async () => JSON.stringify(await lab.requests()).split('Article Read').length - 1
    expect(await read()).toBe(0)
    await references.scrollIntoViewIfNeeded()
    await page.mouse.move(200, 400)
    // Reaches the end, leaves it and reaches it again; the count still has to be 1.
    for (const distance of [4000, -4000, 4000]) await page.mouse.wheel(0, distance)
    await expect.poll(read).toBe(1)
    // The first Back leads to the list of articles, the second to the results.
    await press('Back')
    await press('Back')
    await expect(heading('Results')).toBeVisible()
  })

  await test.step('what was searched for is there again, until the parent removes it', async () => {
    // Clearing the field brings up the remembered searches, from which this one is then removed.
    await press('Clear')
    await press('Remove first foods')
    await gone(/first foods/)
    problems.length = 0
  })
})

test('the library answers by category, by kind and by name', async ({ page, button, press, see, signIn, gone }) => {
  const field = inReach(page.getByRole('searchbox'))
  await signIn()
  await page.getByRole('tab', { name: 'Guides' }).click()
  await page.getByRole('button', { name: 'View all' }).filter({ visible: true }).first().click()
  await expect(page.getByRole('heading', { name: 'Getting ready' })).toBeVisible()

  await press('Filter by content type')
  await page.getByRole('checkbox', { name: 'Quick Watch' }).click()
  await press('Apply (1)')
  await expect(button(/^Setting up the high chair/)).toBeVisible()
  // Without this the filter could do nothing and the check before it would still pass.
  await gone(/^Starting solids from zero/)
  await press('Back')

  // Typed in capitals to show that case makes no difference.
  await field.fill('BREAKFAST')
  await see('1 result')
  await press(/^Easy breakfasts/)
  await expect(button(/^Pear oatmeal/)).toBeVisible()

  // Whoever is led to the library from elsewhere begins anew.
  await page.getByRole('tab', { name: 'Today' }).click()
  await page.getByRole('heading', { name: 'For You' }).locator('xpath=..').getByRole('button').click()
  await expect(field).toHaveValue('')
  await expect(page.getByRole('heading', { name: 'Starting solids' })).toBeVisible()
})
