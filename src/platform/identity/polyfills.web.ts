/**
 * Empty, so that the client's import of `./polyfills` resolves here too.
 */
export {}
