import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffectEvent } from 'react'
import { AppState } from 'react-native'

/** Runs `work` at once and again and again while the calling page is in front and the app awake. */
export function useWhileSeen(work: () => void, pause: number): void {
  const run = useEffectEvent(work)
  useFocusEffect(
    useCallback(() => {
      let timer: ReturnType<typeof setInterval> | undefined
      const follow = (state: string) => {
        clearInterval(timer)
        if (state === 'background') return
        run()
        timer = setInterval(run, pause)
      }
      follow(AppState.currentState)
      const subscription = AppState.addEventListener('change', follow)
      return () => {
        subscription.remove()
        clearInterval(timer)
      }
    }, [pause]),
  )
}
