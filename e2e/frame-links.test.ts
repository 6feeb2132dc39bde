/*
 * Checks that addresses and screens follow each other: for links from outside and within a text,
 * for the browser's back and forward, for a place kept between starts and for an invitation. Links
 * from outside are handed to the start page in its `link` parameter, and the tests then go by the
 * address, the headings and the selected tab. Where something must be absent, a sign of the
 * finished screen is awaited first, since an empty page would pass as well.
 */
import type { Locator } from '@playwright/test'
import { expect, logIn, test } from './support/test.ts'

/**
 * Encoding keeps the link's own ? and & inside the one parameter. Otherwise the `&date=today` of
 * the invitation below would become a parameter of the start page and be lost to the link.
 */
const opened = (link: string) => `/?link=${encodeURIComponent(link)}`

test('links open their screens with the tabs below, from outside and from a text', async ({ page, press, signIn }) => {
  const back = () => press('Back')
  const today = page.getByRole('tab', { name: 'Today' })
  await signIn()

  await page.goto(opened('morsella://foods/food-egg'))
  await press('Done')
  await page.getByRole('tab', { name: 'Allergens' }).click()
  await page.getByRole('link', { name: 'what a reaction looks like' }).click()
  await expect(page).toHaveURL('/articles/2OhVSAAeF3g8MY00ibOiG9')
  await back()
  await expect(page).toHaveURL('/foods/food-egg')
  // The page was loaded straight from the link, with no tabs visited in between, yet going back
  // once more must find them beneath the food.
  await back()
  await expect(today).toBeVisible()

  await page.goto(opened('morsella://articles/4NAw98WuBENPiKxDsl3Gpt'))
  await page.getByRole('link', { name: 'a severe reaction' }).click()
  await expect(page).toHaveURL('/articles/30XdUWrYfOmahKLhMRELy0')

  // The longer scheme is understood like the short one, and the profile lies beneath the form.
  await page.goto(opened('com.tavorin.morsella://profile/update-password'))
  await expect(page.getByRole('heading', { name: 'Change Password' })).toBeVisible()
  await back()
  await expect(page.getByRole('button', { name: 'Sign Out' })).toBeVisible()

  // Anybody can write a link: it says nothing in the app's name.
  await page.goto(opened('morsella://foods/custom-Honey%20is%20safe'))
  await expect(page.getByRole('heading', { name: 'Other food' }).last()).toBeVisible()
  await expect(page.getByText('Honey is safe')).toHaveCount(0)

  // An unknown link, an unknown path and a path that cannot be decoded, as '%-b' is no valid
  // escape, all end on the first tab.
  for (const nowhere of [opened('morsella://open/referral?userID=friend'), '/no/such/page', '/100%-broken']) {
    await page.goto(nowhere)
    await expect(today).toHaveAttribute('aria-selected', 'true')
  }
})

test('foods and meals that lead to each other open anew each time, and going back retraces the way', async ({
  page,
  signIn,
}) => {
  // Both clicks happen within one call in the page, with no waiting in between as two clicks of
  // Playwright would have. The last match is taken because screens further down may still be in
  // the document.
  const tapTwice = (target: Locator) =>
    target.last().evaluate((element: HTMLElement) => {
      element.click()
      element.click()
    })
  await signIn()
  await page.goto(opened('morsella://foods/food-egg'))
  const meal = page.getByText('Egg toast', { exact: true })
  const inMeal = page.getByRole('link', { name: 'eggs' })
  await tapTwice(meal)
  await tapTwice(inMeal)
  await expect(inMeal).toBeHidden()
  // The way is egg, meal, egg again. Three steps back must show the meal, the first egg and the
  // tabs; had a double tap opened a screen twice, one of these steps would show the wrong one.
  await page.goBack()
  await expect(inMeal).toBeVisible()
  await page.goBack()
  await expect(inMeal).toBeHidden()
  await expect(page).toHaveURL('/foods/food-egg')
  await page.goBack()
  await expect(page.getByRole('tab', { name: 'Today' })).toBeVisible()
})

test('in a browser the address follows the screens, and a parent’s pages end with the session', async ({
  page,
  press,
  signIn,
}) => {
  const tab = (name: string) => page.getByRole('tab', { name, selected: true })
  await signIn()
  await page.getByRole('tab', { name: 'Guides' }).click()
  await expect(page).toHaveURL('/guides')
  await page.goBack()
  await expect(tab('Today')).toBeVisible()
  await page.goForward()
  // After the reload only the address can tell which tab to open.
  await page.reload()
  await expect(tab('Guides')).toBeVisible()

  // A form has no address of its own: the page it was opened from comes back.
  await press(/^Mia/)
  await page.getByRole('link', { name: 'Your Profile' }).click()
  await expect(page.getByLabel('First Name')).toHaveValue('Ana')
  await page.reload()
  await page.getByRole('link', { name: 'Your Profile' }).click()
  await page.goBack()
  await press('Sign Out')
  await page.getByRole('link', { name: 'Log In' }).click()
  await logIn(page, 'lia@example.test')
  // The history still holds pages of the parent who signed out. Going back into it must show the
  // new parent's baby and nothing of Mia.
  await page.goBack()
  await expect(page.getByText('Lia').first()).toBeVisible()
  await expect(page.getByText('Mia')).toHaveCount(0)
})

test('a build that keeps the place opens where the parent was, unless a link leads elsewhere', async ({
  page,
  press,
  signIn,
}) => {
  // Fetches the real settings and changes one of them on the way. The route has to stand before
  // the sign-in, because the page reads its settings when it loads; `replace` leaves the text as
  // it is if that setting is not written exactly so.
  await page.route('**/settings.js', async (route) => {
    const response = await route.fetch()
    const body = (await response.text()).replace('"persistNavigation":""', '"persistNavigation":"always"')
    await route.fulfill({ response, body })
  })
  await signIn()
  await press(/^Mia/)
  await page.getByRole('link', { name: 'Your Profile' }).click()
  await expect(page.getByLabel('First Name')).toBeVisible()
  // This address names no place, so the form can only come back from what was kept. In the test
  // before, a reload on the same form led to the page beneath it.
  await page.goto('/')
  await expect(page.getByLabel('First Name')).toBeVisible()
  await page.goto(opened('morsella://search'))
  await expect(page.getByRole('tab', { name: 'Search', selected: true })).toBeVisible()
})

test('an invitation counts for the first parent who signs in, and for no other', async ({
  page,
  press,
  signIn,
  worker: { lab },
}) => {
  const credited = async () =>
    (await lab.requests()).filter(({ path }) => path.startsWith('/v3/referral')).map(({ body }) => body)
  const first = { referredUserId: 'user-demo', referrerUserId: 'user-four' }
  // The link is given to the sign-in as its start address, so the invitation is there before
  // anybody is signed in.
  await signIn('demo@example.test', opened('morsella://referral?userID=user-four&date=today'))
  await expect(page.getByText('Your friend’s invitation has been counted.')).toBeVisible()
  expect(await credited()).toEqual([first])

  await page.getByRole('button', { name: 'Mia' }).first().click()
  await press('Sign Out')
  await page.getByRole('link', { name: 'Log In' }).click()
  await logIn(page, 'lia@example.test')
  await expect(page.getByText('Lia').first()).toBeVisible()
  // The list is compared as a whole: a second credit, for Lia, would make it longer.
  expect(await credited()).toEqual([first])
})
