import { useWindowDimensions } from 'react-native'

/** Browsers leave the keyboard out of the window by themselves. */
export const useVisibleHeight = () => useWindowDimensions().height
