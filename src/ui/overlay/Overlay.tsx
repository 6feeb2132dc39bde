import { Fragment, type ReactNode, useEffect, useSyncExternalStore } from 'react'
import { WindowLayer } from './WindowLayer'

type Layers = ReadonlyMap<string, ReactNode>

let layers: Layers = new Map()
const listeners = new Set<() => void>()

function change(edit: (next: Map<string, ReactNode>) => void) {
  const next = new Map(layers)
  edit(next)
  layers = next
  for (const listener of listeners) listener()
}

const subscribe = (listener: () => void) => {
  listeners.add(listener)
  return () => {
    listeners.delete(listener)
  }
}

/**
 * Draws its children over every screen, header and tab bar instead of in its own place. They are drawn by the root, so
 * they see none of the contexts around this component. Of two with the same name the later one shows.
 */
export function Overlay({ name, children }: { name: string; children: ReactNode }) {
  useEffect(() => change((next) => next.set(name, children)), [name, children])
  useEffect(
    () => () =>
      change((next) => {
        next.delete(name)
      }),
    [name],
  )
  return null
}

/** The place of all overlays: once, at the end of the root tree. */
export function OverlayHost() {
  const shown = useSyncExternalStore(subscribe, () => layers)
  return [...shown].map(([name, children]) => (
    <Fragment key={name}>
      <WindowLayer>{children}</WindowLayer>
    </Fragment>
  ))
}
