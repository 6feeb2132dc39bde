import type local from '../../settings/local.json'

/** Every configuration value by its name; settings/local.json holds the ones for the local services. */
export type Settings = typeof local.needed & typeof local.mayBeEmpty & { VERSION_NUMBER_NEXT: string }
