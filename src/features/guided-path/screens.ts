import { lazyScreen } from '@/core/navigation'

/** Not a screen, but loaded like one: it stands beside the tabs and brings its sheet only when there is an offer. */
export { MigrationOffer } from './migration/MigrationOffer'

export const screens = {
  migrationLoading: lazyScreen(() =>
    import('./migration/MigrationLoadingScreen').then((module) => module.MigrationLoadingScreen),
  ),
}
