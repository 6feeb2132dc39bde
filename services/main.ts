import { join } from 'node:path'
import { dataFolder } from './dataFolder'
import { createServer } from './server'

const { LOCAL_SERVICES_PORT = '4310', LOCAL_SERVICES_HOST = '127.0.0.1' } = process.env

const start = async () => {
  const app = await createServer(dataFolder && join(dataFolder, 'state.json'))
  const end = () => {
    app.close().then(
      () => process.exit(0),
      (error: unknown) => {
        console.error(error)
        process.exit(1)
      },
    )
  }
  process.on('SIGTERM', end)
  process.on('SIGINT', end)
  const address = await app.listen({ port: Number(LOCAL_SERVICES_PORT), host: LOCAL_SERVICES_HOST })
  console.log(`local services at ${address}`)
}

start().catch((error: unknown) => {
  // A port that is taken is no fault of the code: where it showed there says nothing.
  console.error(error instanceof Error && 'syscall' in error ? error.message : error)
  process.exit(1)
})
