import { installExpoGlobalPolyfill } from 'expo-modules-core/src/polyfill/dangerous-internal'

/** The player's browser half extends a class that it expects in place and never asks for. */
installExpoGlobalPolyfill()
