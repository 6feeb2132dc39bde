/*
 * Checks the imports in src against the order of its layers and exits with 1 when any breaks it.
 * Import paths are found by pattern, turned into paths relative to src, and judged by their first
 * two folders. Test files are left out.
 */
import { readdirSync, readFileSync } from 'node:fs'
import { dirname, join, relative, sep } from 'node:path'
import { at } from './paths.mjs'

/** Each folder of src imports only from those before it. */
const LAYERS = ['platform', 'i18n', 'model', 'core', 'ui', 'content', 'common', 'features', 'app']

const SOURCE = /(?<!\.test)\.tsx?$/
const IMPORTS = /(?:\bfrom|\bimport|\bimport\(|\brequire\()\s*['"](@\/|\.{1,2}\/?)([^'"]*)['"]/g

const src = at('src')

function faultIn(file, target) {
  const [layer, feature] = file.split(sep)
  const [wanted, otherFeature] = target.split(sep)
  // `core` importing from `ui` compares 4 > 3 and is a fault; the other way round is allowed.
  if (LAYERS.indexOf(wanted) > LAYERS.indexOf(layer)) {
    return `${layer}/ lies below ${wanted}/: move down what both need, or this file up.`
  }
  if (layer === 'features' && wanted === layer && feature !== otherFeature) {
    return 'No feature imports another: what two of them need goes to common/.'
  }
}

const faults = readdirSync(src, { recursive: true })
  .filter((file) => SOURCE.test(file))
  .flatMap((file) =>
    [...readFileSync(join(src, file), 'utf8').matchAll(IMPORTS)].flatMap(([, start, rest]) => {
      // In core/a.ts, '../ui/b' becomes ui/b, the same as '@/ui/b'.
      const target = start === '@/' ? join(rest) : relative(src, join(src, dirname(file), start, rest))
      const fault = faultIn(file, target)
      return fault ? `src/${file} imports ${start}${rest}\n  ${fault}` : []
    }),
  )

for (const fault of faults) console.error(fault)
process.exit(faults.length > 0 ? 1 : 0)
