export { AeroBottomSheet } from './AeroBottomSheet'
export { AeroBottomSheetBackdrop, Backdrop, DarkBackdrop } from './Backdrop'
export { BottomSheetModal, useBottomSheetModalRef } from './BottomSheetModal'
export { BottomSheetScrollView, BottomSheetView, useSheetRoom } from './content'
export { MoreBelow } from './MoreBelow'
export { QuestionSheet } from './QuestionSheet'
export {
  BottomSheetFlatList,
  SheetHost,
  SheetScrollArea,
} from './Sheet'
export { SheetActions } from './SheetActions'
export { SheetCross } from './SheetCross'
export { SheetGrip } from './SheetGrip'
export type { SheetHandle } from './types'
export { useSheetOf } from './useSheetOf'
