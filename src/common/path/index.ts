export { AllergensStateList } from './AllergensStateList'
