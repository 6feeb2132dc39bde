export { AllergensStateList } from './AllergensStateList'
export { orvantaApi } from './api'
