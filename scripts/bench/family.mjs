import { serveApp } from '../serve.mjs'
import { startServices } from '../services.mjs'

// Only development and tests listen to what browsers report.
const overrides = { RECORDING_SINK_URL: '' }

const ask = async (address, method, body) => {
  const headers = { 'Content-Type': 'application/json' }
  const response = await fetch(address, { method, headers, body: JSON.stringify(body) })
  if (!response.ok) throw new Error(`${address} answered ${response.status}`)
  return response.json()
}

/** Starts services that hold the account with thousands of logs. `change` is done to each of its babies before. */
export async function startFamilyServices(change) {
  const { origin, stop } = await startServices({ env: { LOCAL_SERVICES_DATA: 'memory' } })
  process.on('exit', stop)
  await ask(`${origin}/_lab/reset`, 'POST', { seed: 'heavy' })
  if (change) {
    const { babies } = await ask(`${origin}/_lab/state`, 'GET')
    for (const baby of Object.values(babies)) change(baby)
    await ask(`${origin}/_lab/state`, 'PATCH', { babies })
  }
  return origin
}

/** Serves a built app, and resolves to its address. */
export async function serve(folder, services) {
  const server = await serveApp({ folder, port: 0, services, overrides })
  return `http://127.0.0.1:${server.address().port}/`
}
