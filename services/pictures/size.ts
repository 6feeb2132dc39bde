/** The proportions in which pictures are composed, in pixels; addresses ask for other sizes. */
export const DRAWING_SIZE = { width: 1200, height: 900 }
