import { Keyboard } from 'react-native'

/** How much of the window's lower end the keyboard covers. */
export const getKeyboardHeight = (): number => Keyboard.metrics()?.height ?? 0
