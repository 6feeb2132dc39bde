/*
 * Hands sideways drags over its children to `useDrag`, while `touchAction` leaves vertical panning
 * to the browser.
 */
import { type CSSProperties, useRef } from 'react'
import type { SideDragProps } from './types'
import { useDrag } from './useDrag.web'

export function SideDrag({ isEnabled = true, children, ...drag }: SideDragProps) {
  const area = useRef<HTMLDivElement>(null)
  // `isEnabled` is asked as a drag is recognized; switching it off doesn't stop one already
  // followed.
  useDrag(area, { ...drag, axis: 'x', canFollow: () => isEnabled })
  return (
    <div ref={area} style={style}>
      {children}
    </div>
  )
}

const style = { display: 'flex', flexDirection: 'column', touchAction: 'pan-y' } satisfies CSSProperties
