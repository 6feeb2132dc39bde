export { type AeroBadgeStatus, AeroStatusBadgeComponent, type AeroStatusBadgeProps } from './AeroStatusBadgeComponent'
export { StatusBadge, type StatusBadgeKind } from './StatusBadge'
