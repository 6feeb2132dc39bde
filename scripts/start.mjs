/*
 * Runs the built app together with its local services until it is stopped. Dependencies are
 * installed first, and only then are the modules for building and serving imported. Settings and
 * the app's port are checked before the services start and the build runs, side by side.
 */
import { at } from './paths.mjs'
import { orSayWhy } from './run.mjs'
import { setUp } from './setup.mjs'

const port = Number(process.env.PORT ?? 8080)
const servicesPort = Number(process.env.LOCAL_SERVICES_PORT ?? 4310)

await setUp()
const [{ buildWeb }, { serveApp }, { freePort, startServices }, { default: read }] = await Promise.all([
  import('./build-web.mjs'),
  import('./serve.mjs'),
  import('./services.mjs'),
  import('../settings/read.js'),
])

await orSayWhy(async () => {
  // Before anything is built for nothing.
  read.readSettings()
  await freePort(port, 'PORT')
  const [services] = await Promise.all([startServices({ port: servicesPort }), buildWeb()])
  const stop = () => {
    services.stop()
    process.exit(0)
  }
  process.on('SIGINT', stop)
  process.on('SIGTERM', stop)
  // Also covers the exit in `orSayWhy`, when serving the app fails after the services have
  // started.
  process.on('exit', services.stop)
  await serveApp({ folder: at('dist/web'), port, services: services.origin })
  // Real services don't know the demo account.
  const account = process.env.MORSELLA_SETTINGS ? '' : '  Demo account    demo@example.test   Morsella-1\n'
  console.log(`\n  Morsella        http://127.0.0.1:${port}\n${account}\n  Ctrl-C ends it.`)
})
