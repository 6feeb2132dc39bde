export { createStackNavigator } from './stack'
export { createTabNavigator } from './tabs'
