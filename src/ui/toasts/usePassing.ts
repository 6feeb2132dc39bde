import { useEffect, useEffectEvent, useState } from 'react'
import { useSharedValue, withTiming } from '@/platform/motion'

const FADE = 300

interface Passing {
  visible: boolean
  /** Names what is shown: another one that is asked for while the last one leaves comes back in full. */
  subject: string
  /** Milliseconds; none stays until it is hidden. */
  duration?: number
  onGone?: () => void
}

type State = { phase: 'gone' | 'shown' | 'leaving'; entrances: number }

const enter = (now: State): State => (now.phase === 'shown' ? now : { phase: 'shown', entrances: now.entrances + 1 })
const leave = (now: State): State => (now.phase === 'shown' ? { ...now, phase: 'leaving' } : now)

/** The life of something that comes, stays for a while and goes. `progress` runs from 0 (away) to 1 (in place). */
export function usePassing({ visible, subject, duration, onGone }: Passing) {
  const [{ phase, entrances }, setState] = useState<State>({ phase: 'gone', entrances: 0 })
  const [asked, setAsked] = useState({ visible: false, subject })
  const progress = useSharedValue(0)
  const isShown = phase === 'shown'
  const end = useEffectEvent(() => {
    setState((now) => ({ ...now, phase: 'gone' }))
    onGone?.()
  })

  if (asked.visible !== visible || asked.subject !== subject) {
    setAsked({ visible, subject })
    setState(visible ? enter : leave)
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: every entrance has its own time
  useEffect(() => {
    if (!isShown || duration === undefined) return
    const timer = setTimeout(() => setState(leave), duration)
    return () => clearTimeout(timer)
  }, [entrances, isShown, duration])

  useEffect(() => {
    if (phase === 'gone') return
    progress.value = withTiming(phase === 'shown' ? 1 : 0, { duration: FADE })
    if (phase === 'shown') return
    const timer = setTimeout(end, FADE)
    return () => clearTimeout(timer)
  }, [phase, progress])

  return { isDrawn: phase !== 'gone', isShown, progress, leave: () => setState(leave) }
}
