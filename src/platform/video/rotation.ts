import { lockAsync, OrientationLock, unlockAsync } from 'expo-screen-orientation'

const ignore = () => {}

/** Lets the screen turn until the returned function puts it upright again. */
export function allowRotation(): () => void {
  unlockAsync().catch(ignore)
  return () => {
    lockAsync(OrientationLock.PORTRAIT_UP).catch(ignore)
  }
}
