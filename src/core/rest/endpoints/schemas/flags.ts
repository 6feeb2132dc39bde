import * as z from 'zod/mini'
import { readBy } from './parts'

const version = readBy(() => undefined, z.enum(['v3', 'v2']))

/** Which experience a baby follows: "v3" is the current one, "v2" the older one. A crooked answer may name none. */
export const flagsSchema = z.object({
  orvantaVersion: version as z.ZodMiniType as z.ZodMiniType<z.output<typeof version> | undefined>,
})

export type Flags = z.infer<typeof flagsSchema>
