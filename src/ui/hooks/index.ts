export { useDebounce } from './useDebounce'
export { useScrollDirection } from './useScrollDirection'
