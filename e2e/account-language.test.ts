/*
 * Runs a signed-in parent through a switch from English to Spanish and checks screens, outgoing
 * requests, reported events and the state after a reload. The steps build on each other: a guide
 * opened early must survive the switch that comes later. The lab delays answers and hands back the
 * requests and events it has recorded.
 */
import { expect, test } from './support/test.ts'

test('a parent changes the language, everything follows, and the next start remembers it', async ({
  page,
  press,
  signIn,
  worker: { lab },
}) => {
  const events = async (name: string) => (await lab.events()).filter((event) => event.name === name)
  await signIn()

  await test.step('what was to be renewed in the new language before anybody had signed in hasn’t failed', async () => {
    // Holding the answer back for three seconds, once, leaves time to see the busy mark before the
    // content.
    await lab.rule({ match: { path: '/v2/recipes/ideas' }, delayMs: 3000, times: 1 })
    await page.getByRole('tab', { name: 'Meals' }).click()
    await expect(page.locator('[aria-busy=true]:not([inert] *)').last()).toBeVisible()
    await expect(page.getByText('Finger foods')).toBeVisible()
  })

  await page.getByRole('tab', { name: 'Guides' }).click()
  // This page stays open behind the Guides tab, and the last step looks for it there.
  await press(/^Easy breakfasts/)
  await expect(page.getByText('22 recipes')).toBeVisible()
  await page.getByRole('tab', { name: 'Today' }).click()
  await press(/^Mia/)

  await test.step('the eleventh tap on the logo opens the developers’ mode', async () => {
    await page.getByRole('link', { name: 'Language: en' }).click()
    // Ten taps must not be enough; the separate click below is the eleventh.
    for (let tap = 1; tap <= 10; tap += 1) await page.getByTestId('logo').click()
    await expect(page.getByText('Dev mode')).toBeHidden()
    await page.getByTestId('logo').click()
    await expect(page.getByText('Dev mode enabled')).toBeVisible()
    await press('OK')
  })

  await test.step('texts, requests and searches change at once', async () => {
    await press('Español')
    await expect(page.getByRole('link', { name: 'Idioma: es' })).toBeVisible()
    await expect(page.getByRole('tab', { name: 'Hoy' })).toBeVisible()
    const inSpanish = async () => {
      const requests = await lab.requests()
      // Takes the latest matching request, as earlier ones went out in English. Without a match it
      // gives undefined, so the poll tries again instead of throwing.
      const last = (path: RegExp) => requests.filter((request) => path.test(request.path)).at(-1)
      return [last(/^\/v2\/recipes\/ideas/)?.headers['accept-language'], last(/^\/foods-index\/collections/)?.path]
    }
    await expect.poll(inSpanish).toEqual(['es', expect.stringContaining('foods_es')])
    // The first entry is the English choice made before the switch, the second the one just made.
    expect((await events('Language Choice')).map(({ properties }) => properties.language)).toEqual(['en', 'es'])
    expect(await events('FIRST_APP_OPENED')).toHaveLength(1)
    expect(await events('onboarding_language_selected')).toHaveLength(1)
  })

  await test.step('a page that was opened in the old one is still there', async () => {
    await page.getByRole('tab', { name: 'Guías' }).click()
    await expect(page.getByText('22 recipes')).toBeVisible()
    await expect(page.getByText('Easy breakfasts')).toBeHidden()
  })

  await page.reload()
  await expect(page.getByRole('tab', { name: 'Hoy' })).toBeVisible()
})
