module.exports = (api) => {
  api.cache(true)
  return {
    presets: ['babel-preset-expo'],
    // Tests run as CommonJS, where what loads later is required like the rest.
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  }
}
