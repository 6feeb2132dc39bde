import * as z from 'zod/mini'

/** Which experience a baby follows: "v3" is the current one, "v2" the older one. */
export const flagsSchema = z.object({ orvantaVersion: z.enum(['v3', 'v2']) })

export type Flags = z.infer<typeof flagsSchema>
