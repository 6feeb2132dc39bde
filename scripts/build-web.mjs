/*
 * Builds the browser app only when something it is made of has changed. A SHA-256 over the names
 * and contents of the inputs is compared with the one kept in dist/web.inputs. When they differ,
 * or the page is gone, dist/web is emptied, bundled and given its page.
 */
import { createHash } from 'node:crypto'
import { existsSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs'
import { at, root } from './paths.mjs'
import { bundle } from './web/bundle.mjs'
import { writePage } from './web/page.mjs'

const INPUTS = ['index.ts', 'package-lock.json', 'tsconfig.json', 'public', 'assets', 'settings', 'src', 'scripts/web']

function* files(path) {
  if (!existsSync(path)) return
  if (!statSync(path).isDirectory()) yield path
  else for (const name of readdirSync(path).sort()) yield* files(`${path}/${name}`)
}

function inputsDigest() {
  const digest = createHash('sha256')
  for (const input of INPUTS) {
    for (const file of files(at(input))) {
      // scripts/dev.mjs rewrites public/settings.js, which alone must not cause a build.
      if (/\.test\.tsx?$|public\/settings\.js$/.test(file)) continue
      digest.update(file.slice(root.length)).update('\0').update(readFileSync(file))
    }
  }
  return digest.digest('hex')
}

/** Builds the browser app into dist/web, unless nothing it is made of has changed. */
export async function buildWeb() {
  const mark = at('dist/web.inputs')
  const inputs = inputsDigest()
  if (existsSync(at('dist/web/index.html')) && existsSync(mark) && readFileSync(mark, 'utf8') === inputs) return
  console.log('Building the app for the browser …')
  rmSync(at('dist/web'), { recursive: true, force: true })
  await writePage(at('dist/web'), await bundle(at('dist/web')))
  // Comes last, so that a build that throws is not taken for done.
  writeFileSync(mark, inputs)
}
