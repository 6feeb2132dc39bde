import { Children, type CSSProperties, useEffect, useImperativeHandle, useLayoutEffect, useRef } from 'react'
import type { SnapRowProps } from './types'

const CONTROL = "a[href], button, input, [tabindex='0']"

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
  useImperativeHandle(
    ref,
    () => ({ snapToItem: (index) => row.current?.scrollTo({ left: index * interval, behavior: 'smooth' }) }),
    [interval],
  )
  return (
    <div
      ref={row}
      style={{ ...styles.row, scrollPaddingLeft: paddingLeft }}
      onScrollEnd={({ currentTarget }) => onSnapToItem?.(Math.round(currentTarget.scrollLeft / interval))}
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
