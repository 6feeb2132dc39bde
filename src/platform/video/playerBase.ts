/**
 * Empty on phones: `VideoView` imports this path before the player, and only the browser's variant
 * has something to prepare.
 */
export {}
