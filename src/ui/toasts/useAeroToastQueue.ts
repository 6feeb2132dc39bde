/*
 * Keeps the list of toasts for one component, where useAeroToast keeps a single one.
 */
import { useCallback, useState } from 'react'
import { type AeroToastState, describeToast, type ToastArguments } from './useAeroToast'

type QueuedToast = AeroToastState & { id: string }

/** Several toasts at a time, oldest first; each stays until its `hideToast`. */
export function useAeroToastQueue() {
  const [activeToasts, setToasts] = useState<readonly QueuedToast[]>([])
  const addToast = useCallback((...given: ToastArguments) => {
    // Described outside the updater, which React may run twice; the request count would otherwise
    // rise twice. That count is the id, so equal words can still be hidden one by one.
    const toast = describeToast(...given)
    setToasts((toasts) => [...toasts, { ...toast, id: String(toast.request) }])
  }, [])
  const hideToast = useCallback((id: string) => setToasts((toasts) => toasts.filter((toast) => toast.id !== id)), [])
  return { activeToasts, addToast, hideToast }
}
