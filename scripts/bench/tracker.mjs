import { serve, startFamilyServices } from './family.mjs'
import { closePages, memoryOf, newFamilyPhone, newSlowPage } from './phone.mjs'

const STEPS = 32
/** With thousands of logs the tracker may need this much more time than with a few. */
const MUCH_MORE = 1.2

/** Other programs can only make it slower, so the slowest quarter is left out. */
function usual(times) {
  const quicker = times.toSorted((a, b) => a - b).slice(0, 0.75 * times.length)
  return quicker.reduce((sum, time) => sum + time, 0) / quicker.length
}

/** Runs in the page: how long it takes until a press shows. */
const timeOfPress = (name) =>
  new Promise((resolve) => {
    const button = document.querySelector(`[aria-label^="${name}"]`)
    const start = performance.now()
    button.click()
    requestAnimationFrame(() =>
      scheduler.postTask(() => resolve(performance.now() - start), { priority: 'user-blocking' }),
    )
  })

async function openTracker(phone, address) {
  const { page, devtools } = await newSlowPage(phone)
  await page.goto(`${address}tracker`)
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click()
  await page.getByRole('button', { name: /Foods/ }).first().waitFor()
  await page.waitForLoadState('networkidle')
  // For some seconds the browser would clean up after what it has read.
  await memoryOf(devtools)
  return page
}

/** Presses two buttons by turns, on all pages side by side: what else the machine does slows them alike. */
async function timesOf(pages, names) {
  const times = pages.map(() => [])
  const order = pages.map((page, place) => ({ page, place }))
  for (let step = 0; step < STEPS; step += 1) {
    // Whoever comes second has it a little harder.
    if (step % names.length === 0) order.reverse()
    for (const { page, place } of order) {
      times[place].push(await page.evaluate(timeOfPress, names[step % names.length]))
      await page.waitForLoadState('networkidle')
    }
  }
  return times.map(usual)
}

/** How much a long history slows the tracker down: the same months, with and without all that was logged before. */
export async function measureTracker(browser, { app, build }) {
  const lastMonth = new Date()
  lastMonth.setDate(0)
  const month = lastMonth.toLocaleDateString('en-US', { month: 'long' })
  const monthBefore = new Date(lastMonth.getFullYear(), lastMonth.getMonth() - 1, 1, 12).toISOString().slice(0, 10)
  const recent = (logs) => logs.filter(({ calendarKey }) => calendarKey >= monthBefore)
  const services = await startFamilyServices((baby) => {
    baby.foodLogs = recent(baby.foodLogs)
    baby.mealLogs = recent(baby.mealLogs)
  })
  const addresses = [await serve(build, services), app]
  const phones = []
  const pages = []
  for (const address of addresses) {
    const phone = await newFamilyPhone(browser, address)
    await closePages(phone)
    phones.push(phone)
    pages.push(await openTracker(phone, address))
  }

  const [fewMonths, manyMonths] = await timesOf(pages, ['Previous month', 'Next month'])
  await Promise.all(pages.map((page) => page.getByRole('button', { name: 'Previous month' }).click()))
  const [fewDays, manyDays] = await timesOf(pages, [`${month} 8,`, `${month} 9,`])
  await Promise.all(phones.map((phone) => phone.close()))
  return [
    { name: 'Another day with 5,000 logs', unit: 'ms', app: manyDays, target: MUCH_MORE * fewDays },
    { name: 'Another month with 5,000 logs', unit: 'ms', app: manyMonths, target: MUCH_MORE * fewMonths },
  ]
}
