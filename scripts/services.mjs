import { spawn } from 'node:child_process'
import { at, root } from './paths.mjs'

/** Keeps the program small and loads it without the slower module hooks. */
const FLAGS = ['--max-semi-space-size=8', '--max-old-space-size=200', '--require', 'tsx/cjs']

/** Starts the local services and resolves once they answer. */
export async function startServices({ port, env = {}, quiet = true }) {
  const child = spawn(process.execPath, [...FLAGS, at('services/main.ts')], {
    cwd: root,
    env: { ...process.env, LOCAL_SERVICES_PORT: String(port), ...env },
    stdio: ['ignore', quiet ? 'ignore' : 'inherit', 'inherit'],
  })
  const ended = new Promise((_, reject) => {
    child.once('exit', (code) => reject(new Error(`The local services ended (${code}); is port ${port} taken?`)))
  })
  ended.catch(() => {})
  const origin = `http://127.0.0.1:${port}`
  const answers = async () => {
    for (;;) {
      try {
        return await fetch(`${origin}/_lab/rules`)
      } catch {
        await new Promise((resolve) => setTimeout(resolve, 50))
      }
    }
  }
  await Promise.race([answers(), ended])
  return { origin, stop: () => child.kill() }
}
