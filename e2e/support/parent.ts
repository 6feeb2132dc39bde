import { type ElementHandle, expect, type Locator, type Page } from '@playwright/test'

type Name = string | RegExp

const isName = (target: Name | Locator): target is Name => typeof target === 'string' || target instanceof RegExp

/** Nothing on a page that another covers, on a sheet that closes, or below a sheet or a dialog. */
const IN_REACH = ':not([aria-hidden="true"] *, [inert] *, :root:has(:modal) :not(:modal, :modal *))'

/** Of what is found, all that a parent can see and touch. */
export const inReach = (found: Locator): Locator => found.and(found.page().locator(IN_REACH)).visible()

/** Runs in the browser: whether an element gets out of reach before anything has happened to it. */
const leavesUntouched = (element: Element, reachable: string) =>
  new Promise<boolean>((resolve) => {
    const watch = setInterval(() => {
      if (!element.matches(reachable) || !element.checkVisibility({ visibilityProperty: true })) end(true)
    }, 20)
    const end = (hasLeft: boolean) => {
      clearInterval(watch)
      resolve(hasLeft)
    }
    for (const event of ['pointerdown', 'input']) element.addEventListener(event, () => end(false), true)
  })

/** Runs in the browser: whether an element is still in reach once all is drawn that was on its way. */
const stays = (element: Element, reachable: string) =>
  new Promise<boolean>((resolve) => {
    const look = () => resolve(element.checkVisibility({ visibilityProperty: true }) && element.matches(reachable))
    requestAnimationFrame(() => requestAnimationFrame(look))
  })

/**
 * The runner looks an element up once and then waits for that one, even when another page has covered it. Here it is
 * looked up anew, but only as long as nothing has happened to it: no press comes twice.
 */
async function act(target: Locator, action: (element: ElementHandle, signal: AbortSignal) => Promise<void>) {
  for (;;) {
    const element = (await target.elementHandle()) as ElementHandle<Element>
    const left = new AbortController()
    element.evaluate(leavesUntouched, IN_REACH).then(
      (hasLeft) => hasLeft && left.abort(),
      // The action has led to a new document.
      () => {},
    )
    try {
      await action(element, left.signal)
      return element
    } catch (error) {
      if (!left.signal.aborted && !/not attached/.test(String(error))) throw error
    }
  }
}

/** What a parent does and sees on a page. A string is the whole name of a control, a pattern may be a part of it. */
export function parentAt(page: Page) {
  const button = (name: Name) => inReach(page.getByRole('button', { name, exact: true }))
  /** By its label or its placeholder. */
  const field = (name: Name) =>
    inReach(page.getByLabel(name, { exact: true }).or(page.getByPlaceholder(name, { exact: true })))
  return {
    button,
    field,
    /** Presses a button, of several the last, or whatever else is given. */
    press: async (target: Name | Locator) => {
      const found = isName(target) ? button(target).last() : inReach(target)
      await act(found, (element, signal) => element.click({ signal }))
    },
    /** Types once more what went into a page that another one was just about to cover. */
    type: async (target: Name | Locator, text: string) => {
      const found = isName(target) ? field(target) : inReach(target)
      const fill = () => act(found, (element, signal) => element.fill(text, { signal }))
      while (!(await (await fill()).evaluate(stays, IN_REACH)));
    },
    /** Waits until no button has this name: below a sheet or a dialog it would still be there. */
    gone: (name: Name) => expect(page.getByRole('button', { name, exact: true })).toHaveCount(0),
    see: (text: Name) => expect(inReach(page.getByText(text)).first()).toBeVisible(),
  }
}

export type Parent = ReturnType<typeof parentAt>
