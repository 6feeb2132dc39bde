export { AeroSearchBar } from './AeroSearchBar'
export { AeroTextField, type AeroTextFieldProps } from './AeroTextField'
export { SearchInput } from './SearchInput'
export { TextInput, type TextInputProps } from './TextInput'
