export { FoodsDisclaimerSheet } from './FoodsDisclaimerSheet'
export { OptionBox } from './filters/OptionBox'
export { SearchSuggestions } from './SearchSuggestions'
