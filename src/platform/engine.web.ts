/**
 * Adds nothing, because browsers bring these functions themselves.
 */
export {}
