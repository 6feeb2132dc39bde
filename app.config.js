const path = require('node:path')
const linkedPages = require('./settings/linkedPages.json')
const { readSettings } = require('./settings/read.js')

const settings = readSettings()

/** The stores take each number once, and only a higher one than the last. */
const buildNumber = process.env.BUILD_NUMBER ?? '1'

/** Phones open the app for links of the web site only when it is served securely. */
const site = settings.WEB_ORIGIN.startsWith('https:') ? new URL(settings.WEB_ORIGIN) : undefined

/** Of the site's pages those that the app has too: everything else on it, such as the terms, is for the browser. */
const siteLinks = (site) => ({
  action: 'VIEW',
  autoVerify: true,
  category: ['BROWSABLE', 'DEFAULT'],
  data: linkedPages.map((page) => ({
    scheme: 'https',
    host: site.hostname,
    pathPrefix: `${site.pathname.replace(/\/$/, '')}/${page}`,
  })),
})

/** What both languages of the app say when a phone asks the parent on its behalf. The app never records sound; only the code it plays sound with could. */
const reasons = {
  en: {
    tracking: 'It shows us which of our adverts brought you here, so that we can reach other parents.',
    microphone: 'Morsella does not record sound.',
  },
  es: {
    tracking: 'Nos muestra qué anuncio te trajo hasta aquí, para poder llegar a otras familias.',
    microphone: 'Morsella no graba sonido.',
  },
}

/** Android's push notifications come through Firebase, whose file names the sender. */
const firebase = settings.GOOGLE_SERVICES_FILE
  ? require(path.resolve(__dirname, settings.GOOGLE_SERVICES_FILE))
  : undefined

/** @type {import('expo/config').ExpoConfig} */
module.exports = {
  name: 'Morsella',
  slug: 'morsella',
  owner: 'morsella',
  scheme: ['morsella', 'morsella-staging'],
  version: settings.VERSION_NUMBER_NEXT,
  runtimeVersion: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: './assets/app/icon.png',
  locales: {
    es: {
      ios: {
        NSUserTrackingUsageDescription: reasons.es.tracking,
        NSMicrophoneUsageDescription: reasons.es.microphone,
      },
    },
  },
  ...(settings.UPDATES_URL ? { updates: { url: settings.UPDATES_URL } } : {}),
  ios: {
    bundleIdentifier: 'com.tavorin.morsella',
    buildNumber,
    supportsTablet: false,
    ...(site ? { associatedDomains: [`applinks:${site.hostname}`] } : {}),
    // Left out where nobody sends any: a developer's own account can't sign for push notifications. Distribution sets "production".
    ...(settings.BRAZE_IOS_API_KEY ? { entitlements: { 'aps-environment': 'development' } } : {}),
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
    versionCode: Number(buildNumber),
    // iOS adds this one by itself.
    scheme: 'com.tavorin.morsella',
    adaptiveIcon: { foregroundImage: './assets/app/icon-foreground.png', backgroundColor: '#FFEED4' },
    ...(site ? { intentFilters: [siteLinks(site)] } : {}),
    ...(settings.GOOGLE_SERVICES_FILE ? { googleServicesFile: settings.GOOGLE_SERVICES_FILE } : {}),
    permissions: settings.BRAZE_ANDROID_API_KEY ? ['android.permission.POST_NOTIFICATIONS'] : [],
    blockedPermissions: [
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.READ_EXTERNAL_STORAGE',
      'android.permission.WRITE_EXTERNAL_STORAGE',
    ],
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/app/icon.png' },
  plugins: [
    // Sends what a release's crash reports are read with.
    ...(settings.SENTRY_PROJECT
      ? [['@sentry/react-native/expo', { organization: settings.SENTRY_ORG, project: settings.SENTRY_PROJECT }]]
      : []),
    './plugins/withOwnBackupRules.js',
    ['expo-tracking-transparency', { userTrackingPermission: reasons.en.tracking }],
    'expo-secure-store',
    'expo-font',
    'expo-video',
    [
      'expo-audio',
      { microphonePermission: reasons.en.microphone, recordAudioAndroid: false, enableBackgroundPlayback: false },
    ],
    ['expo-localization', { supportedLocales: { ios: ['en', 'es'] } }],
    ['expo-screen-orientation', { initialOrientation: 'PORTRAIT_UP' }],
    ['expo-splash-screen', { image: './assets/app/splash.png', backgroundColor: '#FFFFFF', imageWidth: 160 }],
    [
      '@braze/expo-plugin',
      {
        enableBrazeIosPush: true,
        enableFirebaseCloudMessaging: Boolean(firebase),
        firebaseCloudMessagingSenderId: firebase?.project_info.project_number,
        androidHandlePushDeepLinksAutomatically: true,
      },
    ],
  ],
  extra: { settings, ...(settings.EAS_PROJECT_ID ? { eas: { projectId: settings.EAS_PROJECT_ID } } : {}) },
}
