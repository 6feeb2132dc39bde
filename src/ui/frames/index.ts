export { Screen, type ScreenProps } from './Screen'
export { type SafeAreaEdge, useSafeAreaInsetsStyle } from './useSafeAreaInsetsStyle'
