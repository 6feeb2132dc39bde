import { Fragment, type ReactNode, useEffect, useSyncExternalStore } from 'react'
import { watched } from '@/platform/watched'
import { InUse } from '../quiet/InUse'
import { WindowLayer } from './WindowLayer'
import type { WindowLayerProps } from './windowLayerProps'

const layers = watched<ReadonlyMap<string, ReactNode>>(new Map())

function change(edit: (next: Map<string, ReactNode>) => void) {
  const next = new Map(layers.get())
  edit(next)
  layers.set(next)
}

/**
 * Draws its children over every screen, header and tab bar instead of in its own place. They are drawn by the root, so
 * they see none of the contexts around this component. Of two with the same name the later one shows.
 */
export function Overlay({ name, isModal, children }: WindowLayerProps & { name: string }) {
  useEffect(
    () =>
      change((next) =>
        next.set(
          name,
          <WindowLayer isModal={isModal}>
            {isModal && <InUse />}
            {children}
          </WindowLayer>,
        ),
      ),
    [name, isModal, children],
  )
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
  const shown = useSyncExternalStore(layers.subscribe, layers.get)
  return [...shown].map(([name, layer]) => <Fragment key={name}>{layer}</Fragment>)
}
