/** Phones know how their own pages and modals come and go. */
export const PAGE = {}
export const MODAL = { presentation: 'modal' } as const
