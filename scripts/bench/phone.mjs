/** How many times slower than this machine's the measured processor is. */
const SLOWDOWN = 4

export const newPhone = (browser) =>
  browser.newContext({ viewport: { width: 390, height: 844 }, hasTouch: true, isMobile: true, locale: 'en-US' })

/** A page, and the line to the browser's own tools. */
export async function newPage(phone) {
  const page = await phone.newPage()
  return { page, devtools: await phone.newCDPSession(page) }
}

/** The same with a slowed processor. */
export async function newSlowPage(phone) {
  const opened = await newPage(phone)
  await opened.devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN })
  return opened
}

/** A phone that is signed in to the account with thousands of logs. Its page stays open. */
export async function newFamilyPhone(browser, address, email = 'heavy@example.test') {
  const phone = await newPhone(browser)
  const page = await phone.newPage()
  await page.goto(address)
  await page.getByRole('button', { name: 'English' }).click()
  await page.getByRole('link', { name: 'Log In' }).click()
  await page.getByLabel('Email').fill(email)
  await page.getByLabel('Password', { exact: true }).fill('Morsella-1')
  await page.getByRole('button', { name: 'Log In' }).click()
  await page.getByRole('tab', { name: 'Today' }).waitFor()
  await page.waitForLoadState('networkidle')
  return phone
}

export const closePages = (phone) => Promise.all(phone.pages().map((page) => page.close()))

/** What the page still holds once everything that can go is gone. */
export async function memoryOf(devtools) {
  await devtools.send('HeapProfiler.collectGarbage')
  return (await devtools.send('Runtime.getHeapUsage')).usedSize
}
