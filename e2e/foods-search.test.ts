/*
 * Takes the Foods tab through searching, paging, filtering, favourites and failing answers. Each
 * test signs in, acts on the page and checks what comes into sight; where the screen cannot tell,
 * it reads the searches that the lab has recorded under one path. Rules given to the lab decide
 * how matching requests are answered, so each has to be set before the click or reload that it is
 * meant for. Tests that provoke failures empty `problems` at their end by its length, which keeps
 * the same array for whoever else holds it.
 */
import { expect, test } from './support/test.ts'

const FOODS = '/foods-index/collections/foods/documents/search'

/** Runs in the browser, which then tells what comes into sight as it does when it is busy: behind what was before. */
function tellInBatches() {
  // `extends` is evaluated before the assignment, so the new class still builds on the browser's
  // own observer and not on itself.
  window.IntersectionObserver = class extends IntersectionObserver {
    constructor(tell: IntersectionObserverCallback, options?: IntersectionObserverInit) {
      // Holds the news of the last call only, for each observer apart. With A, B and C coming one
      // by one, `tell` gets [A], then [A, B], then [B, C]: whoever reads just the first entry acts
      // on what is out of date.
      let before: IntersectionObserverEntry[] = []
      super((news, observer) => {
        tell([...before, ...news], observer)
        before = news
      }, options)
    }
  }
}

test('a parent finds foods by name, by page and by filter, and finds the filters as they left them', async ({
  page,
  press,
  button,
  signIn,
  worker: { lab },
  problems,
}) => {
  // Without `exact`, a name matches wherever it is contained, in any case of letters, so 'Egg'
  // would also match 'Eggplant'.
  const choice = (role: 'radio' | 'checkbox', name: string) => page.getByRole(role, { name, exact: true })
  const field = page.getByPlaceholder('Food name')
  const banana = page.getByRole('button', { name: /^Banana/ })
  const searches = async () => (await lab.requests()).filter(({ path }) => path === FOODS).map(({ query }) => query)
  // An init script runs before the page's own scripts at every load. It must be registered before
  // the sign-in opens the page, and it holds for the reload below too.
  await page.addInitScript(tellInBatches)

  await test.step('the notice about ages comes up once', async () => {
    await signIn()
    await page.getByRole('tab', { name: 'Foods' }).click()
    await expect(page.getByText('Some foods are not safe')).toBeVisible()
    await press('Close')
    await expect(page.getByText('Some foods are not safe')).toBeHidden()
    await page.reload()
    await page.getByRole('tab', { name: 'Foods' }).click()
    await expect(banana).toBeVisible()
  })

  await test.step('further foods follow as the parent reads on', async () => {
    await expect(page.getByText('Coconut oil')).toBeHidden()
    // The wheel turns whatever lies under the pointer, so the pointer goes over the list first.
    await page.mouse.move(195, 500)
    // One turn may reach only the end of what has loaded so far. The whole block is repeated,
    // scrolling again each time, and the short timeout keeps a round without success from using up
    // the time.
    await expect(async () => {
      await page.mouse.wheel(0, 2000)
      await expect(page.getByText('Coconut oil')).toBeVisible({ timeout: 200 })
    }).toPass()
  })

  await test.step('typing asks nothing; a long term brings the compact list', async () => {
    await field.fill('strawberry')
    await expect(page.getByText('Suggestions')).toBeVisible()
    // This looks once and does not wait, so the suggestions have to be in sight first: by then the
    // page has reacted to the typing.
    expect((await searches()).filter((query) => query.includes('straw'))).toEqual([])
    await field.press('Enter')
    // A list of texts fixes the number and the order of the links as well: exactly one, with the
    // name and the group run together.
    await expect(page.getByRole('link')).toHaveText(['StrawberryFruit'])
    await field.fill('aubergine')
    await field.press('Enter')
    await expect(page.getByRole('link')).toHaveText(['EggplantVegetable'])
    await press('Clear')
    await expect(banana).toBeVisible()
  })

  await test.step('an emptied field takes back a search that found nothing', async () => {
    await field.fill('no such food')
    await field.press('Enter')
    await expect(banana).toBeHidden()
    // No Enter is needed here: emptying the field is enough to bring the whole list back.
    await field.fill('')
    await expect(banana).toBeVisible()
  })

  await test.step('filters narrow the list and stay, even where they leave nothing', async () => {
    await press('Filters')
    await choice('radio', '6 mo+').click()
    await press('Select Exclude Allergens')
    await choice('checkbox', 'Egg').click()
    // Pressed twice where a choice such as the allergens was opened within the filters. After the
    // reset further down, where none was opened, once is enough.
    await press('Apply filters')
    await press('Apply filters')
    await expect(page.getByText('Sweet potato', { exact: true })).toBeVisible()
    await expect(page.getByText('Egg', { exact: true })).toBeHidden()

    await press('Filters')
    await press('Select Food Type')
    // Foods of the type Egg are asked for while the allergen Egg is still excluded, so nothing can
    // be left.
    await choice('checkbox', 'Egg').click()
    await press('Apply filters')
    await press('Apply filters')
    await expect(page.getByText("we don't have what you are looking for")).toBeVisible()
    await press('Filters')
    await expect(choice('radio', '6 mo+')).toBeChecked()
    // One for the excluded allergen and one for the food type: both choices have outlived the
    // empty result.
    await expect(button('Remove Egg')).toHaveCount(2)
    await press('Reset all filters')
    await press('Apply filters')
    await expect(banana).toBeVisible()
  })

  await test.step('a refused favourite goes back and says so', async () => {
    await lab.rule({ match: { method: 'DELETE' }, status: 500 })
    const hearts = page.getByRole('button', { name: /^Remove .+ from favorites$/ })
    // Counted before the click. The message is awaited before the count is compared, since right
    // after the click the old number could still stand there and prove nothing.
    const count = await hearts.count()
    await hearts.first().click()
    await expect(page.getByText('Something went wrong')).toBeVisible()
    await expect(hearts).toHaveCount(count)
    problems.length = 0
  })
})

test('no food stands under a filter whose search failed, until that is answered', async ({
  page,
  press,
  signIn,
  worker: { lab },
  problems,
}) => {
  const banana = page.getByRole('button', { name: /^Banana/ })
  await signIn()
  await page.getByRole('tab', { name: 'Foods' }).click()
  await press('Close')
  await expect(banana).toBeVisible()

  // Set only once the unfiltered list is in sight, so that there are foods which could wrongly
  // stay under the new filter.
  await lab.rule({ match: { path: FOODS }, status: 500 })
  await press('Filters')
  await press('Select Exclude Allergens')
  await page.getByRole('checkbox', { name: 'Egg', exact: true }).click()
  await press('Apply filters')
  await press('Apply filters')
  await expect(page.getByText("We can't show the content right now")).toBeVisible()
  await expect(banana).toBeHidden()

  await lab.clearRules()
  // Leaving the tab and coming back is enough to get an answer; the filter still holds, as Egg
  // stays hidden.
  await page.getByRole('tab', { name: 'Today' }).click()
  await page.getByRole('tab', { name: 'Foods' }).click()
  await expect(banana).toBeVisible()
  await expect(page.getByText('Egg', { exact: true })).toBeHidden()
  problems.length = 0
})

test('a search that fails can be repeated, and one that finds nothing asks once and takes a suggestion', async ({
  page,
  press,
  signIn,
  worker: { lab },
  problems,
}) => {
  const searches = async () => (await lab.requests()).filter(({ path }) => path === FOODS).length
  await signIn()
  await lab.rule({ match: { path: FOODS }, status: 500 })
  // The rule came after the sign-in, so the reload is what makes the first search of a fresh page
  // fail.
  await page.reload()
  await page.getByRole('tab', { name: 'Foods' }).click()
  await press('Close')
  await expect(page.getByText("We can't show the content right now")).toBeVisible()

  const before = await searches()
  await press('Refresh')
  await expect.poll(searches).toBeGreaterThan(before)

  await lab.clearRules()
  await lab.rule({ match: { path: FOODS }, status: 200, body: { hits: [], found: 0, page: 1 } })
  await page.getByPlaceholder("Enter a food, dish or resource you'd like to see added.").fill(' Quince & pear\n')
  // Filling waits for the suggestion field, so this count is taken once the page offers it.
  // Sending must not add a search to it.
  const answered = await searches()
  await press('Send Suggestion')
  await expect(page.getByText("We've received your suggestion.")).toBeVisible()
  expect(await searches()).toBe(answered)
  const sent = (await lab.requests()).find(({ service }) => service === 'suggestions')
  // ' Quince & pear\n' arrives without its outer blanks, and its & as %26, since a bare one would
  // begin another field. The search term is empty because nothing was typed into the search field.
  expect(sent?.body).toMatch(
    /^searchTerm=&suggestion=Quince%20%26%20pear&userEmail=demo%40example\.test&sourceScreen=foods-screen&timestamp=\d{4}-.*Z$/,
  )
  problems.length = 0
})
