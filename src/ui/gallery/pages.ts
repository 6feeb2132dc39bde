/*
 * Maps the name of each gallery page to a component whose code is loaded when it is first
 * rendered. They have to be rendered inside a `Suspense` boundary, which shows its fallback
 * meanwhile.
 */
import { type ComponentType, lazy } from 'react'

/**
 * `lazy` expects a module with a `default` export, while the pages are exported by name, so the
 * loaded component is wrapped in such an object.
 */
const page = (load: () => Promise<ComponentType>) => lazy(async () => ({ default: await load() }))

/** One page for each family of the kit. */
export const pages = {
  Colours: page(async () => (await import('./pages/ColoursPage')).ColoursPage),
  Text: page(async () => (await import('./pages/TextPage')).TextPage),
  Buttons: page(async () => (await import('./pages/ButtonsPage')).ButtonsPage),
  Fields: page(async () => (await import('./pages/FieldsPage')).FieldsPage),
  Forms: page(async () => (await import('./pages/FormsPage')).FormsPage),
  Toggles: page(async () => (await import('./pages/TogglesPage')).TogglesPage),
  Frames: page(async () => (await import('./pages/FramesPage')).FramesPage),
  Loading: page(async () => (await import('./pages/LoadingPage')).LoadingPage),
  Badges: page(async () => (await import('./pages/BadgesPage')).BadgesPage),
  Icons: page(async () => (await import('./pages/IconsPage')).IconsPage),
}

export type PageName = keyof typeof pages
