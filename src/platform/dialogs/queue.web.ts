/*
 * Holds the open dialogs in the order they were opened; each change sets a new array.
 */
import { watched } from '../watched'
import type { AlertRequest, ShareOutcome, ShareRequest } from './types'

export type Dialog =
  | { kind: 'alert'; id: number; request: AlertRequest }
  | { kind: 'share'; id: number; request: ShareRequest; settle: (outcome: ShareOutcome) => void }

export const dialogs = watched<readonly Dialog[]>([])
let lastId = 0

export const nextId = () => ++lastId
export const openDialog = (dialog: Dialog) => dialogs.set([...dialogs.get(), dialog])
/**
 * Only takes the dialog off the list; a share's `settle` has to be called separately.
 */
export const closeDialog = (id: number) => dialogs.set(dialogs.get().filter((dialog) => dialog.id !== id))
