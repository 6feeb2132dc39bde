import { useWindowDimensions } from 'react-native'
import { getScreenWidth } from '@/platform'

/** The width of the app, which is less than that of a wide window. */
export function useFrameWidth(): number {
  useWindowDimensions()
  return getScreenWidth()
}
