export { AeroCheckboxGroup } from './AeroCheckboxGroup'
export { AeroRadioGroup } from './AeroRadioGroup'
export { AeroSelectorOption, type AeroSelectorOptionProps } from './AeroSelectorOption'
export {
  AeroSelectorProvider,
  type AeroSelectorProviderProps,
  type AeroSelectorVariant,
  useAeroSelector,
} from './AeroSelectorProvider'
export type { Choice } from './ChoiceRow'
