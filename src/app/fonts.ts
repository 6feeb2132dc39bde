import { loadAsync } from 'expo-font'
import { customFontsToLoad } from '@/ui/tokens/fonts'

/** On their way while the rest of the app is still being read: the entry imports this file first. */
export const fonts = loadAsync(customFontsToLoad)

// The app hears of a failure when it comes to wait for them.
fonts.catch(() => {})
