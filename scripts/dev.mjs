/*
 * Starts the local services, writes settings that point to them, then hands the terminal to Expo
 * until it ends. Dependencies are installed first, which is why two modules are imported only
 * afterwards. Expo's exit code becomes this script's own.
 */
import { writeFileSync } from 'node:fs'
import { at } from './paths.mjs'
import { orSayWhy, run } from './run.mjs'
import { setUp } from './setup.mjs'

await setUp()
const [{ startServices }, { default: read }] = await Promise.all([
  import('./services.mjs'),
  import('../settings/read.js'),
])

const port = process.env.PORT ?? '8080'
await orSayWhy(async () => {
  read.readSettings()
  const services = await startServices({ port: Number(process.env.LOCAL_SERVICES_PORT ?? 4310), quiet: false })
  process.on('exit', services.stop)
  // Exiting explicitly runs the `exit` handlers, which stop the services.
  process.on('SIGTERM', () => process.exit(0))
  writeFileSync(
    at('public/settings.js'),
    `window.MORSELLA_SETTINGS = ${JSON.stringify(read.readSettings(services.origin))}\n`,
  )
})
const { code } = await run(process.execPath, [
  at('node_modules/expo/bin/cli'),
  'start',
  '--port',
  port,
  ...process.argv.slice(2),
])
process.exit(code)
