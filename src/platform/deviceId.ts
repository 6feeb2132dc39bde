/*
 * Asks iOS for its vendor id and any other platform for the Android id.
 */
import { getAndroidId, getIosIdForVendorAsync } from 'expo-application'
import { Platform } from 'react-native'

export const getDeviceId = async (): Promise<string | null> =>
  Platform.OS === 'ios' ? getIosIdForVendorAsync() : getAndroidId()
