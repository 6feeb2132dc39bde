/** A window that stood beside another was in sight all the time, but nobody used it. */
export function onFront(listener: () => void): () => void {
  const onVisible = () => document.visibilityState === 'visible' && listener()
  document.addEventListener('visibilitychange', onVisible)
  window.addEventListener('focus', listener)
  return () => {
    document.removeEventListener('visibilitychange', onVisible)
    window.removeEventListener('focus', listener)
  }
}
