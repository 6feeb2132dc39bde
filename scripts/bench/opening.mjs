import { memoryOf, newPhone, newSlowPage, signIn } from './phone.mjs'
import { restoringTime } from './restoring.mjs'
import { median } from './table.mjs'

const ROUNDS = 5

/** Runs in the page: marks when the first screen is there and the page has time to answer a touch. */
function markWhenUsable(selector) {
  const look = () => {
    if (document.querySelector(selector)) requestIdleCallback(() => performance.mark('usable'))
    else requestAnimationFrame(look)
  }
  requestAnimationFrame(look)
}

const untilUsable = async (page) => {
  const moment = await page.waitForFunction(() => performance.getEntriesByName('usable')[0]?.startTime)
  return moment.jsonValue()
}

/** Opens an app that the phone has nothing of yet. */
async function open(phone, { address, firstScreen }) {
  const { page, devtools } = await newSlowPage(phone)
  const scripts = new Set()
  let scriptBytes = 0
  devtools.on('Network.responseReceived', ({ requestId, type }) => type === 'Script' && scripts.add(requestId))
  devtools.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
    if (scripts.has(requestId)) scriptBytes += encodedDataLength
  })
  await devtools.send('Network.enable')
  await devtools.send('Network.setCacheDisabled', { cacheDisabled: true })
  await page.addInitScript(markWhenUsable, firstScreen)
  await page.goto(address, { waitUntil: 'commit' })
  const time = await untilUsable(page)
  const figures = { time, scriptBytes, memory: await memoryOf(devtools) }
  await page.close()
  return figures
}

async function restore(phone, { address, firstScreen }, build) {
  const { page, devtools } = await newSlowPage(phone)
  await page.addInitScript(markWhenUsable, firstScreen)
  const time = await restoringTime(devtools, build, async () => {
    await page.goto(address, { waitUntil: 'commit' })
    await untilUsable(page)
  })
  await page.close()
  return time
}

/** What a parent waits for and what it takes, signed out and signed in. The apps take turns, so that a busy machine slows all. */
export async function measureOpening(browser, { app, empty, build }) {
  const family = await newPhone(browser)
  await signIn(family, app)
  const cases = {
    empty: { address: empty, firstScreen: '#root *' },
    signedOut: { address: app, firstScreen: '[role=button]' },
    signedIn: { address: app, firstScreen: '[role=tab]', phone: family },
  }
  const rounds = { empty: [], signedOut: [], signedIn: [] }
  const restoring = []
  for (let round = 0; round < ROUNDS; round += 1) {
    for (const [name, { phone, ...what }] of Object.entries(cases)) {
      const used = phone ?? (await newPhone(browser))
      rounds[name].push(await open(used, what))
      if (!phone) await used.close()
    }
    restoring.push(await restore(family, cases.signedIn, build))
  }
  await family.close()

  const middle = (name, figure) => median(rounds[name].map((values) => values[figure]))
  const beside = (figure, name) => ({ empty: middle('empty', figure), app: middle(name, figure) })
  const time = (name) => ({ unit: 'ms', ...beside('time', name), target: 4 * middle('empty', 'time') })
  return [
    {
      name: 'Script before the first screen, signed out',
      unit: 'kB',
      ...beside('scriptBytes', 'signedOut'),
      target: 600_000,
    },
    {
      name: 'Script before the first screen, signed in',
      unit: 'kB',
      ...beside('scriptBytes', 'signedIn'),
      target: 600_000,
    },
    { name: 'Usable first screen, signed out', ...time('signedOut') },
    { name: 'Usable first screen, signed in', ...time('signedIn') },
    { name: 'Script that restores the stored state', unit: 'ms', app: median(restoring), target: 50 },
    { name: 'Memory after start, signed in', unit: 'MB', ...beside('memory', 'signedIn') },
  ]
}
