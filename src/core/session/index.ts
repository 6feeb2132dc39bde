/** Who is signed in: the tokens, the parent's record and the active baby. */
export * from './auth'
export * from './babies'
export * from './user'
