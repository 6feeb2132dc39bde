export { BabiesCarousel } from './BabiesCarousel'
export { HeaderTray } from './HeaderTray'
