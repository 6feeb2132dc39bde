import type { RefObject } from 'react'

/** Screen readers on phones find a place of their own when what they stood on is out of reach. */
export function useFocusInReach(_frame: RefObject<unknown>, _position: unknown): void {}
