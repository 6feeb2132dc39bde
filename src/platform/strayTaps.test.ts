/*
 * Builds a small tree of fake elements and sends two taps through a fresh `strayTaps` for each
 * row. Heights matter, since they decide how far a hit climbs to its control.
 */
import { type Spot, strayTaps } from './strayTaps'

const element = (height: number, parentElement: Spot | null = null): Spot => {
  const self: Spot = {
    parentElement,
    // Climbs from the other element towards the root; an element contains itself, as in the DOM.
    contains: (other) => other === self || (other.parentElement !== null && self.contains(other.parentElement)),
    getBoundingClientRect: () => ({ height }),
  }
  return self
}

/**
 * From the icon the climb passes 16, 24 and 48 and stops before the page, as 800 is over 100: the
 * button is the control, and it holds the label too.
 */
const page = element(800)
const button = element(48, page)
const icon = element(16, element(24, button))
const label = element(20, button)
const backdrop = element(800, page)
const below = element(20, element(48, page))

test.each([
  ['the same control counts, whatever of it was hit', icon, label, 200, 0, false],
  ['what has come up in its place is left alone', label, below, 200, 0, true],
  ['the page below a closed sheet is left alone', backdrop, below, 200, 0, true],
  ['a moment later the parent means it', label, below, 400, 0, false],
  ['somewhere else the parent means it', label, below, 200, 60, false],
])('of two taps, %s', (_, one, other, ms, distance, isStray) => {
  const isStrayTap = strayTaps()
  // A first tap is never stray. The second is judged only within 300 ms and 24 points, so 400 ms
  // or a distance of 60 makes it a new first tap.
  expect(isStrayTap({ timestamp: 1000, pageX: 100, pageY: 100 }, one)).toBe(false)
  expect(isStrayTap({ timestamp: 1000 + ms, pageX: 100 + distance, pageY: 100 }, other)).toBe(isStray)
})
