import { closePages, memoryOf, newPhone, newSlowPage } from './phone.mjs'
import { restoringTime } from './restoring.mjs'
import { median } from './table.mjs'

const ROUNDS = 5

/** Runs in the page: marks when the first screen has been drawn and a touch would be answered. */
function markWhenUsable(text) {
  const look = () => {
    if (!document.body?.textContent.includes(text)) return requestAnimationFrame(look)
    // Sent before the frame is drawn, a message arrives after it, like a touch.
    const { port1, port2 } = new MessageChannel()
    port1.onmessage = () => performance.mark('usable')
    port2.postMessage(null)
  }
  requestAnimationFrame(look)
}

/** Runs in the page. A script that is fetched before it is imported is listed twice and counts once. */
function readOpening() {
  const time = performance.getEntriesByName('usable')[0]?.startTime
  const scripts = new Map(
    performance
      .getEntriesByType('resource')
      .filter(({ name, responseEnd }) => name.endsWith('.js') && responseEnd <= time)
      .map(({ name, encodedBodySize }) => [new URL(name).pathname, encodedBodySize]),
  )
  return time && { time, scripts: [...scripts].map(([path, packed]) => ({ path, packed })) }
}

async function goTo(page, { address, firstScreen }) {
  await page.addInitScript(markWhenUsable, firstScreen)
  await page.goto(address, { waitUntil: 'commit' })
  return (await page.waitForFunction(readOpening)).jsonValue()
}

/** Opens an app that the phone has nothing of in its cache. */
async function open(phone, app) {
  const { page, devtools } = await newSlowPage(phone)
  await devtools.send('Network.enable')
  await devtools.send('Network.setCacheDisabled', { cacheDisabled: true })
  const opening = await goTo(page, app)
  await page.waitForLoadState('networkidle')
  const memory = await memoryOf(devtools)
  await page.close()
  return { ...opening, scriptBytes: opening.scripts.reduce((sum, { packed }) => sum + packed, 0), memory }
}

async function restore(phone, app, build) {
  const { page, devtools } = await newSlowPage(phone)
  const time = await restoringTime(devtools, build, () => goTo(page, app))
  await page.close()
  return time
}

/** What a parent waits for, signed out and signed in. All take turns, so that a busy machine slows the empty app too. */
export async function measureOpening(browser, { app, older, empty, build, family, olderFamily }) {
  await Promise.all([closePages(family), closePages(olderFamily)])
  const signedIn = { address: app, firstScreen: 'Tastara' }
  const rounds = []
  for (let round = 0; round < ROUNDS; round += 1) {
    const [visitor, other] = await Promise.all([newPhone(browser), newPhone(browser)])
    rounds.push({
      empty: await open(other, { address: empty, firstScreen: 'Ready' }),
      signedOut: await open(visitor, { address: app, firstScreen: 'English' }),
      signedIn: await open(family, signedIn),
      onOlder: await open(olderFamily, { address: older, firstScreen: 'First bites' }),
      restoring: await restore(family, signedIn, build),
    })
    await Promise.all([visitor.close(), other.close()])
  }

  const middle = (read) => median(rounds.map(read))
  const compare = (name, unit, figure, state, targetOf = () => undefined) => {
    const plain = middle(({ empty }) => empty[figure])
    return { name, unit, empty: plain, app: middle((round) => round[state][figure]), target: targetOf(plain) }
  }
  const size = () => 400_000
  // Nine tenths are the browser's and the platform's own work. How many times the empty app that is differs by machine:
  // 2.5 to 3.1 times were measured for one and the same app.
  const time = (plain) => 3.2 * plain
  const figures = [
    compare('Script before the first screen, signed out', 'kB', 'scriptBytes', 'signedOut', size),
    compare('Script before the first screen, signed in', 'kB', 'scriptBytes', 'signedIn', size),
    compare('The same on the older experience', 'kB', 'scriptBytes', 'onOlder', size),
    compare('Usable first screen, signed out', 'ms', 'time', 'signedOut', time),
    compare('Usable first screen, signed in', 'ms', 'time', 'signedIn', time),
    compare('The same on the older experience', 'ms', 'time', 'onOlder', time),
    {
      name: 'Script that restores the stored state',
      unit: 'ms',
      // Other programs can only make it slower.
      app: Math.min(...rounds.map(({ restoring }) => restoring)),
      target: 50,
    },
    compare('Memory after start, signed in', 'MB', 'memory', 'signedIn'),
  ]
  return { figures, scripts: rounds[0].signedIn.scripts }
}
