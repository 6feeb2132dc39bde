import { useEffect, useState } from 'react'

/** The value as it was once it had rested for `ms` milliseconds. */
export function useDebounce<Value>(value: Value, ms: number): Value {
  const [rested, setRested] = useState(value)
  useEffect(() => {
    const timer = setTimeout(() => setRested(value), ms)
    return () => clearTimeout(timer)
  }, [value, ms])
  return rested
}
