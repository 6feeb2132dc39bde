import { existsSync, readFileSync } from 'node:fs'
import { SourceMap } from 'node:module'
import { join } from 'node:path'

/** Every so many characters a script's source map is asked whose they are. */
const STEP = 25
const SHOWN = 10

/** A package, or a folder of the app. */
const ownerOf = (source = 'the bundler itself') =>
  /.*node_modules\/((?:@[^/]+\/)?[^/]+)/.exec(source)?.[1] ?? /src\/[^/]+\/[^/]+/.exec(source)?.[0] ?? source

/** The owners with the largest parts of the scripts, in packed bytes. */
function largestIn(build, scripts) {
  const sizes = new Map()
  for (const { path, packed } of scripts) {
    const file = join(build, path)
    if (!existsSync(`${file}.map`)) continue
    const text = readFileSync(file, 'utf8')
    const map = new SourceMap(JSON.parse(readFileSync(`${file}.map`, 'utf8')))
    for (const [number, line] of text.split('\n').entries()) {
      for (let column = 0; column < line.length; column += STEP) {
        const owner = ownerOf(map.findEntry(number, column).originalSource)
        sizes.set(owner, (sizes.get(owner) ?? 0) + (packed * STEP) / text.length)
      }
    }
  }
  return [...sizes].toSorted(([, one], [, other]) => other - one).slice(0, SHOWN)
}

export function printPackages(build, scripts) {
  console.log('\nThe largest parts of the script before the first screen, signed in')
  for (const [owner, size] of largestIn(build, scripts)) {
    console.log(`${`${Math.round(size / 1000)} kB`.padStart(8)}   ${owner}`)
  }
}
