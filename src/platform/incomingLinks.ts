import { Linking } from 'react-native'

/** The link that launched the app, or null. */
export const getLaunchLink = (): Promise<string | null> => Linking.getInitialURL()

export function onIncomingLink(listener: (url: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url))
  return () => subscription.remove()
}
