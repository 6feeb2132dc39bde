import { navigate, navigationRef } from './navigate'

let waiting: string | undefined

/** A session can be refused while the app still starts; the message then waits for the navigator. */
export function openErrorAuth(message: string): void {
  if (navigationRef.isReady()) navigate('ErrorAuth', { message })
  else waiting = message
}

export function openWaitingErrorAuth(): void {
  if (waiting === undefined) return
  navigate('ErrorAuth', { message: waiting })
  waiting = undefined
}
