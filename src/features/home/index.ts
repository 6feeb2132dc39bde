export { Baby } from './header/Baby'
export { HomeHeader } from './header/HomeHeader'
export { OfflineBanner } from './OfflineBanner'
