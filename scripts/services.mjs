import { spawn } from 'node:child_process'
import { createServer } from 'node:net'
import { at, root } from './paths.mjs'

/** Keeps the program small and loads it without the slower module hooks. */
const FLAGS = ['--max-semi-space-size=8', '--max-old-space-size=200', '--require', 'tsx/cjs']

/** A port that nobody uses at the moment: the wanted one, which a setting names, or any. */
export const freePort = (wanted = 0, setting = '') =>
  new Promise((resolve, reject) => {
    const server = createServer()
    server.on('error', (error) =>
      reject(error.code === 'EADDRINUSE' ? new Error(`Port ${wanted} is taken; ${setting} can name another.`) : error),
    )
    server.listen(wanted, '127.0.0.1', () => {
      const { port } = server.address()
      server.close(() => resolve(port))
    })
  })

/**
 * Starts the local services, on any free port when none is named, and resolves once they say that they are ready.
 * @param {{ port?: number, env?: Record<string, string>, quiet?: boolean }} options
 */
export async function startServices({ port: wanted, env = {}, quiet = true }) {
  const port = await freePort(wanted, 'LOCAL_SERVICES_PORT')
  const child = spawn(process.execPath, [...FLAGS, at('services/main.ts')], {
    cwd: root,
    env: { ...process.env, LOCAL_SERVICES_PORT: String(port), ...env },
    stdio: ['ignore', 'pipe', 'inherit'],
  })
  if (!quiet) child.stdout.pipe(process.stdout)
  await new Promise((resolve, reject) => {
    child.stdout.once('data', resolve)
    child.once('exit', (code) => reject(new Error(`The local services ended (${code}).`)))
  })
  child.stdout.resume()
  return { origin: `http://127.0.0.1:${port}`, stop: () => child.kill() }
}
