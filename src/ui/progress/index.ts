export { AeroLinearProgressBar } from './AeroLinearProgressBar'
