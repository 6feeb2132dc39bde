/**
 * The plugin lengthens a list in its own options with every file it reads. They are part of the name under which tests
 * keep a file's compiled form, so none would ever be found again; here the list stays as it is first written.
 */
let forwarded
const workletOptions = Object.defineProperty({}, 'importForwarding', {
  get: () => forwarded,
  set: (list) => {
    forwarded ??= list
  },
})

module.exports = (api) => {
  // Browsers have one thread, and `platform/motion` does there without the library that knows worklets.
  const isWeb = api.caller((caller) => caller?.platform === 'web')
  return {
    presets: [['babel-preset-expo', { worklets: false, reanimated: false }]],
    plugins: isWeb ? [] : [['react-native-worklets/plugin', workletOptions]],
    // Tests run as CommonJS, where what loads later is required like the rest.
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  }
}
