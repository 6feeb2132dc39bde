export { type AeroBadgeStatus, AeroStatusBadgeComponent } from './AeroStatusBadgeComponent'
export { StatusBadge, type StatusBadgeKind } from './StatusBadge'
