/*
 * Draws one sheet with its backdrop and moves it by writing styles straight to the elements, so
 * that a drag needs no render. The panel starts below the edge, slides up, and slides down again
 * when `isClosing` turns true; a timer as long as the slide then reports the arrival, on which the
 * owner removes the panel. Back, Escape and a pull only ask for the close through `onClose`. The
 * removal itself gives the focus back and calls `onDismiss`.
 */
import { type CSSProperties, useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react'
import { onBack } from '@/platform'
import { useSharedValue } from '@/platform/motion'
import { returnFocus } from '@/platform/returnFocus.web'
import { useDrag } from '../drag/useDrag.web'
import { UpperEdge } from '../toasts/Standing'
import { keepFocusOnTop } from './sheetLayer.web'
import type { SheetProps, SnapPoint } from './types'
import { useKeyboardHeight } from './useKeyboardHeight.web'

const DURATION = 280
/** A pull closes the sheet after this part of its height, or at this speed in points a millisecond. */
const FAR = 0.3
const FAST = 0.5

interface SheetPanelProps extends Omit<SheetProps, 'ref'> {
  layer: HTMLElement
  /** The snap point in force; none for a sheet that is as high as its content. */
  height?: SnapPoint
  isClosing: boolean
  onSnap: (height: SnapPoint) => void
  onClose: () => void
  onClosed: () => void
}

/** `down` is how far the panel lies below its place. */
function slide(panel: HTMLElement, dim: HTMLElement, down: number, duration = 0) {
  // The height keeps its own duration, so a change of snap point glides even where the slide takes
  // no time.
  panel.style.transition = `transform ${duration}ms cubic-bezier(0.2, 0.8, 0.2, 1), height ${DURATION}ms`
  panel.style.transform = `translateY(${down}px)`
  dim.style.transition = `opacity ${duration}ms`
  // The dimming follows how much of the panel shows: 400 high and 100 down gives 0.75.
  dim.style.opacity = String(Math.min(1, Math.max(0, 1 - down / panel.offsetHeight)))
}

const isScrolled = (target: Element, end: Element) => {
  // Climbs from the pressed element to the panel, which isn't checked itself. If anything on the
  // way is scrolled down, a pull has to scroll it back first.
  for (let element: Element | null = target; element && element !== end; element = element.parentElement) {
    if (element.scrollTop > 0) return true
  }
  return false
}

export function SheetPanel(props: SheetPanelProps) {
  const { layer, height, isClosing, onClose, snapPoints = [], index = 0, topInset = 0, animateOnMount = true } = props
  const { enablePanDownToClose = true, enableContentPanningGesture = true, enableHandlePanningGesture = true } = props
  const { handleComponent: Handle, backdropComponent: Backdrop } = props
  const frame = useRef<HTMLDivElement>(null)
  const dim = useRef<HTMLDivElement>(null)
  const panel = useRef<HTMLDivElement>(null)
  const handle = useRef<HTMLDivElement>(null)
  const position = useSharedValue(0)
  const keyboard = useKeyboardHeight()
  // Holds for the way down as well: without `animateOnMount` the sheet also closes at once.
  const duration = animateOnMount ? DURATION : 0

  const move = (down: number, time?: number) => {
    if (panel.current && dim.current) slide(panel.current, dim.current, down, time)
  }
  // On closing, −1 goes out before `onClosed`, because that leads to the removal and so to
  // `onDismiss`.
  const onArrival = useEffectEvent(() => {
    props.onChange?.(isClosing ? -1 : index)
    if (isClosing) props.onClosed()
  })
  const onGone = useEffectEvent(() => props.onDismiss?.())
  const onEscape = useEffectEvent((event: KeyboardEvent) => {
    // Of several sheets only the last in the layer answers Escape, and none does while a native
    // dialog is open.
    const isOnTop = layer.lastElementChild === frame.current && !document.querySelector('dialog[open]')
    if (event.key === 'Escape' && isOnTop && props.closesOnBack) onClose()
  })

  // Runs before the first paint, or the panel would flash in its final place ahead of the slide.
  useLayoutEffect(() => {
    if (!panel.current || !dim.current) return
    slide(panel.current, dim.current, panel.current.offsetHeight)
    // The browser animates only from a place that it has laid out.
    panel.current.getBoundingClientRect()
  }, [])

  useEffect(() => {
    if (!panel.current || !dim.current) return
    slide(panel.current, dim.current, isClosing ? panel.current.offsetHeight : 0, duration)
    const arrival = setTimeout(onArrival, duration)
    // Presenting during the slide down flips `isClosing` back; without this the old timer would
    // still report an arrival.
    return () => clearTimeout(arrival)
  }, [isClosing, duration])

  // What closes has lost the focus; it may be asked for again.
  useEffect(() => {
    // A field inside that already has the focus keeps it. `preventScroll` is there because the
    // panel may still lie below the edge.
    if (!isClosing && !frame.current?.contains(document.activeElement)) panel.current?.focus({ preventScroll: true })
  }, [isClosing])

  const onBrowserBack = useEffectEvent(() => props.closesOnBack && onClose())
  useEffect(() => (isClosing ? undefined : onBack(onBrowserBack)), [isClosing])

  useEffect(() => {
    const element = frame.current
    if (!element) return
    keepFocusOnTop(layer)
    document.addEventListener('keydown', onEscape, true)
    return () => {
      document.removeEventListener('keydown', onEscape, true)
      // Comes before the focus is given back: an inert element can't take it, so what lies below
      // must be released first.
      keepFocusOnTop(layer, element)
      returnFocus(element)
      onGone()
    }
  }, [layer])

  // With snap points 50% and 90% and a height of 50%, `place` is 0, `higher` is 90% and `lower` is
  // undefined. A height that isn't in the list gives −1 and no neighbours; the check for `higher`
  // keeps −1 + 1 from picking the first point.
  const place = height === undefined ? -1 : snapPoints.indexOf(height)
  const higher = place < 0 ? undefined : snapPoints[place + 1]
  const lower = snapPoints[place - 1]

  useDrag(panel, {
    axis: 'y',
    canFollow: (target, down) => {
      const isOnHandle = handle.current?.contains(target) ?? false
      if (!(isOnHandle ? enableHandlePanningGesture : enableContentPanningGesture)) return false
      if (down < 0) return higher !== undefined
      // Refused while the content is scrolled, so that the browser goes on scrolling it.
      return (enablePanDownToClose || lower !== undefined) && !(panel.current && isScrolled(target, panel.current))
    },
    // A pull upwards doesn't lift the panel; it counts only at the end, as a step to the higher
    // point.
    onMove: (down) => move(Math.max(0, down)),
    onEnd: (down, speed) => {
      const isPulled = speed > FAST || down > FAR * (panel.current?.offsetHeight ?? 0)
      // Closes only from the lowest point; from a higher one the same pull goes one point down. A
      // panel 500 high needs more than 150 points, or a quick flick. The closing slide starts from
      // where the finger left it.
      if (isPulled && lower === undefined && enablePanDownToClose) return onClose()
      move(0, DURATION)
      if (isPulled && lower !== undefined) props.onSnap(lower)
      else if (down < 0 && higher !== undefined) props.onSnap(higher)
    },
  })

  return (
    <div ref={frame} style={{ ...styles.frame, bottom: keyboard }}>
      <div ref={dim} inert={isClosing} style={styles.fill}>
        {Backdrop && <Backdrop animatedIndex={position} animatedPosition={position} />}
      </div>
      <div inert={isClosing} style={{ ...styles.area, top: topInset }}>
        <div
          ref={panel}
          role="dialog"
          aria-modal
          aria-label={props.accessibilityLabel}
          tabIndex={-1}
          style={{ ...styles.panel, height }}
        >
          <UpperEdge />
          {Handle && (
            <div ref={handle} style={styles.handle}>
              <Handle />
            </div>
          )}
          <div style={styles.content}>{props.children}</div>
        </div>
      </div>
    </div>
  )
}

const column: CSSProperties = { display: 'flex', flexDirection: 'column', boxSizing: 'border-box' }
/**
 * The layer takes no presses, so `frame` turns them on again; `area` lets those beside the panel
 * through to the backdrop.
 */
const styles = {
  frame: { position: 'absolute', top: 0, left: 0, right: 0, overflow: 'hidden', pointerEvents: 'auto' },
  fill: { position: 'absolute', inset: 0 },
  area: {
    ...column,
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    justifyContent: 'flex-end',
    pointerEvents: 'none',
  },
  panel: {
    ...column,
    maxHeight: '100%',
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: '#FFFFFF',
    overflow: 'hidden',
    outline: 'none',
    pointerEvents: 'auto',
    willChange: 'transform',
  },
  handle: { flexShrink: 0, cursor: 'grab' },
  content: { ...column, flex: '1 1 auto', minHeight: 0, overflowY: 'auto', overscrollBehavior: 'contain' },
} satisfies Record<string, CSSProperties>
