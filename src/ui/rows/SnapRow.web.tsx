import {
  Children,
  type CSSProperties,
  type UIEvent,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
} from 'react'
import type { SnapRowProps } from './types'

const CONTROL = "a[href], button, input, [tabindex='0']"

const placeOf = ({ scrollLeft }: HTMLElement, interval: number) => Math.round(scrollLeft / interval)

/** The browser's own snapping, which also follows the wheel and the arrow keys. */
export const SnapRow = (props: SnapRowProps) => {
  const { ref, interval, firstItem = 0, paddingLeft, paddingRight, onSnapToItem, children } = props
  const row = useRef<HTMLDivElement>(null)
  const first = useRef(firstItem * interval)
  useLayoutEffect(() => {
    // Scrolling makes the browser lay out the whole page at once.
    if (row.current && first.current) row.current.scrollLeft = first.current
  }, [])
  useEffect(() => {
    // What is only looked at takes the focus as a whole, so that the arrow keys move it.
    if (row.current) row.current.tabIndex = row.current.querySelector(CONTROL) ? -1 : 0
  })
  /** Where code is moving the row to, as long as nobody moves it by hand. */
  const goal = useRef<number>(undefined)
  const letGo = () => {
    goal.current = undefined
  }
  useImperativeHandle(
    ref,
    () => ({
      snapToItem: (index) => {
        if (!row.current) return
        goal.current = placeOf(row.current, interval) === index ? undefined : index
        row.current.scrollTo({ left: index * interval, behavior: 'smooth' })
      },
    }),
    [interval],
  )
  /** Of two moves in a row a slow browser tells only that the first has ended. */
  const rest = ({ currentTarget }: UIEvent<HTMLDivElement>) => {
    const index = placeOf(currentTarget, interval)
    if (goal.current !== undefined && goal.current !== index) return
    letGo()
    onSnapToItem?.(index)
  }
  return (
    <div
      ref={row}
      style={{ ...styles.row, scrollPaddingLeft: paddingLeft }}
      onPointerDown={letGo}
      onWheel={letGo}
      onScrollEnd={rest}
    >
      <div style={{ ...styles.end, width: paddingLeft }} />
      {Children.map(children, (child) => (
        <div style={styles.item}>{child}</div>
      ))}
      <div style={{ ...styles.end, width: paddingRight }} />
    </div>
  )
}

const styles = {
  row: { display: 'flex', overflowX: 'auto', scrollSnapType: 'x mandatory', scrollbarWidth: 'none' },
  item: { display: 'flex', flex: 'none', scrollSnapAlign: 'start', scrollSnapStop: 'always' },
  end: { flex: 'none' },
} satisfies Record<string, CSSProperties>
