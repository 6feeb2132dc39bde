/** Apart from the reports, so that the heavy validator loads only when it has something to say. */
export { prettifyError } from 'zod/mini'
