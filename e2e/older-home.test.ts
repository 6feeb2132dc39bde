/*
 * Plays the older home page from skipped basics to a finished chapter, and then two parents
 * changing the same baby at once. In the first test each step starts from the chapter as the
 * previous one left it: a series is put off, the next is begun and stopped, and the remaining
 * meals are cooked. Rules decide how the service answers, while patches to the lab's state change
 * what it knows behind the page's back.
 */
import { holdBack } from './support/holdBack.ts'
import { expect, test } from './support/test.ts'

/**
 * Spread into a rule beside its match: the request fails once, and the next goes through.
 */
const refused = { status: 500, times: 1 }
/**
 * The request is carried out but its answer never arrives, so the app can't tell whether it was
 * stored.
 */
const lost = { execute: true, drop: true, times: 1 }
/**
 * Builds the match for a write on this chapter: skip-serie gives /v1/orvanta/baby-ada/skip-serie.
 */
const write = (step: string) => ({ method: 'POST', path: `/v1/orvanta/baby-ada/${step}` })

test('a first chapter is cooked to its end, with an allergen put off and another stopped after a reaction', async ({
  page,
  button,
  see,
  gone,
  press,
  signIn,
  problems,
  worker: { lab },
}) => {
  /** Of the card in front. */
  const options = page.locator(':not([inert] *)[aria-label^="More actions"]')
  const header = (name: string) => page.getByRole('heading', { name })
  const ada = async () => (await lab.state()).babies['baby-ada']
  // Works on whichever card is in front at that moment, so calling it again cooks the following
  // meal.
  const cook = async () => {
    await options.click()
    await press('Mark as tried')
  }
  // Neither badges nor the offer to move are what this is about.
  await lab.rule({ match: { path: '/v3/tastara-migration/eligibility' }, patch: { shouldShowCTA: false } })
  await lab.rule({ match: { path: '/v2/babies/baby-ada/milestones' }, status: 500 })
  // Marks the baby as one who has eaten several foods already, the condition for being asked about
  // the first path.
  await lab.patchState({
    babies: { 'baby-ada': { onboarding: { startedSolids: ['they-have-already-tried-several-foods'] } } },
  })
  // Has to be set up before the sign-in, which leads to the first request for the next item.
  // Calling the returned function lets the answer go.
  const answer = await holdBack(page, '**/baby-ada/next-item')
  await signIn('older@example.test')

  await test.step('who eats already may skip the basics, and is asked at home, however late it is known', async () => {
    await page.getByRole('tab', { name: 'Search' }).click()
    // The answer is released while the parent is on the Search tab, and waited for, so it is known
    // to have come before home is opened again.
    const known = page.waitForResponse('**/baby-ada/next-item')
    answer()
    await known
    await page.getByPlaceholder('Search anything').fill('pear')
    await page.keyboard.press('Enter')
    await see(/^Pear$/)
    await page.getByRole('tab', { name: 'Today' }).click()
    await press('Stay on the first path')
    await gone('Stay on the first path')
  })

  await test.step('a series is put off, and what the service refuses is told in its sheet', async () => {
    await page.getByText('Previous meal').click()
    await press('Previous')
    await press(/3 day series/)
    await press('Introduce later')
    // Set after the first press on the same label, so the refusal meets the confirmation in the
    // sheet. The press that follows it succeeds.
    await lab.rule({ match: write('skip-serie'), ...refused })
    await press('Introduce later')
    await expect(page.getByRole('alert')).toContainText('trouble skipping')
    await press('Introduce later')
    // The 5 day series moving up shows that the 3 day one was really put off.
    await expect(button(/5 day series/)).toBeVisible()
  })

  await test.step('what was answered or learnt isn’t asked again after a restart', async () => {
    // A reload drops what the page held in memory; the answers must come from storage or the
    // service.
    await page.reload()
    await expect(options).toBeVisible()
    await expect(page.getByText('Previous meal')).toBeHidden()
    await gone('Stay on the first path')
  })

  await test.step('a reaction stops the series that was begun', async () => {
    await press('Previous')
    await press(/5 day series/)
    await press('Start Series')
    await expect(header('Currently introducing: Dairy')).toBeVisible()
    // The service only notes the allergen: the series has to be stopped as well.
    const noted = { success: true, message: '', allergen: 'dairy' }
    // The rule answers in place of the service and succeeds, yet the series would go on if the app
    // relied on this call alone.
    await lab.rule({ match: { path: '/mark-allergen-reported/' }, status: 200, body: noted, times: 1 })
    await press('Did baby have a reaction?')
    await press('Stop this allergen series')
    await expect(header('Currently introducing: Dairy')).toBeHidden()
    // Reads the stored state, as the heading could vanish without anything being saved.
    await expect.poll(async () => (await ada()).allergenStatus).toMatchObject({ dairy: 'reported' })
  })

  await test.step('a tick made for one meal silences no question about another', async () => {
    const discard = async (meal: string) => {
      await press(`More actions for ${meal}`)
      await press('Discard recipe')
    }
    // One locator for all the dialogs; it is resolved anew at every use and so means the one now
    // open.
    const tick = page.getByRole('checkbox', { name: "Don't ask me again" })
    await discard('Soft sweet potato wedges')
    await tick.click()
    await press('No, keep meal')
    await press('Next')
    await discard('Silky pumpkin purée')
    // The tick belongs to the sweet potato meal. Were it shared, the box would already be ticked
    // here.
    await expect(tick).not.toBeChecked()
    await press('No, keep meal')
    await press('Previous')
    await discard('Soft sweet potato wedges')
    // Back at the first meal the tick is still there, although the question was answered with
    // keeping it.
    await expect(tick).toBeChecked()
    await press('No, keep meal')
  })

  await test.step('a meal whose answer gets lost is logged once', async () => {
    // Counted before the lost answer: a repeated request that was logged twice would give two more
    // instead of one.
    const before = (await ada()).mealLogs.length
    await lab.rule({ match: write('done-recipe'), ...lost })
    await cook()
    await expect(page.getByText('Ingredients logged!')).toBeVisible()
    expect((await ada()).mealLogs).toHaveLength(before + 1)
  })

  await test.step('the finished chapter is celebrated until the parent has chosen to stay', async () => {
    await cook()
    // Waiting for 80% makes sure that this meal has been counted before the last one is cooked;
    // otherwise the next call could hit the same card.
    await expect(page.getByRole('progressbar', { name: '80% completed' })).toBeVisible()
    await cook()
    await expect(header('The first path is done!')).toBeVisible()
    await press('Stay on this path')
    // Leaving the tab and returning shows that the choice to stay holds: the chapter appears as
    // completed and the way onward is still offered.
    await page.getByRole('tab', { name: 'Guides' }).click()
    await page.getByRole('tab', { name: 'Today' }).click()
    await expect(page.getByText('COMPLETED')).toBeVisible()
    await press('Go to next path')
    await expect(header('Meeting the allergens')).toBeVisible()
  })
  problems.length = 0
})

test('a series doesn’t end the one that the other parent has begun, nor bring back what they have reported', async ({
  page,
  press,
  signIn,
  worker: { lab },
}) => {
  // Writes straight into the stored state, so the open page knows nothing of the change until it
  // asks the service.
  const otherParent = (change: object) => lab.patchState({ babies: { 'baby-ada': change } })
  await lab.rule({ match: { path: '/v3/tastara-migration/eligibility' }, patch: { shouldShowCTA: false } })
  await signIn('older@example.test')
  await page.getByText('Previous meal').click()
  await press('Previous')

  await press(/day series/)
  // The sheet for egg is already open when the report arrives. Start Series then has to notice it
  // and say so instead of starting.
  await otherParent({ allergenStatus: { egg: 'reported' } })
  await press('Start Series')
  await expect(page.getByText('Marked as a possible allergy: Egg')).toBeVisible()

  await press(/day series/)
  // Now the other parent has begun peanut in the meantime, and pressing Start must show that
  // series as the running one.
  await otherParent({ chapter: { serie: { id: 'serie-peanut', startedAt: new Date().toISOString() } } })
  await press('Start Series')
  await expect(page.getByText('Currently introducing: Peanut')).toHaveCount(2)
  // Neither press may have sent a start: the first met a report, the second a series already under
  // way.
  expect((await lab.requests()).filter(({ path }) => path.endsWith('/start-serie'))).toEqual([])

  // The service may keep a series after a report: it is no obstacle to the next.
  await otherParent({ chapter: { serie: null } })
  await page.reload()
  await press('Previous')
  await press(/day series/)
  const startedAt = new Date().toISOString()
  // Report and running series are set together, after the sheet was opened. The app has to pass
  // over the reported peanut and begin dairy.
  await otherParent({ allergenStatus: { peanut: 'reported' }, chapter: { serie: { id: 'serie-peanut', startedAt } } })
  await press('Start Series')
  await expect(page.getByRole('heading', { name: 'Currently introducing: Dairy' })).toBeVisible()

  // A chapter that doesn't say which meals are left is none to leave for good.
  const current = '/v1/orvanta/baby-ada/current'
  // Blanks the list of meals and the series in the answer while the stored chapter stays as it
  // was.
  await lab.rule({ match: { path: current }, patch: { recipes: null, currentSerie: null } })
  // Waits for the answer and reloads together, so an early answer isn't missed and the checks run
  // on the patched chapter.
  await Promise.all([page.waitForResponse(`**${current}`), page.reload()])
  await expect(page.getByRole('heading', { name: 'Currently introducing: Dairy' })).toBeHidden()
  // The progress is still known, and the missing list of meals must not be read as none being
  // left, which would offer the next path.
  await expect(page.getByRole('progressbar', { name: '40% completed' })).toBeVisible()
  await expect(page.getByText('Go to next path')).toBeHidden()
})
