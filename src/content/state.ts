export { apiGetHighRiskFoodsIds } from './reading/highRiskFoods'
export * from './search/state'
