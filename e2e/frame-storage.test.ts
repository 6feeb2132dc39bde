/*
 * Checks what the app does with the browser's storage: it is cleared at a sign-out, a broken entry
 * is replaced from the service, and the app runs without any. Scripts that alter the storage are
 * registered before the load they are meant for.
 */
import { isStored } from './support/stored.ts'
import { expect, test } from './support/test.ts'

test('a sign-out leaves nothing of a baby that only another tab has shown', async ({
  page,
  press,
  signIn,
  problems,
}) => {
  await signIn('four@example.test')
  const other = await page.context().newPage()
  await other.goto('/profile')
  await other.getByRole('button', { name: 'Switch Baby' }).click()
  await other.getByRole('dialog').getByRole('button', { name: 'Vera' }).click()
  // Vera has to be stored first, or finding nothing of her later would prove nothing.
  await expect.poll(() => isStored(other, 'Vera')).toBe(true)

  await page.bringToFront()
  await page.goto('/profile')
  await press('Sign Out')
  await expect(other.getByText('Welcome to Morsella')).toBeVisible()
  await expect.poll(() => isStored(other, 'Vera')).toBe(false)
  // What was under way at the sign-out is refused.
  problems.length = 0
})

test('a page that a stored answer breaks asks the service when it is tried again', async ({
  page,
  press,
  signIn,
  problems,
}) => {
  await signIn()
  await expect.poll(() => isStored(page, '"name":"Mia"')).toBe(true)
  await page.addInitScript(() => {
    // The entry stays valid JSON and can still be read, but the name is now an object instead of a
    // text.
    for (const [key, text] of Object.entries(localStorage))
      localStorage.setItem(key, text.replace('"name":"Mia"', '"name":{}'))
  })
  await page.reload()
  await press('Refresh')
  await expect(page.getByText('Mia').first()).toBeVisible()
  problems.length = 0
})

test('where the browser stores nothing, a parent gets in all the same', async ({ page, signIn }) => {
  await page.addInitScript(() => {
    const refuse = () => {
      throw new DOMException('Access is denied', 'SecurityError')
    }
    // Merely reading `window.localStorage` throws here, before any of its methods is called.
    // Opening a database throws at once too, instead of failing by an event.
    Object.defineProperty(window, 'localStorage', { get: refuse })
    IDBFactory.prototype.open = refuse
  })
  await signIn()
  await expect(page.getByText('8 months').first()).toBeVisible()
})
