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

export function onBack(act: () => void): () => void {
  layers.push(act)
  return () => {
    layers.splice(layers.indexOf(act), 1)
  }
}
