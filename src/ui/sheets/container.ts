import type { ComponentType, ReactNode } from 'react'

/** What the open sheet is drawn in; none is the place that the sheets' provider gives it. */
export const container: ComponentType<{ children?: ReactNode }> | undefined = undefined
