/*
 * Checks that two parents who use the app at the same time don't undo or overlook each other's
 * changes. In some tests both parents have a browser page of their own; in others the second one
 * acts straight on the lab through logHives, patchState or a request, so the open page gets no
 * hint from its own side. Fake clocks push the pages through their regular refreshes without real
 * minutes of waiting. Most of the care lies in the order: the page must have settled on the old
 * state before the other parent acts, or a test would pass without proving anything.
 */
import type { Page, Route } from '@playwright/test'
import { logHives } from './support/logHives.ts'
import { parentAt } from './support/parent.ts'
import { expect, logIn, test } from './support/test.ts'

const press = (page: Page, name: string | RegExp) => parentAt(page).press(name)

/** The page asks for the logs by itself; what they hold by now arrives only when the test says so. */
async function holdLogs(page: Page): Promise<() => void> {
  // The empty function satisfies the compiler until the promise below puts its own resolve here,
  // which happens at once, before the constructor returns.
  let arrive = () => {}
  const arrival = new Promise<void>((resolve) => {
    arrive = resolve
  })
  let isAsked = false
  const hold = async (route: Route) => {
    // The real answer is fetched first and held afterwards, so the page later receives the logs as
    // they were at this moment, without what the other parent adds in between.
    const response = await route.fetch()
    isAsked = true
    await arrival
    await route.fulfill({ response })
  }
  // Holds a single request. Later ones pass, so the page can still catch up with the truth.
  await page.route('**/baby-mia/logs', hold, { times: 1 })
  await expect
    .poll(async () => {
      // Advances the page's clock by five seconds per try until its own refresh has sent the
      // request; returning earlier would let the other parent act before the old answer is
      // captured.
      await page.clock.runFor(5000)
      return isAsked
    })
    .toBe(true)
  return arrive
}

test('two parents change the same things at once, and neither undoes the other', async ({
  page: one,
  browser,
  signIn,
  baseURL,
  problems,
}) => {
  test.slow()
  // A page from the browser, not from the context, has its own cookies and storage. That is why
  // the second parent has to log in separately.
  const other = await browser.newPage({ baseURL })
  await one.clock.install()
  await signIn()
  await other.goto('/')
  await other.getByRole('button', { name: 'English' }).click()
  await other.getByRole('link', { name: 'Log In' }).click()
  await logIn(other)

  await test.step('a list keeps what the other parent has put in it', async () => {
    await one.getByRole('tab', { name: 'Meals' }).click()
    await one.getByRole('tab', { name: 'Lists' }).click()
    await expect(one.getByText('For the freezer')).toBeVisible()

    await other.goto('/meals/recipe-egg-strips')
    await press(other, 'More actions')
    await press(other, 'Add to list')
    await other.getByRole('checkbox', { name: 'For the freezer' }).click()
    await press(other, 'Add to list')
    await expect(other.getByText('Added to For the freezer')).toBeVisible()

    // The first parent's page was opened before the egg strips were added and still shows the old
    // list. Removing something from it must not write that old list back over the other's
    // addition.
    await press(one, 'Remove Lentil and carrot mash')
    await expect(one.getByRole('button', { name: 'Remove Egg strips' })).toHaveCount(2)
    await expect(one.getByRole('button', { name: 'Remove Lentil and carrot mash' })).toHaveCount(0)
  })

  const openLog = async (page: Page, note: string) => {
    await press(page, 'Food tracker')
    await page.getByRole('dialog').getByText(note).first().click()
  }

  await test.step('a corrected note keeps the reaction that the other parent has just added', async () => {
    for (const page of [one, other]) {
      await page.goto('/foods/food-egg')
      await press(page, 'Done')
      await openLog(page, 'No notes')
    }
    // Captures the logs while the entry has no reaction yet. They are released after both parents
    // have saved, so the late, outdated answer gets its chance to wipe out the reaction or the
    // note.
    const arrive = await holdLogs(one)
    await press(other, 'Add allergic reactions')
    await other.getByRole('checkbox', { name: 'Mild itching' }).click()
    await press(other, 'Add allergic reaction')
    await press(other, 'Save')
    await press(other, "Don't mark as allergic")

    await one.getByRole('textbox', { name: 'How did baby respond?' }).fill('Ate all of it')
    await press(one, 'Save')
    arrive()
    await press(one, 'Go to Tracker')
    await expect(one.getByText('Allergic reaction: Mild itching')).toBeVisible()
    await expect(one.getByText('Ate all of it')).toBeVisible()
  })

  await test.step('what the other parent has deleted is deleted', async () => {
    await press(other, 'Food tracker')
    for (const page of [one, other]) {
      await press(page, 'Select foods')
      await page.getByRole('checkbox', { name: 'Mild itching' }).click()
    }
    // The other parent deletes first, so the first parent then deletes a log that is already gone.
    // That must read as a success too, because the wish is fulfilled.
    for (const page of [other, one]) {
      await press(page, 'Delete')
      await expect(page.getByText('Food log deleted successfully')).toBeVisible()
    }
    problems.length = 0
  })

  await test.step('who comes back to the app sees what the other parent has logged meanwhile', async () => {
    await one.goto('/tracker')
    await press(one, 'Close')
    await expect(one.getByRole('heading', { name: 'Today' })).toBeVisible()
    await other.goto('/foods/food-pear')
    await press(other, 'Mark as tried')
    await other.getByRole('textbox', { name: 'How did baby respond?' }).fill('At the grandparents')
    await press(other, 'Save')
    await expect(other.getByText('Food added')).toBeVisible()

    // One minute and thirty seconds pass, then the focus event is sent by hand, as nobody really
    // leaves and re-enters this window.
    await one.clock.fastForward('01:30')
    await one.evaluate(() => window.dispatchEvent(new Event('focus')))
    await expect(one.getByText('At the grandparents')).toBeVisible()
  })
})

test('whatever page stands open marks what the other parent logs and reports, without a touch', async ({
  page: first,
  signIn,
  worker: { lab },
}) => {
  test.slow()
  await signIn()
  const open = async (address: string, button?: string) => {
    // Pages of the same context share the login of the first one, so none of them signs in again.
    // The clock goes in before the address is opened, so that timers set while loading are under
    // its control.
    const page = await first.context().newPage()
    await page.clock.install()
    await page.goto(address)
    if (button) await page.getByRole('button', { name: button }).click()
    return page
  }
  const pages = [
    await open('/foods/food-egg'),
    await open('/foods'),
    await open('/meals/recipe-egg-strips'),
    await open('/progress', 'Allergens Introduced'),
  ]
  const expectMark = (mark: string) =>
    Promise.all(
      pages.map(async (page) => {
        // Twelve runs of 5000 ms make one minute. Going in small steps gives real requests, which
        // the fake clock doesn't speed up, a chance to be answered along the way.
        for (let passed = 0; passed < 60; passed += 5) await page.clock.runFor(5000)
        await expect(page.getByLabel(mark, { exact: true }).first()).toBeVisible()
      }),
    )
  // Egg has to be there without a mark first; otherwise a mark found later could be an old one, or
  // its absence just an empty page.
  for (const page of pages) {
    await expect(page.getByText('Egg').first()).toBeAttached()
    await expect(page.getByLabel(/^(Reaction|Allergic)$/)).toHaveCount(0)
  }
  await logHives(lab, 'baby-mia', 'food-egg')
  await expectMark('Reaction')

  // Borrows the login that a page sent with its latest request for the logs, because the call
  // below is made from the test itself and carries no session.
  const { headers } = (await lab.requests()).findLast(({ path }) => path === '/v2/babies/baby-mia/logs') ?? {}
  const answer = await fetch(`${lab.origin}/v3/orvanta/baby-mia/mark-allergen-reported`, {
    method: 'POST',
    headers: { authorization: headers?.authorization ?? '', 'content-type': 'application/json' },
    body: JSON.stringify({ allergen: 'egg' }),
  })
  // A refusal doesn't make fetch throw, so the status is checked here. Without this the marks
  // below would time out with no clue to the cause.
  expect(answer.status).toBe(200)
  await expectMark('Allergic')
})

// Runs the same story for two accounts. The meal has to contain the food, since its disappearance
// from the offered meals is the proof that the reaction was noticed.
for (const [email, baby, food, meal] of [
  ['demo@example.test', 'baby-mia', 'Peanut', 'Peanut and sweet potato stew'],
  ['older@example.test', 'baby-ada', 'Egg', 'Egg and avocado mash'],
] as const) {
  test(`what one parent logs after ${food} changes the other's Today without a touch`, async ({
    page,
    signIn,
    worker: { lab },
    problems,
  }) => {
    const logs = `/v2/babies/${baby}/logs`
    const offered = page
      .getByLabel(/^My Next Meals/)
      .getByText(meal)
      .first()
    const wait = async () => {
      for (let passed = 0; passed < 60; passed += 5) await page.clock.runFor(5000)
    }
    await lab.rule({ match: { path: '/v3/tastara-migration/eligibility' }, patch: { shouldShowCTA: false } })
    await page.clock.install()
    await signIn(email)
    await expect(offered).toBeVisible()
    // Waits until the logs have been requested once before the rule below makes them fail, so that
    // the failure hits a refresh and not the first load.
    await expect.poll(async () => (await lab.requests()).some(({ path }) => path === logs)).toBe(true)

    await lab.rule({ match: { method: 'GET', path: logs }, status: 500 })
    await wait()
    await expect(page.getByText(/^We couldn't check .* latest reactions/)).toBeVisible()
    // A failed check is no reaction: the page says that it couldn't look, but keeps the meal until
    // it knows better.
    await expect(offered).toBeVisible()
    await lab.clearRules()

    await logHives(lab, baby, `food-${food.toLowerCase()}`)
    // Skips buttons inside an inert part of the page, which are in the document but can't be used.
    // The label is matched by its beginning, as more text may follow.
    const options = page.locator(':not([inert] *)[aria-label^="More actions"]')
    await options.click()
    await wait()
    await expect(page.getByText(`Reaction to: ${food}`)).toBeVisible()
    await expect(offered).toHaveCount(0)
    // The sheet that was open stays.
    await expect(page.getByRole('button', { name: 'Mark as tried' })).toBeVisible()
    problems.length = 0
  })
}

test('nobody celebrates an allergen that the other parent has just logged a reaction to', async ({
  page: one,
  browser,
  signIn,
  baseURL,
  worker: { lab },
}) => {
  test.slow()
  const lastMeal = async () => {
    await one.locator(':not([inert] *)[aria-label^="More actions"]').click()
    await press(one, 'Mark as tried')
    await expect(one.getByText('foods added')).toBeVisible()
  }
  const other = await browser.newPage({ baseURL })
  await signIn()
  // Makes sure that the first parent's page has loaded its state before the other one logs the
  // reaction. Loaded later, it would know of the hives from the start.
  await parentAt(one).see('One More to Go!')
  await other.goto('/')
  await other.getByRole('button', { name: 'English' }).click()
  await other.getByRole('link', { name: 'Log In' }).click()
  await logIn(other)
  await other.goto('/foods/food-peanut')
  await press(other, 'Done')
  await press(other, 'Mark as tried')
  await press(other, 'Add allergic reactions')
  await other.getByRole('checkbox', { name: 'Widespread hives' }).click()
  await press(other, 'Add allergic reaction')
  await press(other, 'Save')
  await expect(other.getByText('Food added')).toBeVisible()

  await lastMeal()
  await expect(one.getByText('Reaction to: Peanut')).toBeVisible()
  // Celebrations wait until the message has gone.
  await expect(one.getByText('foods added')).toBeHidden()
  // Asserting that something is hidden succeeds at once, so a celebration that comes late would
  // slip through without this real pause.
  await one.waitForTimeout(2000)
  await expect(one.getByText('Mia knows peanut')).toBeHidden()
  // The meal must have been sent exactly once, although the reaction turned up in the middle of
  // saving it.
  expect((await lab.requests()).filter(({ path }) => path.endsWith('/done-recipe'))).toHaveLength(1)
})

test('praise that stands open ends once the other parent has logged a reaction', async ({
  page,
  signIn,
  worker: { lab },
}) => {
  const praise = page.getByText('Mia knows peanut')
  await page.clock.install()
  await signIn()
  await page.locator(':not([inert] *)[aria-label^="More actions"]').click()
  await press(page, 'Mark as tried')
  // The praise has to be open before the hives are logged; this test is about taking it back, not
  // about holding it off.
  await expect(praise).toBeVisible()
  await logHives(lab, 'baby-mia', 'food-peanut')
  for (let passed = 0; passed < 60; passed += 5) await page.clock.runFor(5000)
  await expect(page.getByRole('heading', { name: 'Reaction to: Peanut' })).toBeVisible()
  await expect(praise).toHaveCount(0)
  await press(page, /^Continue to/)
  await expect(page.getByText('Decide how to go on')).toBeVisible()
})

test('an old page takes nothing back that the other parent has told of a reaction since', async ({
  page,
  signIn,
  worker: { lab },
}) => {
  const statuses = async () => (await lab.state()).babies['baby-mia'].allergenStatus
  const tick = (name: string | RegExp) => page.getByRole('checkbox', { name }).click()
  const sheet = page.getByRole('dialog')
  // An answer that is still on its way would tell the page before the press.
  const allIsKnown = () => page.waitForLoadState('networkidle')
  // The first allergen comes next.
  const { foodLogs, skills } = (await lab.state()).babies['baby-vera']
  // Gives Mia the food logs and the first skill of another baby, no meals, and egg as the one
  // allergen with a status. The dairy checks at the end rely on dairy being absent here.
  const begun = { foodLogs, skills: skills.slice(0, 1), mealLogs: [], allergenStatus: { egg: 'done' } }
  await lab.patchState({ babies: { 'baby-mia': begun } })
  await page.clock.install()

  await test.step('a series is repeated only with the doctor’s word', async () => {
    await signIn()
    await page.getByText('Allergens Introduced').locator('..').getByText('View all').click()
    await press(page, 'Try again: Egg')
    await allIsKnown()
    // Changes the service after the page has gone quiet, so the sheet still offers a plain repeat.
    // The press has to discover the report, leave the status alone and ask for the doctor's word.
    await lab.patchState({ babies: { 'baby-mia': { allergenStatus: { egg: 'reported' } } } })
    await press(page, 'Repeat the series')
    await expect(sheet.getByRole('alert')).toHaveText('Marked as a possible allergy: Egg')
    await expect(sheet.getByRole('checkbox')).not.toBeChecked()
    await expect(page.getByRole('button', { name: 'Reintroduce this allergen' })).toBeDisabled()
    expect(await statuses()).toMatchObject({ egg: 'reported' })
  })

  await test.step('a sheet that is open learns of the reaction by itself', async () => {
    const wait = async () => {
      for (let passed = 0; passed < 60; passed += 5) await page.clock.runFor(5000)
    }
    await press(page, 'Cancel')
    // Puts egg back to done and lets the page learn of it. Without this the sheet would open with
    // the warning and there would be no change to watch.
    await lab.patchState({ babies: { 'baby-mia': { allergenStatus: { egg: 'done' } } } })
    await wait()
    await press(page, 'Try again: Egg')
    await expect(sheet.getByRole('button', { name: 'Repeat the series' })).toBeVisible()
    await lab.patchState({ babies: { 'baby-mia': { allergenStatus: { egg: 'reported' } } } })
    await wait()
    await expect(sheet.getByRole('button', { name: 'Reintroduce this allergen' })).toBeDisabled()
  })

  await test.step('the doctor’s word stands against no reaction that was logged after it', async () => {
    // The box is ticked before the hives are logged, so this consent covers the old reaction but
    // not the new one. The press is therefore answered with a warning and an empty box.
    await sheet.getByRole('checkbox').click()
    await allIsKnown()
    await logHives(lab, 'baby-mia', 'food-egg')
    await press(page, 'Reintroduce this allergen')
    await expect(sheet.getByRole('alert')).toHaveText('New reaction to: Egg')
    await expect(sheet.getByRole('checkbox')).not.toBeChecked()
    expect(await statuses()).toMatchObject({ egg: 'reported' })
    // The warning must outlast the sheet: closing and opening it again is no way around the new
    // reaction.
    await press(page, 'Cancel')
    await press(page, 'Try again: Egg')
    await expect(sheet.getByRole('alert')).toHaveText('New reaction to: Egg')
  })

  await test.step('nobody is told the good news of an allergen after hives', async () => {
    await page.goto('/')
    await press(page, 'Choose an allergen')
    await tick('Dairy')
    await press(page, 'Continue')
    await tick(/^No, no/)
    await press(page, 'Continue')
    await tick('Dairy')
    await press(page, 'Done')
    await expect(sheet).toContainText('Great news!')
    await allIsKnown()
    // The hives are logged against yogurt, yet the sheet has to speak of dairy: the food's
    // reaction counts for its allergen. The press then stores nothing, so no dairy status may
    // exist afterwards.
    await logHives(lab, 'baby-mia', 'food-yogurt')
    await press(page, 'Mark as tolerated')
    await expect(sheet).toContainText('Reaction to: Dairy')
    await expect(sheet).not.toContainText('Great news!')
    expect(await statuses()).not.toHaveProperty('dairy')
  })
})

test('on the older path, too, the doctor’s word stands against no reaction that was logged after it', async ({
  page,
  signIn,
  inSheet,
  worker: { lab },
}) => {
  const statuses = async () => (await lab.state()).babies['baby-ada'].allergenStatus
  await lab.patchState({
    accounts: { 'user-older': { move: { offerDismissed: true } } },
    babies: { 'baby-ada': { allergenStatus: { egg: 'reported' } } },
  })
  await signIn('older@example.test')
  await press(page, /^Ada/)
  await press(page, 'View Baby')
  await press(page, 'Allergens')
  // Opens the sheet and insists on an empty box, so a tick from an earlier round can't carry over
  // to the next.
  const resume = async () => {
    await press(page, 'Try again?')
    await expect(inSheet.getByRole('checkbox')).not.toBeChecked()
  }
  await resume()
  await inSheet.getByRole('checkbox').click()
  await page.waitForLoadState('networkidle')
  await logHives(lab, 'baby-ada', 'food-egg')
  await press(page, 'Resume introduction')
  // Here the sheet closes after the press even though the new reaction stops it. The warning is
  // found on reopening, and egg is still reported.
  await expect(inSheet).toBeHidden()

  await resume()
  await expect(inSheet.getByRole('alert')).toHaveText('New reaction to: Egg')
  expect(await statuses()).toMatchObject({ egg: 'reported' })
  await inSheet.getByRole('checkbox').click()
  await press(page, 'Resume introduction')
  // A tick given after the warning does count, and egg becomes not-started. The stored status is
  // polled because the press returns before the service has written it.
  await expect.poll(statuses).toMatchObject({ egg: 'not-started' })
})
