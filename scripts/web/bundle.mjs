import { createRequire } from 'node:module'
import { rolldown } from 'rolldown'
import { at, root } from '../paths.mjs'
import { DRAFT, divide } from './chunks.mjs'
import { files } from './files.mjs'
import { loadingLater, needsOf } from './loadingLater.mjs'

const inBrowsers = createRequire(import.meta.url)('../../src/platform/inBrowsers.json')

/** Files of one name, the browser's half first. */
const EXTENSIONS = ['tsx', 'ts', 'mjs', 'js', 'jsx', 'json'].map((type) => `.${type}`)

const OPTIONS = {
  input: at('index.ts'),
  cwd: root,
  platform: 'browser',
  // It names conditions that only hold for phones.
  tsconfig: false,
  resolve: {
    alias: {
      '@': at('src'),
      '~assets': at('assets'),
      'react-native': 'react-native-web',
      ...Object.fromEntries(Object.entries(inBrowsers).map(([name, file]) => [name, at(file)])),
      // Its compiled files ask for all of the component library, which would keep it whole in the start.
      '@native-html/render': at('node_modules/@native-html/render/src/index.ts'),
      'node:async_hooks': false,
    },
    extensions: [...EXTENSIONS.slice(0, -1).map((type) => `.web${type}`), ...EXTENSIONS],
    mainFields: ['browser', 'module', 'main'],
  },
  // Packages for phones write JSX in files of either name.
  moduleTypes: { '.js': 'jsx' },
  transform: {
    target: 'es2022',
    jsx: 'react-jsx',
    define: {
      __DEV__: 'false',
      global: 'globalThis',
      'process.env.NODE_ENV': '"production"',
      'process.env.EXPO_OS': '"web"',
      'process.env.EXPO_BASE_URL': '""',
      'process.env.APP_MANIFEST': '{}',
      'process.env': '{}',
      // Two packages would run code by its text where there is no browser; named like this, it keeps no name from being shortened.
      eval: 'globalThis.eval',
    },
  },
  // An index only passes on what others declare: what nobody takes from it stays out.
  treeshake: {
    moduleSideEffects: [{ test: /^(?!.*node_modules).*[\\/]src[\\/].*[\\/]index\.ts$/, sideEffects: false }],
  },
  preserveEntrySignatures: false,
  // What packages do is theirs to mend.
  checks: { moduleLevelDirective: false, eval: false },
  // Some packages publish sources that pass on types as if they were values.
  shimMissingExports: true,
  onLog: (level, log, report) => log.code !== 'SHIMMED_EXPORT' && report(level, log),
  plugins: [files, loadingLater],
}

/** Writes the app's scripts and files to `output`. Says which scripts start it, and what each of the others needs. */
export async function bundle(output) {
  const build = await rolldown(OPTIONS)
  const draft = await build.generate({ codeSplitting: DRAFT })
  const { output: written } = await build.write({
    dir: output,
    entryFileNames: 'assets/[name]-[hash].js',
    // What screens share is named after all of them.
    chunkFileNames: ({ name }) => `assets/${name.split('~')[0]}-[hash].js`,
    sourcemap: true,
    minify: true,
    // Browsers then compile a script while it arrives, not function by function while the app waits for it.
    postBanner: '//# allFunctionsCalledOnLoad',
    codeSplitting: divide(draft.output),
  })
  await build.close()
  return needsOf(written)
}
