import { networkInterfaces } from 'node:os'
import { at } from './paths.mjs'
import { orSayWhy, run } from './run.mjs'
import { setUp } from './setup.mjs'

const platform = process.argv[2]
const port = Number(process.env.LOCAL_SERVICES_PORT ?? 4310)

/** A phone on the same network reaches this machine by its own address, not by the loopback one. */
const address =
  Object.values(networkInterfaces())
    .flat()
    .find((network) => network?.family === 'IPv4' && !network.internal)?.address ?? '127.0.0.1'

await setUp()
const [{ startServices }, { default: read }] = await Promise.all([
  import('./services.mjs'),
  import('../settings/read.js'),
])
const services = await orSayWhy(() => {
  read.readSettings()
  return startServices({ port, env: { LOCAL_SERVICES_HOST: '0.0.0.0' } })
})
process.on('exit', services.stop)
// The native project is generated here and never committed.
const { code } = await run(
  process.execPath,
  [at('node_modules/expo/bin/cli'), `run:${platform}`, ...process.argv.slice(3)],
  {
    env: { MORSELLA_SERVICES: `http://${address}:${port}` },
  },
)
process.exit(code)
