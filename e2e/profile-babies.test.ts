/*
 * Walks through the baby profiles: adding, switching, editing and removing them, and switching
 * from the tray over a food. The long first test is a chain in which Nora is added, Leo is renamed
 * and removed, and Nora disappears from the account, until Mia alone is left. Refused or lost
 * answers check that the forms keep what was typed, and the lab's request list shows what the app
 * really sent.
 */
import { expect, test } from './support/test.ts'

/**
 * Spread into a rule, this refuses one matching request; the next one goes through.
 */
const NO = { status: 500, body: { message: 'no' }, times: 1 }

test('a parent adds a baby, switches, edits and removes babies, and a refusal loses nothing typed', async ({
  page,
  see,
  button,
  press,
  signIn,
  worker: { lab },
  problems,
}) => {
  const name = page.getByLabel('What is your baby’s name?')
  const openProfile = () => page.goto(`/?link=${encodeURIComponent('morsella://profile')}`)
  // Gives the latest request of a method that concerns babies, or undefined if there was none,
  // hence the ?. where its body is read.
  const written = async (method: string) =>
    (await lab.requests()).filter((request) => request.method === method && /\/babies/.test(request.path)).at(-1)
  // Leo would be offered the move while he is being edited.
  await lab.patchState({ accounts: { 'user-demo': { move: { offerDismissed: true } } } })
  await signIn()
  await press(/^Mia/)

  await test.step('the form keeps its entries when the service refuses them', async () => {
    await press('Switch Baby')
    await press('Add Baby Profile')
    await expect(page.getByRole('button', { name: 'Next' })).toBeDisabled()
    await name.fill('Nora')
    await page.getByRole('radio', { name: 'Banana' }).click()
    await press(/Select Date/)
    // A date far in the future has to be turned down, and the picker stays open for the right one.
    await page.getByTestId('date-picker').fill('2999-06-01')
    await press('Confirm')
    await expect(page.getByText('The latest possible date is')).toBeVisible()
    await page.getByTestId('date-picker').fill('2026-06-01')
    await press('Confirm')
    await lab.rule({ match: { method: 'POST', path: '/v3/babies' }, ...NO })
    await press('Next')
    await expect(page.getByText("Sorry, we're having trouble setting up your baby's details")).toBeVisible()
    await expect(name).toHaveValue('Nora')
    await expect(page.getByText('June 1, 2026')).toBeVisible()
    // The baby is added, but the app isn't told.
    await lab.rule({ match: { method: 'POST', path: '/v3/babies' }, execute: true, drop: true })
    await press('Next')
    // The form closes although the answer was lost, so the app must have found out in another way
    // that Nora exists.
    await expect(name).toBeHidden()
    await lab.clearRules()
    // Mia and Leo were there before. A fourth id would mean that the lost answer led to a second
    // Nora.
    expect((await lab.state()).accounts['user-demo'].babyIds).toHaveLength(3)
    // The birthday goes out as midnight with a time zone, and the pattern takes any offset, so the
    // test doesn't depend on where it runs.
    expect((await written('POST'))?.body).toEqual({
      name: 'Nora',
      dob: expect.stringMatching(/^2026-06-01T00:00:00(Z|[+-]\d\d:\d\d)$/),
      icon: 'icon-banana',
      theme: { colour: '#F2E09D' },
    })
  })

  await test.step('the new baby is the active one, until another is chosen', async () => {
    await openProfile()
    await expect(button('Nora')).toBeVisible()
    await press('Switch Baby')
    await expect(page.getByRole('dialog')).toBeVisible()
    // The browser's way back closes the sheet and leaves the page where it is.
    await page.evaluate(() => window.history.back())
    await expect(page.getByRole('dialog')).toBeHidden()
    await press('Switch Baby')
    await press('Leo')
    await see('3 years')
  })

  await test.step('an edit sends only what is known, and keeps what was typed when it fails', async () => {
    await press('View Baby')
    await name.fill('')
    await press('Save')
    await expect(page.getByText('Baby name is required')).toBeVisible()
    await name.fill('Leonardo')
    await press('Dietary')
    await page.getByRole('checkbox', { name: 'Vegan' }).click()
    // The 800 ms keep the save open long enough for the step back to fall into it.
    await lab.rule({ match: { method: 'PUT', path: '/v2/babies/baby-leo' }, ...NO, delayMs: 800 })
    await press('Save')
    // Nobody gets away before there is an answer.
    await page.evaluate(() => window.history.back())
    const refusal = page.getByText("Sorry, we're having trouble updating your baby details")
    await expect(refusal).toBeVisible()
    await expect(name).toHaveValue('Leonardo')
    await press('Save')
    await expect(button('Leonardo')).toBeVisible()
    // The old refusal has to go at once. Under the usual 30 seconds, one that lingers and fades by
    // itself would pass too.
    await expect(refusal).toBeHidden({ timeout: 2000 })
    // Anything else may have been changed by the other parent meanwhile.
    expect((await written('PUT'))?.body).toEqual({
      name: 'Leonardo',
      dietary: expect.arrayContaining(['vegan']),
      theme: {},
    })
  })

  await test.step('removing a baby asks first, and another one takes its place', async () => {
    await press('View Baby')
    await press('Remove This Profile')
    // Cancelling must leave the baby in place, or the same button couldn't be pressed again.
    await press('Cancel')
    await press('Remove This Profile')
    // A hurried second tap must not press what stands there on the page below.
    await page.getByRole('button', { name: 'Delete' }).dblclick()
    await expect(button('Mia')).toBeVisible()
    await press('Switch Baby')
    await expect(page.getByRole('button', { name: 'Nora' })).toBeVisible()
    await expect(page.getByRole('button', { name: 'Leonardo' })).toBeHidden()
  })

  await test.step('a baby removed on another phone gives way, and the last one stays', async () => {
    await press('Nora')
    await press('View Baby')
    await name.fill('Nora Lee')
    // Takes Nora off the account while her form is open, as another phone would.
    await lab.patchState({ accounts: { 'user-demo': { babyIds: ['baby-mia'] } } })
    await press('Save')
    await expect(page.getByText("Sorry, we're having trouble updating your baby details")).toBeVisible()
    // The way back can't lead to Nora any more, so Mia, the one left, becomes the active baby.
    await press('Back')
    await expect(button('Mia')).toBeVisible()
    await press('View Baby')
    await press('Remove This Profile')
    await expect(page.getByText('Unable To Delete')).toBeVisible()
  })
  problems.length = 0
})

test('the last baby of an account stays', async ({ page, press, signIn, worker: { lab } }) => {
  await signIn('end@example.test')
  await page.goto(`/?link=${encodeURIComponent('morsella://profile')}`)
  await press('View Baby')
  await press('Remove This Profile')
  await expect(page.getByText('Unable To Delete')).toBeVisible()
  // No DELETE was sent at all: the app itself holds the last baby back and doesn't wait for the
  // service to refuse.
  expect((await lab.requests()).filter(({ method }) => method === 'DELETE')).toEqual([])
})

test('over a food, the tray switches the baby by a tap or a swipe, and leads to one without a name', async ({
  page,
  button,
  press,
  signIn,
}) => {
  const tray = page.getByRole('link', { name: 'Your babies' })
  // Matches the beginning of the label, so anything that follows the name there does no harm.
  const baby = (name: string) => button(new RegExp(`^${name}`))
  await signIn('lia@example.test')
  await page.goto(`/?link=${encodeURIComponent('morsella://foods/food-banana')}`)
  await press('Done')

  /** A click of the runner's would scroll the row first, which chooses as well. */
  const tap = (name: string) => baby(name).dispatchEvent('click')

  await tray.click()
  await tap('Noah')
  await expect(baby('Noah')).toBeHidden()
  // A tap closes the tray, so it is opened again to see which baby is marked as pressed.
  await tray.click()
  await expect(baby('Noah')).toHaveAttribute('aria-pressed', 'true')

  // Stands in for a swipe. It climbs from the button to the first ancestor whose content is wider
  // than its box, which is the row that scrolls, and moves that to its left end.
  await baby('Lia').evaluate((item) => {
    let row: HTMLElement | null = item as HTMLElement
    while (row && row.scrollWidth <= row.clientWidth) row = row.parentElement
    row?.scrollTo({ left: 0 })
  })
  // Nothing was tapped, so the scrolling alone has chosen Lia.
  await expect(baby('Lia')).toHaveAttribute('aria-pressed', 'true')

  await tap('Your Baby')
  await expect(page.getByText("Edit Baby's Profile")).toBeVisible()
  // "Your Baby" is just the label shown for a missing name, and must not turn up in the field as
  // if it had been typed.
  await expect(page.getByLabel('What is your baby’s name?')).toHaveValue('')
  // The helper finds any button by the beginning of its label, here Save.
  await baby('Save').click()
  await expect(page.getByText('Baby name is required')).toBeVisible()
})
