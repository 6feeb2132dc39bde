import { startTransition, useEffect, useState } from 'react'

/**
 * Follows a value once the page stands without it: `first` is drawn until then. Unlike React's own deferred values it
 * doesn't wait for a long list below the page, which may still be drawing its rows.
 */
export function useDrawnLater<Value>(value: Value, first: Value): Value {
  const [drawn, setDrawn] = useState(first)
  useEffect(() => startTransition(() => setDrawn(value)), [value])
  return drawn
}
