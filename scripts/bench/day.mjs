import { closePages, memoryOf, newFamilyPhone, newPage } from './phone.mjs'

/** What is pressed on each tab, one after the other where a page leads to the next. */
const PAGES = {
  Today: [
    ['Plan'],
    ['Shop'],
    ['Tracker'],
    ['Progress'],
    ['Progress', 'Foods Tried'],
    ['Progress', 'Meals Tried'],
    ['Progress', 'Badges Unlocked'],
    ['Progress', 'Allergens Introduced'],
    ['View all'],
    ['Max', 'Your Profile'],
    ['Max', 'Change Password'],
    ['Max', 'Language'],
  ],
  Foods: [['Filters'], ['Banana'], ['Avocado'], ['Egg'], ['Broccoli']],
  Guides: [['View all'], ['Starting solids'], ['Baby feeding'], ['Introducing allergens']],
  Meals: [['Filters'], ['Avocado mash'], ['Banana spears'], ['Pear oatmeal']],
}

/** Milliseconds that a parent looks at a page: what it asks for arrives and is drawn. */
const LOOK = 500

/** Opens and closes pages of all kinds, 25 in all. */
async function openEach(page) {
  for (const [tab, ways] of Object.entries(PAGES)) {
    await page.getByRole('tab', { name: tab, exact: true }).click()
    for (const way of ways) {
      for (const name of way) {
        await page.getByRole('button', { name }).or(page.getByRole('link', { name })).first().click()
        await page.waitForTimeout(LOOK)
      }
      for (const _ of way) await page.goBack()
    }
  }
  await page.getByRole('tab', { name: 'Today' }).click()
  await page.waitForTimeout(LOOK)
}

/** What is left of fifty pages, once each has been seen. */
export async function measureDay(browser, { app }) {
  const phone = await newFamilyPhone(browser, app)
  await closePages(phone)
  const { page, devtools } = await newPage(phone)
  await page.goto(app)
  await openEach(page)
  const before = await memoryOf(devtools)
  await openEach(page)
  await openEach(page)
  const kept = (await memoryOf(devtools)) - before
  await phone.close()
  return [{ name: 'Memory kept after fifty pages of all kinds', unit: 'MB', app: kept, target: 1_000_000 }]
}
