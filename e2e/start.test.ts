import { expect, test } from './support/test.ts'

test('a parent signs in, comes back signed in after a reload, and finds the five tabs', async ({ page, signIn }) => {
  await signIn()
  await page.reload()
  for (const tab of ['Today', 'Foods', 'Guides', 'Meals', 'Search']) {
    await expect(page.getByRole('tab', { name: tab })).toBeVisible()
  }
})
