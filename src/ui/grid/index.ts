export { Grid } from './Grid'
export type { GridProps } from './gridProps'
export { Rows } from './Rows'
export type { RowsHandle } from './rowsProps'
