export { TourStep } from './TourStep'
