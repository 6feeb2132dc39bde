import { closePages, newFamilyPhone, newSlowPage } from './phone.mjs'
import { median } from './table.mjs'

const STEPS = 20
/** With thousands of logs the tracker may need this much more time than with a few. */
const MUCH_MORE = 1.2

/** Runs in the page: how long it takes until a press shows. */
const timeOfPress = (name) =>
  new Promise((resolve) => {
    const button = document.querySelector(`[aria-label^="${name}"]`)
    const start = performance.now()
    button.click()
    requestAnimationFrame(() => {
      const { port1, port2 } = new MessageChannel()
      port1.onmessage = () => resolve(performance.now() - start)
      port2.postMessage(null)
    })
  })

const monthOf = (date) => date.toLocaleDateString('en-US', { month: 'long' })

/** Turns the months back, and presses two days by turns. */
async function feelOf(phone, address) {
  const { page } = await newSlowPage(phone)
  await page.goto(`${address}tracker`)
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click()
  await page.getByRole('button', { name: /Foods/ }).first().waitFor()
  await page.waitForLoadState('networkidle')
  const days = []
  const months = []
  const month = monthOf(new Date())
  for (let step = 0; step < STEPS; step += 1) {
    days.push(await page.evaluate(timeOfPress, `${month} ${step % 2 ? 8 : 9},`))
    await page.waitForLoadState('networkidle')
  }
  for (let step = 0; step < STEPS; step += 1) {
    months.push(await page.evaluate(timeOfPress, 'Previous month'))
    await page.waitForLoadState('networkidle')
  }
  await page.close()
  return { day: median(days), month: median(months) }
}

/** How much a long history slows the tracker down. */
export async function measureTracker(browser, { app }) {
  const feel = []
  for (const email of ['demo@example.test', 'heavy@example.test']) {
    const phone = await newFamilyPhone(browser, app, email)
    await closePages(phone)
    feel.push(await feelOf(phone, app))
    await phone.close()
  }
  const [few, many] = feel
  return [
    { name: 'Another day with 5,000 logs', unit: 'ms', app: many.day, target: MUCH_MORE * few.day },
    { name: 'Another month with 5,000 logs', unit: 'ms', app: many.month, target: MUCH_MORE * few.month },
  ]
}
