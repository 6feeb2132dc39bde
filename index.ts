import { registerRootComponent } from 'expo'
import './src/core/fonts'
import { App } from './src/core/App'

registerRootComponent(App)
