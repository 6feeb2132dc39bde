/** How much of the page's lower end the phone's keyboard covers; a page that is zoomed in has none. */
export const getKeyboardHeight = (): number => {
  const view = window.visualViewport
  return view?.scale === 1 ? Math.max(0, Math.round(window.innerHeight - view.height)) : 0
}
