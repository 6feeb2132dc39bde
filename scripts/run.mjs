import { spawn } from 'node:child_process'
import { quietly, root } from './paths.mjs'

/** Runs a program with its output shown, or kept when `quiet`; resolves with its exit code and output. */
export function run(command, args, { env, quiet = false, cwd = root } = {}) {
  return new Promise((resolve, reject) => {
    const child = spawn(command, args, {
      cwd,
      env: { ...quietly, ...env },
      stdio: quiet ? ['ignore', 'pipe', 'pipe'] : ['ignore', 'inherit', 'inherit'],
    })
    let output = ''
    child.stdout?.on('data', (data) => {
      output += data
    })
    child.stderr?.on('data', (data) => {
      output += data
    })
    child.on('error', reject)
    child.on('close', (code) => resolve({ code: code ?? 1, output }))
  })
}

export async function must(command, args, options) {
  const { code, output } = await run(command, args, options)
  if (code === 0) return output
  console.error(output)
  throw new Error(`${command} ${args.join(' ')} failed`)
}
