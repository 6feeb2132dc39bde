/*
 * Writes a tiny Expo project into a new temporary folder, links this repository's node_modules
 * into it and exports it for the web. The caller receives the build's folder and must call
 * `remove` itself to delete the whole project.
 */
import { mkdtempSync, rmSync, symlinkSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { at } from '../paths.mjs'
import { must } from '../run.mjs'

/**
 * Metro needs the real node_modules among its watch folders, as the link leads out of the project.
 */
const FILES = {
  'package.json': JSON.stringify({ name: 'empty', version: '1.0.0', main: 'index.js' }),
  'app.json': JSON.stringify({ expo: { name: 'empty', slug: 'empty', web: { bundler: 'metro', output: 'single' } } }),
  'metro.config.js': `
    const config = require('expo/metro-config').getDefaultConfig(__dirname)
    module.exports = { ...config, watchFolders: [${JSON.stringify(at('node_modules'))}] }`,
  'index.js': `
    import { registerRootComponent } from 'expo'
    import { createElement } from 'react'
    import { Text } from 'react-native'
    registerRootComponent(() => createElement(Text, null, 'Ready'))`,
}

/** The least that the same Expo, React and React Native can show: what the app's own figures are compared with. */
export async function buildEmptyApp() {
  const folder = mkdtempSync(join(tmpdir(), 'empty-app-'))
  for (const [name, text] of Object.entries(FILES)) writeFileSync(join(folder, name), text)
  symlinkSync(at('node_modules'), join(folder, 'node_modules'), 'junction')
  const expo = at('node_modules/expo/bin/cli')
  const options = { cwd: folder, quiet: true, env: { CI: '1' } }
  await must(process.execPath, [expo, 'export', '-p', 'web', '--output-dir', join(folder, 'dist')], options)
  // Removal is synchronous because exit handlers cannot wait, and it deletes the link, not the
  // packages behind it.
  return { folder: join(folder, 'dist'), remove: () => rmSync(folder, { recursive: true, force: true }) }
}
