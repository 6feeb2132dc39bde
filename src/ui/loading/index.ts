export { AeroSkeletonView } from './AeroSkeletonView'
export { FullScreenLoadingIndicator } from './FullScreenLoadingIndicator'
export { Loading } from './Loading'
export { SkeletonOf } from './SkeletonOf'
