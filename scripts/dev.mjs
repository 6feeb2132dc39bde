import { writeFileSync } from 'node:fs'
import { at } from './paths.mjs'
import { setUp } from './setup.mjs'

await setUp()
const [{ run }, { startServices }, { default: read }] = await Promise.all([
  import('./run.mjs'),
  import('./services.mjs'),
  import('../settings/read.js'),
])

const port = process.env.PORT ?? '8080'
const services = await startServices({ port: Number(process.env.LOCAL_SERVICES_PORT ?? 4310), quiet: false })
process.on('exit', services.stop)
process.on('SIGTERM', () => process.exit(0))
writeFileSync(
  at('public/settings.js'),
  `window.MORSELLA_SETTINGS = ${JSON.stringify(read.readSettings(services.origin))}\n`,
)
const { code } = await run(process.execPath, [
  at('node_modules/expo/bin/cli'),
  'start',
  '--port',
  port,
  ...process.argv.slice(2),
])
process.exit(code)
