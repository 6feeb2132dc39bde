const { join } = require('node:path')
const { getSentryExpoConfig } = require('@sentry/react-native/metro')
const inBrowsers = require('./src/platform/inBrowsers.json')

/** Names each bundle, so that crash reports find the source map that belongs to it. */
const config = getSentryExpoConfig(__dirname)

/** The validator's messages in forty languages. No parent ever sees one. */
const isUnused = ({ filePath = '' }) => /[\\/]zod[\\/]v4[\\/]locales[\\/]index\./.test(filePath)

config.resolver.resolveRequest = (context, name, platform) => {
  const own = platform === 'web' && inBrowsers[name]
  if (own) return { type: 'sourceFile', filePath: join(__dirname, own) }
  const found = context.resolveRequest(context, name, platform)
  return isUnused(found) ? { type: 'empty' } : found
}

module.exports = config
