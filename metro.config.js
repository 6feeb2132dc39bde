const { join } = require('node:path')
const { getDefaultConfig } = require('expo/metro-config')
const inBrowsers = require('./src/platform/inBrowsers.json')

const config = getDefaultConfig(__dirname)

/** The validator's messages in forty languages. No parent ever sees one. */
const isUnused = ({ filePath = '' }) => /[\\/]zod[\\/]v4[\\/]locales[\\/]index\./.test(filePath)

config.resolver.resolveRequest = (context, name, platform) => {
  const own = platform === 'web' && inBrowsers[name]
  if (own) return { type: 'sourceFile', filePath: join(__dirname, own) }
  const found = context.resolveRequest(context, name, platform)
  return isUnused(found) ? { type: 'empty' } : found
}

module.exports = config
