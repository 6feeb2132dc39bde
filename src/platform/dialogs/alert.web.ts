/*
 * Queues the alert under a new id for `DialogHost` to draw.
 */
import { nextId, openDialog } from './queue.web'
import type { AlertRequest } from './types'

export const alert = (request: AlertRequest): void => openDialog({ kind: 'alert', id: nextId(), request })
