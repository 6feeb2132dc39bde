import * as z from 'zod/mini'
import { readBy } from './parts'

/** Which experience a baby follows: "v3" is the current one, "v2" the older one, as it is where an answer names none. */
export const flagsSchema = z.object({ orvantaVersion: readBy(() => 'v2', z.enum(['v3', 'v2'])) })

export type Flags = z.infer<typeof flagsSchema>
