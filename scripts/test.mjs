/*
 * Runs all the project's checks and ends with one total and one exit code. Independent checks run
 * side by side; the browser tests wait for the build, and the release bundles come last. Checks
 * add their failures to a shared total, and the tests' JSON reports then add the single tests.
 */
import { existsSync, mkdirSync, readFileSync, rmSync } from 'node:fs'
import { at } from './paths.mjs'
import { setUp } from './setup.mjs'

await setUp()
const [{ run }, { buildWeb }, { ensureChromium }] = await Promise.all([
  import('./run.mjs'),
  import('./build-web.mjs'),
  import('./chromium.mjs'),
])

const node = (script, ...args) => [process.execPath, [at('node_modules', script), ...args]]
const total = { passed: 0, failed: 0 }

/** Runs one check; its output shows only when it fails. */
async function check(name, work) {
  const start = Date.now()
  // A check that throws becomes a failed one, so `check` never rejects and the others run to their
  // end.
  const { code, output } = await work().catch((error) => ({ code: 1, output: String(error.stack ?? error) }))
  const seconds = Math.round((Date.now() - start) / 1000)
  console.log(`${code === 0 ? 'ok    ' : 'FAILED'} ${name} (${seconds} s)`)
  if (code !== 0) {
    console.log(output)
    total.failed += 1
  }
  return code === 0
}

/**
 * Returns a function, so that the program starts only when `check` calls it and its time is
 * measured.
 */
const command = (program, env) => () => run(program[0], program[1], { quiet: true, env })

/**
 * With 3 failed tests, the check has added 1 and this adds the other 2. A missing report, as after
 * a crash or skipped browser tests, adds nothing.
 */
function count(file, read) {
  if (!existsSync(file)) return
  const { passed, failed } = read(JSON.parse(readFileSync(file, 'utf8')))
  total.passed += passed
  // The check itself already counts as one failure.
  total.failed += Math.max(0, failed - 1)
}

const unitReport = at('test-results/unit.json')
const phoneReport = at('test-results/phones.json')
const browserReport = at('test-results/browser.json')
// Reports of an earlier run would otherwise be counted when a check writes none.
rmSync(at('test-results'), { recursive: true, force: true })
mkdirSync(at('test-results'))

const chromium = await ensureChromium()
/**
 * Only the fourth result is taken, so the browser build has to stay fourth in this list.
 */
const [, , , isBuilt] = await Promise.all([
  check('types', command(node('typescript/bin/tsc', '--noEmit'))),
  check('lint and format', command(node('@biomejs/biome/bin/biome', 'check', '--error-on-warnings'))),
  check('layers', command([process.execPath, [at('scripts/layers.mjs')]])),
  check('browser build', () => buildWeb().then(() => ({ code: 0, output: '' }))),
  check(
    'unit and component tests',
    command(node('jest/bin/jest.js', '--ci', '--maxWorkers=4', '--json', `--outputFile=${unitReport}`)),
  ),
  check(
    'walk through the app on iOS and Android',
    command(
      node('jest/bin/jest.js', '--ci', '--config', 'phones/jest.config.js', '--json', `--outputFile=${phoneReport}`),
    ),
  ),
])
if (isBuilt) {
  await check(
    'browser tests',
    command(node('@playwright/test/cli.js', 'test', '--config', 'e2e'), {
      CHROMIUM: chromium,
      E2E_REPORT: browserReport,
      E2E_WORKERS: '6',
    }),
  )
}
await check(
  'release bundles for Android and iOS',
  command(node('expo/bin/cli', 'export', '-p', 'android', '-p', 'ios', '--output-dir', 'dist/phones'), { CI: '1' }),
)

for (const report of [unitReport, phoneReport]) {
  count(report, ({ numPassedTests, numFailedTests }) => ({ passed: numPassedTests, failed: numFailedTests }))
}
// A flaky test, one that passed when tried again, counts as passed.
count(browserReport, ({ stats }) => ({ passed: stats.expected + stats.flaky, failed: stats.unexpected }))
console.log(`\n${total.passed} passed, ${total.failed} failed`)
// A run in which no test passed fails as well, even without a failure.
process.exit(total.failed === 0 && total.passed > 0 ? 0 : 1)
