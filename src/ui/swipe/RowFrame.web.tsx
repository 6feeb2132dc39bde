import { type CSSProperties, useLayoutEffect, useRef } from 'react'
import { AnimatedView } from '@/platform/motion'
import type { RowFrameProps } from './types'

/** The keyboard goes from the row to its actions, which opens it. */
export function RowFrame(props: RowFrameProps) {
  const { actions, isEnabled, slide, isOpen, setOpen, onActionsWidth, children } = props
  const area = useRef<HTMLDivElement>(null)
  useLayoutEffect(() => onActionsWidth(area.current?.offsetWidth ?? 0))
  return (
    <div style={styles.frame} onClickCapture={() => isOpen && setOpen(false)}>
      <AnimatedView style={slide}>
        {children}
        {/* biome-ignore lint/a11y/noStaticElementInteractions: it only hears where the keyboard is */}
        <div
          ref={area}
          inert={!isEnabled}
          style={styles.actions}
          onFocus={({ target }) => target.matches(':focus-visible') && setOpen(true)}
          onBlur={() => setOpen(false)}
        >
          {actions}
        </div>
      </AnimatedView>
    </div>
  )
}

const styles = {
  // Hidden, it would still be scrolled aside by the browser to show what has the focus.
  frame: { overflow: 'clip' },
  actions: { position: 'absolute', top: 0, bottom: 0, left: '100%', display: 'flex' },
} satisfies Record<string, CSSProperties>
