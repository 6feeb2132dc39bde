/*
 * Builds the app and an empty one, serves them on local addresses, measures them in Chromium and
 * prints a table of figures and the largest packages. The steps depend on their order: serving
 * needs both builds, and the speed runs end before a second browser measures memory.
 */
import { at } from './paths.mjs'
import { setUp } from './setup.mjs'

// Static imports are evaluated before the first statement, so the modules below are loaded
// dynamically to come after the setup.
await setUp()
const [{ chromium }, { buildWeb }, { ensureChromium }] = await Promise.all([
  import('playwright-core'),
  import('./build-web.mjs'),
  import('./chromium.mjs'),
])
const [
  { measureDay },
  { buildEmptyApp },
  { serve, startFamilyServices },
  { measureFoods, measureKeptFoods },
  { measureOpening },
  { printPackages },
  { newFamilyPhone },
  { printTable },
  { measureTracker },
] = await Promise.all([
  import('./bench/day.mjs'),
  import('./bench/emptyApp.mjs'),
  import('./bench/family.mjs'),
  import('./bench/foods.mjs'),
  import('./bench/opening.mjs'),
  import('./bench/packages.mjs'),
  import('./bench/phone.mjs'),
  import('./bench/table.mjs'),
  import('./bench/tracker.mjs'),
])

const executablePath = await ensureChromium()
await buildWeb()
const empty = await buildEmptyApp()
process.on('exit', empty.remove)
const services = await startFamilyServices()
const build = at('dist/web')
const olderServices = await startFamilyServices((baby) => {
  baby.orvantaVersion = 'v2'
})
const places = {
  app: await serve(build, services),
  older: await serve(build, olderServices),
  empty: await serve(empty.folder, services),
  build,
}

console.log('Measuring on a processor slowed four times …\n')
const browser = await chromium.launch({ executablePath })
// After a minute the app drops the answers that no screen uses: the state is then that of any other day.
const family = await newFamilyPhone(browser, places.app)
const olderFamily = await newFamilyPhone(browser, places.older)
/**
 * Both phones stay signed in during these runs, which gives that minute time to pass;
 * measureOpening then closes their pages.
 */
const feel = [...(await measureFoods(browser, places)), ...(await measureTracker(browser, places))]
const { figures, scripts } = await measureOpening(browser, { ...places, family, olderFamily })
await browser.close()
// Compiled code grows for a long time: without it the memory holds what the app itself keeps.
const interpreter = await chromium.launch({ executablePath, args: ['--js-flags=--jitless'] })
const kept = [...(await measureKeptFoods(interpreter, places)), ...(await measureDay(interpreter, places))]
await interpreter.close()
printTable([...figures, ...feel, ...kept])
printPackages(build, scripts)
// Ends the process even if servers still listen, and sets off the exit handlers that delete the
// empty app and stop the services.
process.exit(0)
