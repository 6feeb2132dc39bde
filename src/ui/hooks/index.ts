export { useBusy } from './useBusy'
export { useDebounce } from './useDebounce'
export { type ScrollReport, useScrollDirection } from './useScrollDirection'
