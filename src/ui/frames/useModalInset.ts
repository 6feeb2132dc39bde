/** iOS and browsers show a modal screen as a card below the status bar. */
export const useModalInset = (): number => 0
