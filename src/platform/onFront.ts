import { AppState } from 'react-native'

/** Tells whenever the parent looks at the app again. */
export function onFront(listener: () => void): () => void {
  const subscription = AppState.addEventListener('change', (state) => state === 'active' && listener())
  return () => subscription.remove()
}
