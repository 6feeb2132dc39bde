/*
 * Reports errors and warnings to Sentry. `start` configures the client with the given filters and
 * creates the navigation integration, which `registerNavigation` later ties to the navigation
 * container. The other methods call the client directly, without the waiting that `lazily` brings.
 */
import { appVersion, buildNumber } from '../../appInfo'
import { settings } from '../../settings'
import type { CrashReporting } from '../types'

type Sentry = typeof import('@sentry/react-native')

/** Loaded at the very start, unlike the other vendors: what breaks first is what has to be reported. */
const sentry = (): Sentry => require('@sentry/react-native')

/**
 * Created by `start`; a container registered before that is ignored.
 */
let navigation: ReturnType<Sentry['reactNavigationIntegration']> | undefined

export const crashReporting: CrashReporting = {
  start: ({ keepsBreadcrumb, filterEvent }) => {
    navigation = sentry().reactNavigationIntegration()
    sentry().init({
      dsn: settings.SENTRY_DSN,
      release: appVersion,
      dist: buildNumber || undefined,
      environment: 'production',
      tracesSampleRate: 0,
      integrations: [sentry().reactNativeTracingIntegration(), navigation],
      enabled: true,
      debug: false,
      enableAutoSessionTracking: false,
      // Returning null makes Sentry drop the breadcrumb.
      beforeBreadcrumb: (breadcrumb) => (keepsBreadcrumb(breadcrumb.category) ? breadcrumb : null),
      beforeSend: (event, { originalException }) => {
        // Null drops the whole report. Otherwise the result is copied onto Sentry's own event, so
        // fields missing from the result keep the values they had.
        const kept = filterEvent(event, originalException)
        return kept && Object.assign(event, kept)
      },
    })
  },
  captureException: (error, details) => void sentry().captureException(error, details),
  captureWarning: (message, details) => void sentry().captureMessage(message, { level: 'warning', ...details }),
  setUser: (user) => sentry().setUser(user),
  wrap: (root) => sentry().wrap(root),
  registerNavigation: (container) => navigation?.registerNavigationContainer(container),
}
