const { readSettings } = require('./settings/read.js')

const settings = readSettings()

/** @type {import('expo/config').ExpoConfig} */
module.exports = {
  name: 'Morsella',
  slug: 'morsella',
  owner: 'morsella',
  scheme: ['morsella', 'morsella-staging'],
  version: '4.30.0',
  runtimeVersion: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: './assets/app/icon.png',
  ...(settings.UPDATES_URL ? { updates: { url: settings.UPDATES_URL } } : {}),
  ios: {
    bundleIdentifier: 'com.tavorin.morsella',
    supportsTablet: false,
    infoPlist: {
      // The app stays upright until a video is on screen, which may turn.
      UISupportedInterfaceOrientations: [
        'UIInterfaceOrientationPortrait',
        'UIInterfaceOrientationLandscapeLeft',
        'UIInterfaceOrientationLandscapeRight',
      ],
    },
  },
  android: {
    package: 'com.tavorin.morsella',
    adaptiveIcon: { foregroundImage: './assets/app/icon-foreground.png', backgroundColor: '#FFEED4' },
    ...(settings.GOOGLE_SERVICES_FILE ? { googleServicesFile: settings.GOOGLE_SERVICES_FILE } : {}),
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/app/icon.png' },
  plugins: [
    'expo-tracking-transparency',
    'expo-secure-store',
    'expo-font',
    'expo-video',
    ['expo-screen-orientation', { initialOrientation: 'PORTRAIT_UP' }],
    ['expo-splash-screen', { image: './assets/app/splash.png', backgroundColor: '#FFFFFF', imageWidth: 160 }],
  ],
  extra: { settings, ...(settings.EAS_PROJECT_ID ? { eas: { projectId: settings.EAS_PROJECT_ID } } : {}) },
}
