/*
 * Shows the platform's own alert, which can be dismissed unless `cancelable` is false.
 */
import { Alert } from 'react-native'
import type { AlertRequest } from './types'

export const alert = ({ title, message, buttons, cancelable = true }: AlertRequest): void =>
  Alert.alert(title, message, buttons, { cancelable })
