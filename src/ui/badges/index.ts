export { type AeroBadgeStatus, AeroStatusBadgeComponent, type ReactionMark } from './AeroStatusBadgeComponent'
export { StatusBadge, type StatusBadgeKind } from './StatusBadge'
