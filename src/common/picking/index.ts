export { FoodPicker } from './FoodPicker'
export { PickerPage } from './PickerPage'
export { PickerRow, Thumbnail, TickButton } from './PickerRow'
export { usePickedSearch } from './usePickedSearch'
