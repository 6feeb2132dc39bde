import { whileRunning } from './life'

type Work = (...args: unknown[]) => void

const { setTimeout: later, setInterval: repeatedly, setImmediate: soon } = globalThis

/** What the platform adds to the engine in JavaScript, as it does on a phone. */
Object.assign(globalThis, {
  navigator: {},
  // Tells a phone from a debugger.
  nativeCallSyncHook: () => {},
  requestIdleCallback: (work: Work) => setTimeout(work),
  setTimeout: (work: Work, ms?: number, ...args: unknown[]) => later(whileRunning(work), ms, ...args).unref(),
  setInterval: (work: Work, ms?: number, ...args: unknown[]) => repeatedly(whileRunning(work), ms, ...args).unref(),
  setImmediate: (work: Work, ...args: unknown[]) => soon(whileRunning(work), ...args),
})
// biome-ignore lint/suspicious/noReactNativeDeepImports: the phones load it first of all, and nothing public does
require('react-native/Libraries/Core/setUpXHR')
