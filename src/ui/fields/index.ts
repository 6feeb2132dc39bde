export { AeroSearchBar } from './AeroSearchBar'
export { AeroTextField } from './AeroTextField'
export { SearchInput } from './SearchInput'
export { TextInput, type TextInputProps } from './TextInput'
