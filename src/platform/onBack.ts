import { BackHandler } from 'react-native'

/** What lies over a page hears of Android's back key before the page does. Returns what ends that. */
export function onBack(act: () => void): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    act()
    return true
  })
  return () => subscription.remove()
}
