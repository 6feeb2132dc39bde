import { installExpoGlobalPolyfill } from 'expo-modules-core/src/polyfill/dangerous-internal'

/** The player's browser half extends a class that it expects in place and never asks for. */
installExpoGlobalPolyfill()

const { play } = HTMLVideoElement.prototype

/** It doesn't ask either what becomes of its wish to play: whoever leaves a video that is still loading calls that off. */
HTMLVideoElement.prototype.play = function (this: HTMLVideoElement) {
  return play.call(this).catch((error: Error) => {
    if (error.name !== 'AbortError') throw error
  })
}
