const { dirname } = require('node:path')
const { moduleNameMapper, resolver } = require('../jest.config.js')

const READY = [
  '@babel',
  '@jest',
  '@testing-library',
  'date-fns',
  'graphql',
  'pretty-format',
  'ramda',
  'react',
  'react-test-renderer',
  'rxjs',
  'semver',
  'typesense',
]

const phone = (name) => {
  const { watchPlugins: _, ...preset } = require(`jest-expo/${name}/jest-preset`)
  const [reactNative, expo] = preset.setupFiles
  return {
    ...preset,
    rootDir: dirname(__dirname),
    testMatch: ['<rootDir>/phones/*.test.ts'],
    testEnvironment: '<rootDir>/phones/engine.js',
    // They belong to other tests.
    modulePathIgnorePatterns: ['/__snapshots__/'],
    resolver,
    moduleNameMapper: { ...preset.moduleNameMapper, ...moduleNameMapper },
    // Packages are compiled too, as for phones, except large ones that Node reads as they are.
    transformIgnorePatterns: [`/node_modules/(${READY.join('|')})/`],
    setupFiles: [reactNative, '<rootDir>/phones/platform.ts', expo, '<rootDir>/phones/doubles.ts'],
  }
}

/** @type {import('jest').Config} */
module.exports = {
  projects: [phone('ios'), phone('android')],
  globalSetup: '<rootDir>/services.js',
  globalTeardown: '<rootDir>/services.js',
  // Never reached: a step that waits in vain ends the walk long before, and says for what.
  testTimeout: 900_000,
}
