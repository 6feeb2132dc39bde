import { createHash } from 'node:crypto'
import { existsSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { at, root } from './paths.mjs'
import { must } from './run.mjs'

const INPUTS = [
  'index.ts',
  'app.config.js',
  'babel.config.js',
  'metro.config.js',
  'package-lock.json',
  'tsconfig.json',
  'public',
  'assets',
  'settings',
  'src',
]

function* files(path) {
  if (!existsSync(path)) return
  if (!statSync(path).isDirectory()) yield path
  else for (const name of readdirSync(path).sort()) yield* files(`${path}/${name}`)
}

function inputsDigest() {
  const digest = createHash('sha256')
  for (const input of INPUTS) {
    for (const file of files(at(input))) {
      if (/\.test\.tsx?$|public\/settings\.js$/.test(file)) continue
      digest.update(file.slice(root.length)).update('\0').update(readFileSync(file))
    }
  }
  return digest.digest('hex')
}

/** Makes the release build of the project in `project`. */
export const exportWeb = (output, project = root) =>
  must(
    process.execPath,
    [at('node_modules/expo/bin/cli'), 'export', '-p', 'web', '--source-maps', '--output-dir', output],
    {
      cwd: project,
      quiet: true,
      // What nothing imports stays out of the first download.
      env: { CI: '1', EXPO_UNSTABLE_TREE_SHAKING: '1', EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1' },
    },
  )

/** Lets browsers compile the scripts beside the page while they arrive, not function by function while the app starts. */
function compileEarly(output) {
  const scripts = join(output, '_expo/static/js/web')
  for (const name of readdirSync(scripts).filter((name) => name.endsWith('.js'))) {
    const file = join(scripts, name)
    writeFileSync(file, `//# allFunctionsCalledOnLoad\n${readFileSync(file, 'utf8')}`)
    const map = JSON.parse(readFileSync(`${file}.map`, 'utf8'))
    // The added line comes from no source.
    writeFileSync(`${file}.map`, JSON.stringify({ ...map, mappings: `;${map.mappings}` }))
  }
}

/** Builds the browser app into dist/web, unless nothing it is made of has changed. */
export async function buildWeb() {
  const mark = at('dist/web.inputs')
  const inputs = inputsDigest()
  if (existsSync(at('dist/web/index.html')) && existsSync(mark) && readFileSync(mark, 'utf8') === inputs) return
  console.log('Building the app for the browser …')
  rmSync(mark, { force: true })
  await exportWeb(at('dist/web'))
  compileEarly(at('dist/web'))
  writeFileSync(mark, inputs)
}
