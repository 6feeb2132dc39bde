export { AeroSearchBar, type AeroSearchBarProps } from './AeroSearchBar'
export { AeroTextField, type AeroTextFieldProps } from './AeroTextField'
export { SearchInput, type SearchInputProps } from './SearchInput'
export { TextInput, type TextInputProps } from './TextInput'
