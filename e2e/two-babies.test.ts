/*
 * Logs hives for Ines, switches to Hugo while her logs are still on their way, and does the same
 * for him. Turning down the question for Hugo must not answer it for Ines, whose question appears
 * once she is in front again.
 */
import { expect, test } from './support/test.ts'

test('after reactions of two babies, each is asked about once its baby is in front', async ({
  page,
  press,
  signIn,
  worker: { lab },
}) => {
  const LOGS = '/v2/babies/baby-ines/logs'
  const question = page.getByRole('button', { name: 'Mark as possible allergy' })
  const logHives = async () => {
    await page.goto('/foods/food-egg')
    await press('Mark as tried')
    await press('Add allergic reactions')
    await page.getByRole('checkbox', { name: 'Widespread hives' }).click()
    await press('Add allergic reaction')
    await press('Save')
    await expect(page.getByText('Food added')).toBeVisible()
  }
  await signIn('four@example.test')
  await page.goto('/foods/food-egg')
  await press('Done')
  // The logs come when the parent is about to switch: it is no time to ask.
  await lab.rule({ match: { method: 'GET', path: LOGS }, delayMs: 4000 })
  await logHives()
  await page.goto('/profile')
  // Listening starts before the press, because an answer that came in between would be missed and
  // the wait would hang.
  const logs = page.waitForResponse((response) => response.url().endsWith(LOGS))
  await press('Switch Baby')
  await logs
  await press('Hugo')
  await logHives()
  await press("Don't mark as allergic")
  await expect(question).toHaveCount(0)
  await page.getByRole('link', { name: 'Your babies' }).click()
  await page.getByRole('button', { name: /^Ines/ }).dispatchEvent('click')
  await expect(question).toBeVisible()
})
