/*
 * Runs the engine and font modules before App loads, then registers App.
 */
import '@/platform/engine'
import { registerRootComponent } from 'expo'
import '@/app/fonts'
import { App } from '@/app/App'

registerRootComponent(App)
