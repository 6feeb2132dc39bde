/*
 * Finds a Chromium for the browser tests, or gets one. The search is repeated after an
 * installation, which is tried only as root where apt-get runs. With no browser in the end, the
 * process exits with 1, so callers need not handle a missing path.
 */
import { execFileSync } from 'node:child_process'
import { existsSync } from 'node:fs'
import { delimiter, join } from 'node:path'
import { run } from './run.mjs'

const NAMES = ['chromium', 'chromium-browser', 'google-chrome-stable', 'google-chrome', 'chrome']
const PLACES = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
]

/** The browser to test in: the setting CHROMIUM, else one found on the path. */
export function findChromium() {
  if (process.env.CHROMIUM) return process.env.CHROMIUM
  const folders = (process.env.PATH ?? '').split(delimiter)
  // Goes folder by folder, so an earlier folder wins over an earlier name; gives undefined when
  // nothing exists.
  return [...folders.flatMap((folder) => NAMES.map((name) => join(folder, name))), ...PLACES].find(existsSync)
}

const hasApt = () => {
  try {
    execFileSync('apt-get', ['--version'], { stdio: 'ignore' })
    return true
  } catch {
    return false
  }
}

export async function ensureChromium() {
  const found = findChromium()
  if (found) return found
  if (process.getuid?.() === 0 && hasApt()) {
    console.log('Installing chromium …')
    await run('apt-get', ['update'], { quiet: true })
    await run('apt-get', ['install', '-y', '--no-install-recommends', 'chromium'], {
      quiet: true,
      env: { DEBIAN_FRONTEND: 'noninteractive' },
    })
    // `run` resolves on a failing exit code too, so only this second search tells whether the
    // installation worked.
    const installed = findChromium()
    if (installed) return installed
  }
  console.error('The browser tests need Chromium: install it, or name one in the setting CHROMIUM.')
  process.exit(1)
}
