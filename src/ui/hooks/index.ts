export { useBusy } from './useBusy'
export { useDebounce } from './useDebounce'
export { useLast } from './useLast'
export { type ScrollReport, useScrollDirection } from './useScrollDirection'
