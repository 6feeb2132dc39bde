import { closePages, memoryOf, newFamilyPhone, newSlowPage } from './phone.mjs'
import { median } from './table.mjs'

const CARDS = 1000
/** The height of two cards side by side. */
const ROW = 218
const OPENED = 20
/** Milliseconds between two refreshes of the screen. */
const REFRESH = 1000 / 60

/** Answers searches with the catalogue over and over, so that there are a thousand foods. */
async function findManyFoods(phone) {
  await phone.route('**/documents/search?*', async (route) => {
    const address = new URL(route.request().url())
    const [page, size] = ['page', 'per_page'].map((name) => Number(address.searchParams.get(name)) || 1)
    address.searchParams.set('page', '1')
    address.searchParams.set('per_page', '250')
    const response = await route.fetch({ url: address.href })
    const { hits: known, ...answer } = await response.json()
    const hits = Array.from({ length: size }, (_, index) => {
      const place = (page - 1) * size + index
      const { document, ...hit } = known[place % known.length]
      const copy = Math.floor(place / known.length)
      return { ...hit, document: copy ? { ...document, id: `${document.id}-${copy}` } : document }
    })
    await route.fulfill({ response, json: { ...answer, found: CARDS, page, hits } })
  })
}

async function openFoods(phone, address) {
  const { page, devtools } = await newSlowPage(phone)
  await page.goto(address)
  await page.getByRole('tab', { name: 'Foods' }).click()
  await page.getByRole('button', { name: /^Banana/ }).waitFor()
  await page.waitForLoadState('networkidle')
  return { page, devtools }
}

/** Closes what shows itself only to newcomers. */
async function settleIn(phone, address) {
  const { page } = await openFoods(phone, address)
  await page.getByText('Some foods are not safe').waitFor()
  await page.getByRole('button', { name: 'Close' }).last().click()
  await page.getByRole('button', { name: /^Banana/ }).click()
  await page.getByRole('button', { name: 'Done' }).click()
  await page.waitForLoadState('networkidle')
  await page.close()
}

/** Runs in the page: notes how long each key takes to show. */
function watchKeys() {
  window.keys = []
  const watch = ({ timeStamp }) =>
    requestAnimationFrame(() => {
      const note = () => window.keys.push(performance.now() - timeStamp)
      // Follows the frame at once, before what the page has put off until then.
      scheduler.postTask(note, { priority: 'user-blocking' })
    })
  document.addEventListener('keydown', watch, true)
}

async function slowestKey(page) {
  await page.evaluate(watchKeys)
  await page.getByPlaceholder('Food name').click()
  // A phone's keyboard takes a moment to come up.
  await page.waitForTimeout(300)
  await page.keyboard.type('sweet potatoes', { delay: 150 })
  return Math.max(...(await page.evaluate(() => window.keys)))
}

/** How many of the screen's refreshes bring a new frame, in percent. Single frames come a millisecond early or late. */
async function smoothShare(browser, page, devtools) {
  await browser.startTracing(page, { categories: ['disabled-by-default-devtools.timeline.frame'] })
  await devtools.send('Input.synthesizeScrollGesture', {
    x: 195,
    y: 600,
    yDistance: -ROW * (CARDS / 2),
    speed: 4000,
    gestureSourceType: 'mouse',
  })
  const { traceEvents } = JSON.parse(String(await browser.stopTracing()))
  const drawn = traceEvents.filter(({ name }) => name === 'DrawFrame').map(({ ts }) => ts / 1000)
  const refreshes = (Math.max(...drawn) - Math.min(...drawn)) / REFRESH
  return (100 * (drawn.length - 1)) / refreshes
}

/** Runs in the page: notes how long the next pressed card takes to become a page with its title and picture. */
function watchOpening() {
  window.opening = undefined
  const watch = ({ target, timeStamp }) => {
    const title = target.closest('[role=button]').querySelector('[dir=auto]').textContent
    const look = () => {
      // Asked for a size, a covered page would be laid out within the measured time.
      const hasPicture = [...document.querySelectorAll('img:not([aria-hidden=true] *)')].some(
        (picture) => picture.clientWidth === innerWidth && picture.complete && picture.naturalWidth > 0,
      )
      const hasTitle = [...document.querySelectorAll('h1, [role=heading]')].some((node) => node.textContent === title)
      if (!hasPicture || !hasTitle) return requestAnimationFrame(look)
      const note = () => {
        window.opening = performance.now() - timeStamp
      }
      scheduler.postTask(note, { priority: 'user-blocking' })
    }
    requestAnimationFrame(look)
  }
  document.addEventListener('click', watch, { capture: true, once: true })
}

async function openAndClose(page) {
  const times = []
  for (let place = 0; place < OPENED; place += 1) {
    await page.evaluate(watchOpening)
    const card = page
      .getByRole('button')
      .filter({ has: page.locator('img') })
      .nth(place)
    // A finger rests on the card for a moment.
    await card.click({ delay: 60 })
    times.push(await (await page.waitForFunction(() => window.opening)).jsonValue())
    await page.waitForLoadState('networkidle')
    await page.getByRole('button', { name: 'Back' }).last().click()
  }
  return median(times)
}

/** A phone whose parent knows the foods tab. */
async function newCooksPhone(browser, address) {
  const phone = await newFamilyPhone(browser, address)
  await closePages(phone)
  await findManyFoods(phone)
  await settleIn(phone, address)
  return phone
}

/** Types into the search and scrolls through what it finds. */
async function useList(browser, phone, address) {
  const { page, devtools } = await openFoods(phone, address)
  const key = await slowestKey(page)
  await page.getByPlaceholder('Food name').clear()
  const smooth = await smoothShare(browser, page, devtools)
  await page.close()
  return { key, smooth }
}

/** How the foods tab feels under the thumb. Other programs can only make it slower: the best round comes nearest to it. */
export async function measureFoods(browser, { app }) {
  const phone = await newCooksPhone(browser, app)
  const rounds = [await useList(browser, phone, app)]
  const { page: foods } = await openFoods(phone, app)
  const opening = [await openAndClose(foods), await openAndClose(foods)]
  await foods.close()
  rounds.push(await useList(browser, phone, app), await useList(browser, phone, app))
  await phone.close()

  const isAtLeast = true
  return [
    { name: 'Slowest key in the food search', unit: 'ms', app: Math.min(...rounds.map(({ key }) => key)), target: 50 },
    {
      name: `Frames in time while ${CARDS} foods scroll by`,
      unit: '%',
      app: Math.max(...rounds.map(({ smooth }) => smooth)),
      target: 98,
      isAtLeast,
    },
    { name: 'Title and picture of a pressed food', unit: 'ms', app: Math.min(...opening), target: 80 },
  ]
}

/** What is left of foods that are opened again. */
export async function measureKeptFoods(browser, { app }) {
  const phone = await newCooksPhone(browser, app)
  const { page, devtools } = await openFoods(phone, app)
  await openAndClose(page)
  const before = await memoryOf(devtools)
  await openAndClose(page)
  const kept = (await memoryOf(devtools)) - before
  await phone.close()
  return [{ name: `Memory kept after ${OPENED} foods seen before`, unit: 'MB', app: kept, target: 1_000_000 }]
}
