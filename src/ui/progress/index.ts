export { AeroCircularProgressBar } from './AeroCircularProgressBar'
export { AeroLinearProgressBar } from './AeroLinearProgressBar'
