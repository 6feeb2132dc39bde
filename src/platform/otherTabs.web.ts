const tabs = new BroadcastChannel('morsella-session')

/** A browser's tabs share what is stored. Said once the sign-in or sign-out of this one has reached the store. */
export const tellOtherTabs = (): void => tabs.postMessage(null)

/** When another tab has signed somebody in or out, this one starts anew with what is stored now. */
export function onNewSession(prepare: () => void): () => void {
  const restart = () => {
    prepare()
    window.location.reload()
  }
  tabs.addEventListener('message', restart)
  return () => tabs.removeEventListener('message', restart)
}
