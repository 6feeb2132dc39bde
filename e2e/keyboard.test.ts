/*
 * Walks one session through login, food list, food page, logging and shopping list with keys and
 * focus calls instead of clicks. After each dialog or sheet it checks where the focus has landed,
 * so the steps depend on the focus left by the ones before.
 */
import { expect, test } from './support/test.ts'

test('a parent without a finger to spare comes in, filters and reads by keyboard', async ({
  page,
  button,
  worker: { lab },
  problems,
}) => {
  const focused = page.locator(':focus')
  // Focuses the first match and sends Enter, so a control that reacts to the mouse alone would
  // fail here. This local helper is used in place of the fixture of the same name.
  const press = async (name: string, role: 'button' | 'link' | 'tab' = 'button') => {
    await page.getByRole(role, { name }).first().focus()
    await page.keyboard.press('Enter')
  }
  await page.goto('/')
  await press('English')
  await press('Log In', 'link')
  await page.getByLabel('Email').focus()
  await page.keyboard.type('demo@example.test')
  await page.keyboard.press('Tab')
  await page.keyboard.type('Morsella-1')
  await page.keyboard.press('Enter')

  await press('Foods', 'tab')
  await expect(page.getByRole('dialog', { name: 'Important' })).toBeFocused()
  await page.keyboard.press('Escape')
  await expect(page.getByRole('tab', { name: 'Foods' })).toBeFocused()
  await expect(page).toHaveTitle('Foods · Morsella')

  await press('Filters')
  await expect(page.getByText('Sort By')).toBeVisible()
  // The second sorting radio and one checkbox stand for the two kinds of choice; both have to
  // react to Space.
  for (const choice of [
    page.getByRole('radiogroup', { name: 'Sort By' }).getByRole('radio').nth(1),
    page.getByRole('checkbox', { name: 'Iron-Rich' }),
  ]) {
    await choice.focus()
    await page.keyboard.press('Space')
    await expect(choice).toBeChecked()
  }
  await page.keyboard.press('Escape')
  await expect(page.getByText('Sort By')).toBeHidden()
  await expect(page.getByRole('button', { name: 'Filters' }).first()).toBeFocused()

  // After the skip button one Tab has to reach the tab bar, without passing through the foods in
  // between.
  await press('Skip the list')
  await page.keyboard.press('Tab')
  await expect(page.getByRole('tab', { name: 'Today' })).toBeFocused()

  await press('Egg')
  await expect(page.getByText('See how to serve this food')).toBeVisible()
  // The sheet holds the focus: Tab goes from Close to Done and then round to Close again, not out
  // to the page behind.
  for (const name of ['Close', 'Done', 'Close']) {
    await page.keyboard.press('Tab')
    await expect(focused).toHaveAccessibleName(name)
  }
  await page.keyboard.press('Escape')
  // With the sheet closed, the next Tab continues in the page itself.
  await page.keyboard.press('Tab')
  await expect(focused).toHaveAccessibleName('Back')

  // The sheet has given way to the dialog, and the dialog leads back to where the sheet was opened.
  await button('More actions').focus()
  await page.keyboard.press('Enter')
  await press('Share')
  await expect(button('Close')).toBeFocused()
  await page.keyboard.press('Escape')
  await expect(button('More actions')).toBeFocused()

  // While it is being saved the button can't be pressed, which takes the focus from it.
  await lab.rule({ match: { method: 'POST', path: '/babies/baby-mia/logs' }, status: 500, times: 1 })
  await press('Mark as tried')
  await press('Save')
  await expect(page.getByText("Sorry, we're having trouble")).toBeVisible()
  await expect(page.getByRole('button', { name: 'Save' })).toBeFocused()
  problems.length = 0

  await page.goto('/plan-shopping/shoppingList')
  await press('Delete Mango')
  // The question about deleting starts on Cancel, so a second Enter by habit deletes nothing.
  await expect(page.getByRole('button', { name: 'Cancel' })).toBeFocused()
  await page.keyboard.press('Escape')
  await expect(page.getByRole('button', { name: 'Delete Mango' })).toBeFocused()
})
