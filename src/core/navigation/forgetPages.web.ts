/**
 * The browser's Back would bring pages again that nothing may lead to. The container begins anew on an entry that
 * doesn't carry its mark.
 */
export const forgetPages = (): void => window.history.replaceState(null, '', '/')
