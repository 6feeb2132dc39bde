import type { ComponentType } from 'react'

/** A drawn icon: it takes its colour and its size from whoever shows it. */
export type Drawing = ComponentType<{ color?: string; width?: number; height?: number }>
