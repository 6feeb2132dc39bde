/*
 * Tries the app's stacks, rows and sheets on its gallery page with real mouse moves and arrow
 * keys. Every step opens its own gallery entry afresh, so no position carries over from one to the
 * next, but all of them need the sign-in at the start.
 */
import { inReach } from './support/parent.ts'
import { expect, test } from './support/test.ts'

test('cards, rows and sheets follow the mouse, and let go of it', async ({ page, press, signIn }) => {
  const pull = async (from: { x: number; y: number }, by: { x?: number; y?: number }) => {
    await page.mouse.move(from.x, from.y)
    await page.mouse.down()
    // Eight intermediate moves make this a drag that the component can follow, where a single jump
    // would give it one position.
    await page.mouse.move(from.x + (by.x ?? 0), from.y + (by.y ?? 0), { steps: 8 })
    await page.mouse.up()
  }
  const open = async (name: string) => {
    await page.goto('/gallery')
    await page.getByRole('link', { name, exact: true }).click()
  }
  await signIn()

  await test.step('a stack turns by pull and by key, and takes the keyboard along', async () => {
    await open('Stacks')
    const stack = page.getByRole('region', { name: 'Meals' }).first()
    const box = await stack.boundingBox()
    if (!box) throw new Error('No stack')
    // Starts 300 pixels into the stack and ends at 100, a pull to the left that turns from the
    // first card to the second.
    await pull({ x: box.x + 300, y: box.y + 60 }, { x: -200 })
    await expect(stack).toHaveAccessibleName('Meals, 2 of 6')
    await stack.getByRole('button', { name: 'Peanut' }).first().focus()
    // From card 2 the first key leads to 1 and the second wraps round to 6, and the focus moves
    // along to that card's button.
    await page.keyboard.press('ArrowLeft')
    await page.keyboard.press('ArrowLeft')
    await expect(stack).toHaveAccessibleName('Meals, 6 of 6')
    await expect(page.locator(':focus')).toHaveAccessibleName('Soy')
  })

  await test.step('a row opens, and closes with the press on an action', async () => {
    await open('Rows')
    const remove = page.getByRole('button', { name: 'Delete Egg' })
    const box = await page.getByRole('button', { name: 'Egg', exact: true }).boundingBox()
    if (!box) throw new Error('No row')
    // The action exists while the row is closed, but outside the viewport, so visibility alone
    // would prove nothing.
    await expect(remove).not.toBeInViewport()
    await pull({ x: 300, y: box.y + 20 }, { x: -60 })
    await remove.click()
    await expect(page.getByText('delete egg')).toBeVisible()
    await expect(remove).not.toBeInViewport()
  })

  await test.step('a sheet pulled twice stays where it is let go, and grows when it is asked to', async () => {
    await open('Sheets')
    await press('Create new list')
    const sheet = page.getByRole('dialog')
    const top = async () => Math.round((await sheet.boundingBox())?.y ?? 0)
    const title = inReach(page.getByText('Create new list'))
    // Waits until it has arrived.
    await title.hover()
    const rest = await top()
    // The second round shows that the first pull left no offset behind: after 12 pixels down the
    // sheet has to return to the same resting height both times.
    for (let time = 0; time < 2; time++) {
      const box = await title.boundingBox()
      if (!box) throw new Error('No title')
      await pull({ x: box.x + 40, y: box.y + 10 }, { y: 12 })
      // Moves the released mouse away; a sheet still attached to it would follow.
      await page.mouse.move(100, 780)
      await expect.poll(top).toBe(rest)
    }
    await page.getByRole('searchbox').focus()
    await expect.poll(top).toBeLessThan(200)
  })
})
