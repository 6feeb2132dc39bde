import { useSafeAreaInsets } from 'react-native-safe-area-context'

/** On Android it fills the whole window, the part under the status bar too. */
export const useModalInset = (): number => useSafeAreaInsets().top
