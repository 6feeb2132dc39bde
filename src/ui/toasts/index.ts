export { CustomToast } from './CustomToast'
export { ErrorHandler } from './ErrorHandler'
export { Standing, UpperEdge } from './Standing'
export { toJson } from './toJson'
