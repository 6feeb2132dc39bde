export { HomeHeader } from './header/HomeHeader'
