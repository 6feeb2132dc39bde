import { createServer } from './server'

const start = async () => {
  const app = await createServer({ now: () => new Date(), timeZone: Intl.DateTimeFormat().resolvedOptions().timeZone })
  const address = await app.listen({
    port: Number(process.env.LOCAL_SERVICES_PORT ?? 4310),
    host: process.env.LOCAL_SERVICES_HOST ?? '127.0.0.1',
  })
  console.log(`local services at ${address}`)
}

start().catch((error: unknown) => {
  console.error(error)
  process.exitCode = 1
})
