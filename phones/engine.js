const { runInNewContext } = require('node:vm')
const Environment = require('@react-native/jest-preset/jest/react-native-env')

/** What the phones' engine has beside the language itself. Everything else that the app finds there is added in JavaScript. */
const ENGINE = new Set([
  'clearImmediate',
  'clearInterval',
  'clearTimeout',
  'console',
  'global',
  'performance',
  'process',
  'queueMicrotask',
  'setImmediate',
  'setInterval',
  'setTimeout',
  'TextEncoder',
])

/** Parts of the language that it doesn't have, or not in every version. */
const UNKNOWN = {
  globalThis: ['Atomics', 'FinalizationRegistry', 'Iterator', 'SharedArrayBuffer', 'WebAssembly'],
  Array: ['fromAsync'],
  'Array.prototype': ['toReversed', 'toSorted', 'toSpliced', 'with'],
  Intl: ['DisplayNames', 'ListFormat', 'Locale', 'PluralRules', 'RelativeTimeFormat', 'Segmenter'],
  Map: ['groupBy'],
  Object: ['groupBy'],
  Promise: ['try', 'withResolvers'],
  'Set.prototype': ['difference', 'intersection', 'isSubsetOf', 'isSupersetOf', 'symmetricDifference', 'union'],
  'String.prototype': ['isWellFormed', 'toWellFormed'],
}

/** A phone's engine in place of Node: code that needs what only Node has fails here as it would on a phone. */
module.exports = class extends Environment {
  constructor(...given) {
    super(...given)
    const { global } = this
    const language = new Set(runInNewContext('Object.getOwnPropertyNames(globalThis)'))
    for (const name of Object.getOwnPropertyNames(global)) {
      if (!language.has(name) && !ENGINE.has(name)) delete global[name]
    }
    for (const [path, names] of Object.entries(UNKNOWN)) {
      const owner = path.split('.').reduce((object, name) => object[name], global)
      for (const name of names) delete owner[name]
    }
  }
}
