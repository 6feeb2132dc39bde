/*
 * Covers how the app starts: signed in after a reload, without a connection, without a language's
 * texts, and with its requests in the right order. The two failure tests break the loading of a
 * part, look for the message, and then mend it. The last test records the requests to the local
 * services and judges them by time and by repetition.
 */
import { expect, test } from './support/test.ts'

test('a parent signs in, comes back signed in after a reload, and finds the five tabs', async ({ page, signIn }) => {
  await signIn()
  await page.reload()
  for (const tab of ['Today', 'Foods', 'Guides', 'Meals', 'Search']) {
    await expect(page.getByRole('tab', { name: tab })).toBeVisible()
  }
})

test('a screen that can’t be fetched without a connection comes once there is one', async ({
  page,
  press,
  problems,
}) => {
  await page.goto('/')
  await press('English')
  // Cut off only after the first page and its language are there, so that just the next screen is
  // missing.
  await page.context().setOffline(true)
  await press('Get Started')
  await expect(page.getByText('Oops! Something went wrong')).toBeVisible()
  await page.context().setOffline(false)
  // Nothing is pressed after the connection returns: the screen has to come by itself.
  await expect(page.getByLabel('What is your first name?')).toBeVisible()
  // The browser complains of lost requests a while after.
  await page.waitForLoadState('networkidle')
  problems.length = 0
})

test('a language that can’t be fetched leaves the texts as they are, and is there at the next try', async ({
  page,
  press,
  problems,
}) => {
  const spanish = '**/es-*.js'
  await page.route(spanish, (route) => route.abort())
  await page.goto('/')
  await press('Español')
  await expect(page.getByText('trouble changing your language')).toBeVisible()
  await page.unroute(spanish)
  await press('Get Started')
  await press('Español')
  await expect(page.getByRole('button', { name: 'Empezar' })).toBeVisible()
  // The browser complains of the lost requests.
  problems.length = 0
})

test('a signed-in start asks first for what Today shows, and for nothing twice', async ({ page, worker, signIn }) => {
  const skills = '/v3/orvanta/baby-mia/current'
  const asked: string[] = []
  page.on('request', (request) => {
    const isOwn = request.url().startsWith(worker.lab.origin) && !request.url().endsWith('/_lab/events')
    // The body is part of the entry, so two POSTs to one address count as the same only if they
    // also send the same.
    if (isOwn) asked.push([request.method(), request.url(), request.postData()].join(' '))
  })
  await worker.lab.rule({ match: { path: skills }, delayMs: 1500 })
  // Set up before signing in, so the response can't be missed. The list is copied when the
  // response arrives, because `asked` goes on growing.
  const whileWaiting = page.waitForResponse(`**${skills}`).then(() => [...asked])
  await signIn()
  const isForLater = /logs|milestones|eligibility|food-of-the-day|babies\/data|favourites|GetMainLibrary/
  expect((await whileWaiting).filter((request) => isForLater.test(request))).toEqual([])
  await expect(page.getByText('For You')).toBeVisible()
  await page.waitForLoadState('networkidle')
  // A set keeps the first of each entry: a, b, a becomes a, b, and the comparison fails on any
  // repeated request.
  expect(asked).toEqual([...new Set(asked)])
})
