import type { Box } from './AnchoredLayer'

const MARGIN = 8

/** Where something `width` wide begins so that it lies whole in the layer, as near to `wanted` as possible. */
export const fitAcross = (wanted: number, width: number, layerWidth: number) =>
  Math.max(MARGIN, Math.min(wanted, layerWidth - width - MARGIN))

/** The distance that sets something above or below a control, `gap` away from it. */
export const standBeside = (anchor: Box, layerHeight: number, side: 'top' | 'bottom', gap: number) =>
  side === 'top' ? { bottom: layerHeight - anchor.y + gap } : { top: anchor.y + anchor.height + gap }
