/*
 * Draws the screens and, right after them, the layer for open sheets; `keepFocusOnTop` relies on
 * that order to find the screens.
 */
import { type CSSProperties, type ReactNode, useState } from 'react'
import { SheetLayer } from './sheetLayer.web'

/** Stands around the screens and gives their sheets a place above them. */
export function SheetHost({ children }: { children?: ReactNode }) {
  // State rather than a plain ref, so that sheets draw again once the layer exists.
  const [layer, setLayer] = useState<HTMLElement | null>(null)
  return (
    <SheetLayer value={layer}>
      <div style={screens}>{children}</div>
      <div ref={setLayer} style={sheets} />
    </SheetLayer>
  )
}

const screens: CSSProperties = { display: 'flex', flexDirection: 'column', flex: 1, minHeight: 0, minWidth: 0 }
const sheets: CSSProperties = { position: 'absolute', inset: 0, pointerEvents: 'none', zIndex: 0 }
