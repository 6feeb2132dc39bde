import { type ComponentType, createContext, type Ref } from 'react'
import { TextInput, type TextInputProps } from 'react-native'

export type InputComponent = ComponentType<TextInputProps & { ref?: Ref<TextInput> }>

/** What the fields of the kit write in. A sheet puts one in force that it can lift above the keyboard. */
export const InputContext = createContext<InputComponent>(TextInput)
