/**
 * Title and subtitle shown where there are no tips yet.
 */
export const tipsEmptyState = { title: 'Coming Soon', subtitle: 'Stay tuned for insights and advice!' }
