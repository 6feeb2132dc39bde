/*
 * Checks that entries the service never confirmed stay with the parent across reloads, sign-outs
 * and lost connections until they are sent or dropped. The tests provoke this with lab rules that
 * refuse a request (status 500) or carry it out and lose the answer (execute with drop). The app
 * then names what is unsaved, and a sheet offers Save, Later or Delete. Since a lost answer may
 * hide a stored log, the tests count entries in the lab's state to prove that nothing is stored
 * twice.
 */
import type { Page } from '@playwright/test'
import { parentAt } from './support/parent.ts'
import { expect, logIn, test } from './support/test.ts'

test('what was typed outlives the app: what arrived is stored once, the rest is named and sent', async ({
  page,
  see,
  gone,
  press,
  inSheet,
  signIn,
  worker: { lab },
  problems,
}) => {
  const mia = async () => (await lab.state()).babies['baby-mia']
  // Counts by the note typed below, so logs the baby had before don't matter.
  const bananas = async () =>
    (await mia())?.foodLogs.filter(({ notes }: { notes: string }) => notes === 'Half of it').length
  const notes = async () =>
    (await mia())?.dayNotes.filter(({ notes }: { notes: string }) => notes === 'Slept well').length

  await test.step('a food is stored, but nobody hears of it, and a note is refused', async () => {
    await signIn()
    await page.getByRole('tab', { name: 'Foods' }).click()
    await inSheet.getByRole('button', { name: 'Close' }).click()
    await page
      .getByRole('button', { name: /^Banana/ })
      .first()
      .click()
    await press('Done')
    await press('Mark as tried')
    await inSheet.getByRole('textbox').fill('Half of it')
    // Together the two rules leave the app in the dark: the food is stored but its answer is lost,
    // and the logs that could tell can't be fetched either. Both hold until clearRules.
    await lab.rule({ match: { method: 'POST', path: '/babies/baby-mia/logs' }, execute: true, drop: true })
    await lab.rule({ match: { method: 'GET', path: '/v2/babies/baby-mia/logs' }, drop: true })
    await inSheet.getByRole('button', { name: 'Save' }).click()
    await see(/trouble adding this/)
    // The page reports trouble although the log exists, and this is the case in which sending
    // again would double it.
    expect(await bananas()).toBe(1)

    await page.goto('/')
    await press('Tracker')
    await inSheet.getByRole('button', { name: 'Close' }).click()
    await press('New Log')
    await press('Notes')
    await press('Choose day')
    await page.getByPlaceholder('Write your note').fill('Slept well')
    await lab.rule({ match: { method: 'POST', path: '/v2/babies/baby-mia/log-note' }, status: 500 })
    await press('Add to tracker')
    await expect(page.getByText('Failed to log notes. Please try again.')).toBeVisible()
    await press('OK')
    await lab.clearRules()
    // The next note begins anew, so that nothing else leads back to this one.
    await press('Back')
    await press('Back')
    await expect(page.getByText('Slept well, today, Mia', { exact: true })).toBeVisible()
  })

  await test.step('opened again, the app names the note alone, and lets the parent look at it later', async () => {
    // Leaving for a blank page ends the running app, so what it shows next must come from what it
    // kept on the device.
    await page.goto('about:blank')
    problems.length = 0
    await page.goto('/')
    await expect(page.getByText('Slept well, today, Mia', { exact: true })).toBeVisible()
    await press('See it')
    // One Save means one open entry: the app has found out that the banana arrived and asks about
    // the note alone.
    await expect(inSheet.getByRole('button', { name: 'Save' })).toHaveCount(1)
    // "Later" closes the sheet without giving up the note, which the next step still finds.
    await inSheet.getByRole('button', { name: 'Later' }).click()
    await expect(inSheet).toBeHidden()
  })

  await test.step('the tracker leads back to it; sent, it is there once', async () => {
    await press('Tracker')
    await press('See it')
    await inSheet.getByRole('button', { name: 'Save' }).click()
    await expect(page.getByText('Slept well is saved')).toBeVisible()
    await gone('See it')
    await page.goto('/')
    await expect(page.getByRole('tab', { name: 'Today' })).toBeVisible()
    // Read after another fresh start, so that anything sent at startup would be counted too.
    expect([await notes(), await bananas()]).toEqual([1, 1])
  })
})

test('a refused correction waits for its own account, and says when its log is gone', async ({
  page,
  press,
  inSheet,
  signIn,
  worker: { lab },
  problems,
}) => {
  const closeTour = () => inSheet.getByRole('button', { name: 'Close' }).click()
  // The date in the middle is left open, because the corrected log is one the baby already had.
  const named = page.getByText(/^Banana, .+, Ada$/)

  await test.step('a sign-out asks before it takes it along', async () => {
    await signIn('older@example.test')
    await press('I would rather do this later')
    await page.getByRole('tab', { name: 'Foods' }).click()
    await closeTour()
    await press('Done')
    await page.getByText('Banana', { exact: true }).first().click()
    await closeTour()
    await press('1x Tried')
    await press('No notes')
    await page.getByPlaceholder('Start typing...').fill('Loved it')
    // There is no times here, so a retry in the background would be refused as well and the
    // correction stays unsaved.
    await lab.rule({ match: { method: 'PUT' }, status: 500 })
    await press('Update')
    await expect(page.getByText(/trouble updating your tracker item/)).toBeVisible()
    await page.goto('/profile')
    await press('Sign Out')
    await expect(page.getByText(/Not saved yet: Banana, .+, Ada/)).toBeVisible()
    // Cancelling keeps both the session and the correction, which the next step needs.
    await press('Cancel')
    await lab.clearRules()
  })

  await test.step('the session ends, and nobody else sees it', async () => {
    // Ends the sessions of this account at the service, and the reload makes the app notice. The
    // parent is out without having been asked anything.
    await lab.patchState({ accounts: { 'user-older': { endedSessions: ['*'] } } })
    await page.reload()
    await press('Sign In')
    // Without an address logIn uses another account. On the same device, that account must not see
    // the correction of the first.
    await logIn(page)
    await page.goto('/profile')
    await expect(named).toBeHidden()
    await press('Sign Out')
    await page.getByRole('link', { name: 'Log In' }).click()
    await logIn(page, 'older@example.test')
    await expect(named).toBeVisible()
  })

  await test.step('the other parent has deleted its log, so that it can only be dropped', async () => {
    // Empties the baby's logs, so the correction has nothing left that it could be applied to.
    await lab.patchState({ babies: { 'baby-ada': { foodLogs: [] } } })
    await press('Tracker')
    await closeTour()
    await page.getByRole('alert').filter({ hasText: 'Not saved yet: 1' }).getByRole('button').click()
    await inSheet.getByRole('button', { name: 'Save' }).click()
    await expect(inSheet.getByText(/has been deleted/)).toBeVisible()
    // With the log gone there is nothing to save, and Delete is the way out. The press after it
    // answers the question whether to drop it.
    await expect(inSheet.getByRole('button', { name: 'Save' })).toBeHidden()
    await inSheet.getByRole('button', { name: 'Delete' }).click()
    await press('Delete')
    await expect(inSheet).toBeHidden()
    await expect(named).toBeHidden()
    problems.length = 0
  })
})

/** What a parent ticks for hives, in each place from which a reaction is logged. */
const tickHives = async (page: Page) => {
  await page.getByRole('checkbox', { name: 'Widespread hives' }).click()
  await parentAt(page).press('Add allergic reaction')
}

test('a reaction that was added without a connection is stored once and asked about, though the food had arrived before', async ({
  page,
  button,
  see,
  press,
  context,
  inSheet,
  signIn,
  worker: { lab },
  problems,
}) => {
  const logs = '/babies/baby-mia/logs'
  // Gives the reactions of each matching log: [[]] is one log without reactions, while [] would be
  // no log at all.
  const peanuts = async (): Promise<string[][]> =>
    (await lab.state()).babies['baby-mia'].foodLogs
      .filter(
        ({ foodId, notes }: { foodId: string; notes: string }) => foodId === 'food-peanut' && notes === 'On toast',
      )
      .map(({ reactions }: { reactions: string[] }) => reactions)
  await signIn()
  await page.goto('/foods/food-peanut')
  await press('Done')
  await press('Mark as tried')
  await inSheet.getByRole('textbox').fill('On toast')
  await lab.rule({ match: { method: 'POST', path: logs }, execute: true, drop: true })
  await lab.rule({ match: { method: 'GET', path: `/v2${logs}` }, drop: true })
  await inSheet.getByRole('button', { name: 'Save' }).click()
  await see(/trouble adding this/)
  await inSheet.getByRole('button', { name: 'Add allergic reactions' }).click()
  await tickHives(page)
  await context.setOffline(true)
  await inSheet.getByRole('button', { name: 'Save' }).click()
  // The button works again once the attempt without a connection has ended. Only then is it
  // certain that nothing more is on its way.
  await expect(inSheet.getByRole('button', { name: 'Save' })).toBeEnabled()
  expect(await peanuts()).toEqual([[]])

  // Whoever looks at it once more and closes it again hasn't deleted it.
  const pressBeside = () => page.mouse.click(195, 10)
  // The viewport is 390 wide, so x 195 is its middle, and y 10 lies near the top edge, above the
  // sheet.
  await pressBeside()
  await press('Mark as tried')
  await expect(inSheet).toBeVisible()
  await pressBeside()
  // The rules go before the connection returns, or the first request after it would be lost again.
  await lab.clearRules()
  await context.setOffline(false)
  await expect(page.getByText('Peanut, today, Mia', { exact: true })).toBeVisible()

  await page.goto('about:blank')
  await page.goto('/')
  await expect(page.getByText('Peanut, today, Mia', { exact: true })).toBeVisible()
  // The reaction to peanut isn't stored yet, but the app already knows of it and must not suggest
  // a meal with peanut.
  await expect(page.getByText('Peanut and sweet potato stew')).toHaveCount(0)
  await press('See it')
  await inSheet.getByRole('button', { name: 'Save' }).click()
  await expect(button('Mark as possible allergy')).toBeVisible()
  // Still one log, now with the reaction: the food that had arrived was completed instead of being
  // logged a second time.
  expect(await peanuts()).toEqual([['Widespread hives']])
  problems.length = 0
})

test('the reaction to a meal goes out with its foods, and Today invites to none of them before the logs know', async ({
  page,
  button,
  press,
  inSheet,
  signIn,
  worker: { lab },
  problems,
}) => {
  // Looks inside the region of the next meals, as the name of the stew also stands elsewhere, such
  // as in the message that it is saved.
  const invitation = page.getByLabel(/^My Next Meals/).getByText('Peanut and sweet potato stew')
  await signIn()
  // The stew has to be suggested at first, or its absence later would prove nothing.
  await expect(invitation.first()).toBeVisible()
  // Refuses to load the recipe, so the reaction can't go out with the foods of the meal and stays
  // unsaved.
  await lab.rule({ match: { operation: 'PageRecipe' }, status: 500 })
  await page.goto('/meals/recipe-peanut-sweet-potato-stew')
  await press('More actions')
  await press('Baby had an allergic reaction?')
  await tickHives(page)
  await expect(page.getByText(/trouble adding this/)).toBeVisible()

  await page.goto('/')
  await lab.clearRules()
  await press('See it')
  await expect(invitation).toHaveCount(0)
  // Deleted, nobody would ask about it any more.
  await inSheet.getByRole('button', { name: 'Delete' }).click()
  await press('Delete')
  const question = button('Mark as possible allergy')
  await expect(question).toBeVisible()
  // A sheet that still comes up hears no key.
  await expect(async () => {
    if (await question.isVisible()) await page.keyboard.press('Escape')
    await expect(question).toBeHidden({ timeout: 2000 })
  }).toPass()
  // Holds the logs back for 4 seconds after the save. In that gap the entry is no longer waiting
  // and the logs don't show it yet, so the stew could slip back in.
  await lab.rule({ match: { method: 'GET', path: '/v2/babies/baby-mia/logs' }, delayMs: 4000 })
  await inSheet.getByRole('button', { name: 'Save' }).click()
  await expect(page.getByText('Peanut and sweet potato stew is saved')).toBeVisible()
  await expect(invitation).toHaveCount(0)
  await expect(button('Mark as possible allergy')).toBeVisible()
  // If no such request was made, body is undefined and the next check fails with a readable
  // message instead of an error here.
  const { body } = (await lab.requests()).findLast(({ path }) => path.endsWith('/log-customized')) ?? {}
  expect(body).toMatchObject({ foodReactionsIds: ['food-peanut'], reactions: ['Widespread hives'] })
  problems.length = 0
})
