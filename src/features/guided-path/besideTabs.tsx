/** Stands beside the tabs and brings its sheet only when there is an offer. */
export { MigrationOffer } from './migration/MigrationOffer'
