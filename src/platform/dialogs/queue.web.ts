import type { AlertRequest, ShareOutcome, ShareRequest } from './types'

export type Dialog =
  | { kind: 'alert'; id: number; request: AlertRequest }
  | { kind: 'share'; id: number; request: ShareRequest; settle: (outcome: ShareOutcome) => void }

let dialogs: readonly Dialog[] = []
let lastId = 0
const listeners = new Set<() => void>()

const change = (next: readonly Dialog[]) => {
  dialogs = next
  for (const listener of listeners) listener()
}

export const nextId = () => ++lastId
export const openDialog = (dialog: Dialog) => change([...dialogs, dialog])
export const closeDialog = (id: number) => change(dialogs.filter((dialog) => dialog.id !== id))
export const currentDialogs = () => dialogs
export const onDialogs = (listener: () => void) => {
  listeners.add(listener)
  return () => listeners.delete(listener)
}
