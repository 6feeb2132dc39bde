const layers: (() => void)[] = []
let isReturning = false

/** The browser has left the page by the time it tells, so what lies over the page first brings it back. */
function keepPage(event: PopStateEvent) {
  const act = layers.at(-1)
  if (!isReturning && !act) return
  event.stopImmediatePropagation()
  isReturning = !isReturning
  if (!isReturning) return
  window.history.forward()
  act?.()
}

window.addEventListener('popstate', keepPage, true)

/** Browsers that can't tell get one more entry at the first layer. */
let isStandingIn = false
function hasEntryBelow(): boolean {
  const { navigation } = window
  if (!navigation) return isStandingIn
  const { index = 0 } = navigation.currentEntry ?? {}
  return navigation.entries()[index - 1]?.sameDocument ?? false
}

/** On the first page Back would leave the app, and nobody would hear of it. */
function standOnAnother() {
  if (hasEntryBelow()) return
  window.history.pushState(window.history.state, '')
  isStandingIn = true
}

export function onBack(act: () => void): () => void {
  standOnAnother()
  layers.push(act)
  return () => {
    layers.splice(layers.indexOf(act), 1)
  }
}
