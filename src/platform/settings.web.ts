import type { Settings } from './settingsTable'

declare global {
  interface Window {
    MORSELLA_SETTINGS?: Settings
  }
}

/** The server hands them out beside the page, so one build serves any set of services. */
export const settings = (window.MORSELLA_SETTINGS ?? {}) as Settings
