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
    // Else it would go on and hold its port.
    const end = () => child.kill()
    process.once('exit', end)
    child.on('error', reject)
    child.on('close', (code) => {
      process.off('exit', end)
      resolve({ code: code ?? 1, output })
    })
  })
}

/** A setting or a port that is wrong is put right by whoever reads the message; where in the code it showed is noise. */
export async function orSayWhy(work) {
  try {
    return await work()
  } catch (error) {
    console.error(error instanceof Error ? error.message : error)
    process.exit(1)
  }
}

export async function must(command, args, options) {
  const { code, output } = await run(command, args, options)
  if (code === 0) return output
  console.error(output)
  throw new Error(`${command} ${args.join(' ')} failed`)
}
