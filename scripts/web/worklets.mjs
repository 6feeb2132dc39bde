/*
 * A bundler plugin that runs the worklets Babel plugin over the source files that seem to need it.
 * The filter decides first by file name and then by text, so the other files skip Babel. What
 * passes goes to the handler, which returns Babel's promise of code and source map.
 */
import { createRequire } from 'node:module'
import { transformAsync } from '@babel/core'

/**
 * An ES module has no `require`, so one is made here. The lookup starts from this script and gives
 * a full path, which makes it independent of where the transformed file lies.
 */
const plugin = createRequire(import.meta.url).resolve('react-native-worklets/plugin')

/**
 * `id` skips the built files of the worklets library and takes names that end in `.js`, `.mjs`,
 * `.ts` or `.tsx`. `code` is a plain text search: a file with `withTiming` passes, even if the
 * word stands in a comment, and one without any of these words is left as it is. Code that relies
 * on another helper alone needs its name added here.
 */
export const worklets = {
  name: 'worklets',
  transform: {
    filter: {
      id: /^(?!.*react-native-worklets\/lib).*\.(m?js|tsx?)$/,
      code: /worklet|useAnimated|useDerived|with(Timing|Spring)|runOn/,
    },
    // Babel's own config files are switched off, so that this one plugin is all that is applied.
    // The parser plugins only let Babel read the syntax. JSX is left out for `.ts`, where
    // `<T>value` is a type assertion and would be read as a tag; `.tsx`, `.js` and `.mjs` files
    // get both.
    handler: (code, file) =>
      transformAsync(code, {
        filename: file,
        configFile: false,
        babelrc: false,
        sourceMaps: true,
        parserOpts: { plugins: ['typescript', ...(file.endsWith('.ts') ? [] : ['jsx'])] },
        plugins: [[plugin, { omitNativeOnlyData: true }]],
      }),
  },
}
