const { withAndroidManifest } = require('expo/config-plugins')

const RULES = ['android:fullBackupContent', 'android:dataExtractionRules']

/** Secure storage and attribution both say what a backup may hold, and Android refuses to choose. The app's own word counts. */
module.exports = (config) =>
  withAndroidManifest(config, (withManifest) => {
    const { manifest } = withManifest.modResults
    manifest.application[0].$['tools:replace'] = RULES.join(',')
    return withManifest
  })
