import type local from '../../settings/local.json'

type Optional = { GOOGLE_SERVICES_FILE?: string; UPDATES_URL?: string; EAS_PROJECT_ID?: string }

/** Every configuration value by its name; settings/local.json holds the ones for the local services. */
export type Settings = typeof local & Optional
