/** iOS scroll views make room for the keyboard themselves, browsers shrink the page. */
export const useKeyboardOverlap = (): number => 0
