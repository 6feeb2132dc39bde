const FIELDS = 'input:not([type=checkbox], [type=radio], [type=button]), textarea, select, [contenteditable]'

/** Also into a dialog that stands for one of the phone's own. */
export const isTyping = (): boolean =>
  document.activeElement?.matches(FIELDS) || document.querySelector('dialog[open]') !== null
