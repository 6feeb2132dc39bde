/*
 * Maps page names to components whose modules are asked for only when the page first renders.
 * `page` adapts a loader to React's `lazy`, `pages` is the table, and `PageName` takes the
 * permitted names from its keys. A lazy component suspends while it loads, so it has to be
 * rendered below a `Suspense` boundary.
 */
import { type ComponentType, lazy } from 'react'

/**
 * `lazy` expects a module with a default export, while the pages are exported by name. For Html
 * the loader picks `HtmlPage` and this wraps it as the default. Call it at module level: a call
 * during render would make a new component type and lose the page's state.
 */
const page = (load: () => Promise<ComponentType>) => lazy(async () => ({ default: await load() }))

/** One page for each family of the kit, and for what is built of it. */
export const pages = {
  Colours: page(async () => (await import('./pages/ColoursPage')).ColoursPage),
  Text: page(async () => (await import('./pages/TextPage')).TextPage),
  Buttons: page(async () => (await import('./pages/ButtonsPage')).ButtonsPage),
  Fields: page(async () => (await import('./pages/FieldsPage')).FieldsPage),
  Forms: page(async () => (await import('./pages/FormsPage')).FormsPage),
  Toggles: page(async () => (await import('./pages/TogglesPage')).TogglesPage),
  Frames: page(async () => (await import('./pages/FramesPage')).FramesPage),
  Loading: page(async () => (await import('./pages/LoadingPage')).LoadingPage),
  Progress: page(async () => (await import('./pages/ProgressPage')).ProgressPage),
  Badges: page(async () => (await import('./pages/BadgesPage')).BadgesPage),
  Icons: page(async () => (await import('./pages/IconsPage')).IconsPage),
  Pictures: page(async () => (await import('./pages/PicturesPage')).PicturesPage),
  Selection: page(async () => (await import('./pages/SelectionPage')).SelectionPage),
  Cards: page(async () => (await import('./pages/CardsPage')).CardsPage),
  Rows: page(async () => (await import('./pages/RowsPage')).RowsPage),
  Stacks: page(async () => (await import('./pages/StacksPage')).StacksPage),
  Sheets: page(async () => (await import('./pages/SheetsPage')).SheetsPage),
  Toasts: page(async () => (await import('./pages/ToastsPage')).ToastsPage),
  Tours: page(async () => (await import('./pages/ToursPage')).ToursPage),
  Html: page(async () => (await import('./content/HtmlPage')).HtmlPage),
  'Food texts': page(async () => (await import('./content/FoodTextPage')).FoodTextPage),
  'Article texts': page(async () => (await import('./content/ArticleTextPage')).ArticleTextPage),
  'Recipe texts': page(async () => (await import('./content/RecipeTextPage')).RecipeTextPage),
}

/**
 * Follows the table by itself. Annotating `pages` with string keys would widen this to any string.
 */
export type PageName = keyof typeof pages
