import { navigationRef, resetRoot } from '@/core/navigation/navigate'

let waiting: string | undefined

/** Leaves nothing below to go back to. A session can be refused while the app still starts; the message then waits for the navigator. */
export function openErrorAuth(message: string): void {
  if (navigationRef.isReady()) resetRoot({ index: 0, routes: [{ name: 'ErrorAuth', params: { message } }] })
  else waiting = message
}

export function openWaitingErrorAuth(): void {
  if (waiting !== undefined) openErrorAuth(waiting)
  waiting = undefined
}
