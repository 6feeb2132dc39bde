export { FilterGroup, FilterSwitch } from './FilterGroup'
export { FilterList, FilterListPage } from './FilterList'
export { OptionBox } from './OptionBox'
