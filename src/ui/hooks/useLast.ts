import { useEffect, useRef } from 'react'

/** The value, or the last one there was: a sheet keeps what it shows until it has closed. */
export function useLast<Value>(value: Value | null | undefined): Value | undefined {
  const last = useRef<Value>(undefined)
  useEffect(() => {
    if (value !== null && value !== undefined) last.current = value
  }, [value])
  return value ?? last.current
}
