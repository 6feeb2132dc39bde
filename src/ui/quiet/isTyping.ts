/*
 * Asks React Native at each call whether a text field has the focus.
 */
import { TextInput } from 'react-native'

export const isTyping = (): boolean => Boolean(TextInput.State.currentlyFocusedInput())
