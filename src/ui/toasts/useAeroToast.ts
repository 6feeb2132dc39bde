import { type ReactNode, useCallback, useState } from 'react'

export type AeroToastType = 'success' | 'error' | 'warning' | 'info'

export interface AeroToastState {
  visible: boolean
  message: string
  type: AeroToastType
  duration: number
  actionText?: string
  onActionPress?: () => void
  title?: string
  customIcon?: ReactNode
  /** Counts the toasts asked for, so that the same words asked for twice show twice. */
  request: number
}

/** What `showToast` and `addToast` take; what is not given is cleared. */
export type ToastArguments = [
  message: string,
  type?: AeroToastType,
  duration?: number,
  actionText?: string,
  onActionPress?: () => void,
  title?: string,
  customIcon?: ReactNode,
]

let requests = 0

export function describeToast(...given: ToastArguments): AeroToastState {
  const [message, type = 'success', duration = 3000, actionText, onActionPress, title, customIcon] = given
  requests += 1
  return {
    visible: true,
    message,
    type,
    duration,
    actionText,
    onActionPress,
    title,
    customIcon,
    request: requests,
  }
}

const hidden: AeroToastState = { visible: false, message: '', type: 'success', duration: 3000, request: 0 }

/** One toast of a screen: `<AeroToast {...toastState} onHide={hideToast} />` draws it. */
export function useAeroToast() {
  const [toastState, setState] = useState(hidden)
  const showToast = useCallback((...given: ToastArguments) => setState(describeToast(...given)), [])
  const hideToast = useCallback(() => setState((state) => ({ ...state, visible: false })), [])
  return { toastState, showToast, hideToast }
}
