import { AppState } from 'react-native'
import { watched } from '@/platform/watched'

const NOT_YET = Number.POSITIVE_INFINITY

/** When the app last fell asleep, and when it woke up. A browser may start it in a tab that nobody looks at. */
export const sleep = watched({ asleep: 0, awake: AppState.currentState === 'background' ? NOT_YET : 0 })

AppState.addEventListener('change', (state) => {
  const { asleep, awake } = sleep.get()
  const isAsleep = awake === NOT_YET
  if (isAsleep === (state === 'background')) return
  sleep.set(isAsleep ? { asleep, awake: Date.now() } : { asleep: Date.now(), awake: NOT_YET })
})
