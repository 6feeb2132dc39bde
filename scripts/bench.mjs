import { at } from './paths.mjs'
import { setUp } from './setup.mjs'

await setUp()
const [{ chromium }, { buildWeb }, { ensureChromium }, { serveApp }, { startServices }] = await Promise.all([
  import('playwright-core'),
  import('./build-web.mjs'),
  import('./chromium.mjs'),
  import('./serve.mjs'),
  import('./services.mjs'),
])
const [
  { measureDay },
  { buildEmptyApp },
  { measureFoods },
  { measureOpening },
  { printPackages },
  { newFamilyPhone },
  { printTable },
  { measureTracker },
] = await Promise.all([
  import('./bench/day.mjs'),
  import('./bench/emptyApp.mjs'),
  import('./bench/foods.mjs'),
  import('./bench/opening.mjs'),
  import('./bench/packages.mjs'),
  import('./bench/phone.mjs'),
  import('./bench/table.mjs'),
  import('./bench/tracker.mjs'),
])

const APP_PORT = 8390
const EMPTY_PORT = 8391
const SERVICES_PORT = 4390

const executablePath = await ensureChromium()
await buildWeb()
const empty = await buildEmptyApp()
process.on('exit', empty.remove)
const services = await startServices({ port: SERVICES_PORT, env: { LOCAL_SERVICES_DATA: 'memory' } })
process.on('exit', services.stop)
await fetch(`${services.origin}/_lab/reset`, {
  method: 'POST',
  headers: { 'Content-Type': 'application/json' },
  body: JSON.stringify({ seed: 'heavy' }),
})
// Only development and tests listen to what browsers report.
const overrides = { RECORDING_SINK_URL: '' }
await serveApp({ folder: at('dist/web'), port: APP_PORT, services: services.origin, overrides })
await serveApp({ folder: empty.folder, port: EMPTY_PORT, services: services.origin })

console.log('Measuring on a processor slowed four times …\n')
const browser = await chromium.launch({ executablePath })
const places = {
  app: `http://127.0.0.1:${APP_PORT}/`,
  empty: `http://127.0.0.1:${EMPTY_PORT}/`,
  build: at('dist/web'),
}
// After a minute the app drops the answers that no screen uses: the state is then that of any other day.
const family = await newFamilyPhone(browser, places.app)
const feel = [...(await measureFoods(browser, places)), ...(await measureTracker(browser, places))]
const { figures, scripts } = await measureOpening(browser, { ...places, family })
await browser.close()
// Compiled code grows for a long time: without it the memory holds what the app itself keeps.
const interpreter = await chromium.launch({ executablePath, args: ['--js-flags=--jitless'] })
const day = await measureDay(interpreter, places)
await interpreter.close()
printTable([...figures, ...feel, ...day])
printPackages(places.build, scripts)
process.exit(0)
