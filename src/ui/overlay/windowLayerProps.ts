import type { ReactNode } from 'react'

export interface WindowLayerProps {
  children?: ReactNode
  /** Screen readers stay inside as long as it shows. Toasts leave them the page. */
  isModal?: boolean
}
