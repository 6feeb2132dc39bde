/*
 * Reads food pages the way a parent does and checks what shows while answers are late, missing or
 * refused. The first test walks through the sections of one food, a linked food and a page with
 * several warnings. The second saves marks on a food, then checks them in the server's state and
 * again in Spanish after a full load. Lab rules slow down, change or fail single requests.
 */
import { expect, test } from './support/test.ts'

test('a parent opens a food from its card, reads how to serve it, follows a link and comes back', async ({
  page,
  press,
  signIn,
  problems,
  worker: { lab },
}) => {
  const section = (name: string) => page.getByRole('tab', { name })
  await signIn()
  await page.getByRole('tab', { name: 'Foods' }).click()
  await page.getByText('Some foods are not safe').waitFor()
  await press('Close')

  await test.step('what the card knows shows before the page has arrived', async () => {
    // Strips the age from the page's answer, so the 6 months expected below can't come from that
    // field.
    const lackingAge = { data: { pageFood: { attributes: { eaterExperience: null } } } }
    await lab.rule({ match: { path: '/v2/food/food-banana' }, delayMs: 1500, patch: lackingAge })
    await press(/^Banana/)
    // For the 1.5 seconds of delay the name must already be there while the page's own text is
    // still missing.
    await expect(page.getByRole('heading', { name: 'Banana' }).last()).toBeVisible()
    await expect(page.getByText('As soon as your baby is ready')).toBeHidden()
    await press('Done')
    await expect(page.getByText('As soon as your baby is ready')).toBeVisible()
    await expect(page.getByText('6 months', { exact: true })).toBeVisible()
  })

  await test.step('one age is open at a time', async () => {
    await section('How to Serve').click()
    await press('6 months +')
    await press('9 months +')
    // The text check needs exactly one match, so it would fail if the 6 months section were still
    // open beside this one.
    await expect(page.getByRole('button', { expanded: true })).toHaveText('9 months +')
  })

  await test.step('a text shows before its footnotes, and its numbers lead to them', async () => {
    // The delay makes both states observable: the source is first hidden, then appears without
    // another click.
    await lab.rule({ match: { operation: 'Footnotes' }, delayMs: 1500 })
    await section('Choking').click()
    await expect(page.getByText('avoid thick coins')).toBeVisible()
    const source = page.getByText('Centers for Disease Control')
    await expect(source).toBeHidden()
    await expect(source).toBeVisible()
    // A small window pushes the source out of view; otherwise the click on the number would prove
    // nothing.
    await page.setViewportSize({ width: 360, height: 400 })
    await expect(source).not.toBeInViewport()
    await page.getByText('[1]').click()
    await expect(source).toBeInViewport()
  })

  await test.step('a linked food has its own page, and going back finds the text with the link', async () => {
    await section('FAQ').click()
    // Fails once, so Refresh gets the real page.
    await lab.rule({ match: { path: '/v2/food/food-pear' }, status: 500, times: 1 })
    await page.getByText('pear', { exact: true }).click()
    await expect(page.getByText('Oops! Something went wrong')).toBeVisible()
    await press('Refresh')
    await expect(page.getByText('When can my baby have pears?')).toBeVisible()
    await press('Back')
    // Being in the view, not just on the page, shows that the reading position was kept.
    await expect(page.getByText('pear', { exact: true })).toBeInViewport()
    problems.length = 0
  })

  await test.step('no warning hides another', async () => {
    await page.goto('/foods/food-brazil-nut')
    await press(/^Warning: Never offer whole or chopped nuts/)
    // The second warning must be visible although the first has just been pressed.
    await expect(page.getByText('Too much selenium is harmful')).toBeVisible()
  })
})

test('favourites and foods for later are there again after a restart and in the other language', async ({
  page,
  press,
  signIn,
  problems,
  worker: { lab },
}) => {
  const choose = async (action: string) => {
    await press('More actions')
    await press(action)
  }
  const marks = async () => {
    // Reads the marks from the lab's state rather than from the screen. The result is favourite
    // first, then later: [true, false] would mean a favourite that isn't saved for later.
    const { babies } = await lab.state()
    const { favouriteFoods, laterFoods } = babies['baby-mia']
    return [favouriteFoods.includes('food-egg'), laterFoods.includes('food-egg')]
  }
  await signIn()
  await page.goto('/foods/food-egg')
  await press('Done')

  // Only the first POST fails; the same action right after it must succeed.
  await lab.rule({ match: { method: 'POST', path: '/v2/babies/baby-mia/favourites' }, status: 500, times: 1 })
  await choose('Add to Favorites')
  await expect(page.getByText('An error occurred')).toBeVisible()
  problems.length = 0
  await choose('Add to Favorites')
  await expect(page.getByText('Added to Favorites')).toBeVisible()
  await choose('Try later')
  await expect(page.getByText('Saved to Try Later')).toBeVisible()
  expect(await marks()).toEqual([true, true])

  // Going to an address loads the app anew, so marks held just in memory would be lost here.
  await page.goto('/change-language')
  await press('Español')
  await expect(page.getByRole('tab', { name: 'Hoy' })).toBeVisible()
  await page.goto('/foods/food-egg')
  await expect(page.getByRole('heading', { name: 'Huevo' }).last()).toBeVisible()
  await press('Más acciones')
  await press('Quitar de Favoritos')
  await press('Undo')
  // Polls because the write that restores the favourite may reach the lab after the click has
  // returned.
  await expect.poll(marks).toEqual([true, true])
})
