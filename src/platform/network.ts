/*
 * Passes NetInfo's connection changes on, cut down to one field, and returns what ends the
 * subscription.
 */
import NetInfo from '@react-native-community/netinfo'

export type NetworkState = { isConnected: boolean | null }

export const onNetworkChange = (listener: (state: NetworkState) => void): (() => void) =>
  NetInfo.addEventListener(({ isConnected }) => listener({ isConnected }))
