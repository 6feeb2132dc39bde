import { AppState } from 'react-native'
import { watched } from '@/platform/watched'

/** When the app last fell asleep, and when it woke up. */
export const sleep = watched({ asleep: 0, awake: 0 })

AppState.addEventListener('change', (state) => {
  const { asleep, awake } = sleep.get()
  const isAsleep = awake === Number.POSITIVE_INFINITY
  if (isAsleep === (state === 'background')) return
  sleep.set(isAsleep ? { asleep, awake: Date.now() } : { asleep: Date.now(), awake: Number.POSITIVE_INFINITY })
})
