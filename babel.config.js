module.exports = (api) => {
  // Browsers run worklets as they are; only phones need their source beside them.
  const isWeb = api.caller((caller) => caller?.platform === 'web')
  return {
    presets: [['babel-preset-expo', { worklets: false, reanimated: false }]],
    plugins: [['react-native-worklets/plugin', { omitNativeOnlyData: isWeb }]],
    // Tests run as CommonJS, where what loads later is required like the rest.
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  }
}
