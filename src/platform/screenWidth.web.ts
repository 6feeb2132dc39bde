let width: number | undefined

// The browser would lay out the page anew for each tile that asks.
addEventListener('resize', () => {
  width = undefined
})

/** The app fills a phone-wide frame in the middle of a wide window. */
export function getScreenWidth(): number {
  width ??= document.body.clientWidth
  return width
}
