/**
 * Tells a listener whether the browser is online, once while subscribing and then at each online
 * or offline event, until the returned function is called.
 */
export type NetworkState = { isConnected: boolean | null }

export function onNetworkChange(listener: (state: NetworkState) => void): () => void {
  const report = () => listener({ isConnected: navigator.onLine })
  window.addEventListener('online', report)
  window.addEventListener('offline', report)
  report()
  return () => {
    window.removeEventListener('online', report)
    window.removeEventListener('offline', report)
  }
}
