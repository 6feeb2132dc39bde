import { useEffect, useState } from 'react'
import { useReducedMotion } from '@/platform/motion'

/** Counts up as time passes, for pictures that take turns. It stands still for who asks for less motion. */
export function useTurns(milliseconds: number): number {
  const isStill = useReducedMotion()
  const [turns, setTurns] = useState(0)
  useEffect(() => {
    if (isStill) return
    const timer = setInterval(() => setTurns((now) => now + 1), milliseconds)
    return () => clearInterval(timer)
  }, [isStill, milliseconds])
  return turns
}
