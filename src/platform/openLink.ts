import { Linking } from 'react-native'
import { isAllowedLink } from './allowedLinks'

/** The one way out of the app. Answers whether the link was opened. */
export async function openLink(url: string): Promise<boolean> {
  if (!isAllowedLink(url)) return false
  try {
    await Linking.openURL(url)
    return true
  } catch {
    return false
  }
}
