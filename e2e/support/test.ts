import type { AddressInfo } from 'node:net'
import { test as base, expect, type Locator, type Page } from '@playwright/test'
import { serveApp } from '../../scripts/serve.mjs'
import { startServices } from '../../scripts/services.mjs'
import { type Lab, lab } from './lab.ts'
import { inReach, type Parent, parentAt } from './parent.ts'

type Worker = { app: string; lab: Lab }

/** Every worker has an app and local services of its own, so that tests side by side never meet. */
export const test = base.extend<
  Parent & {
    problems: string[]
    signIn: (email?: string, address?: string) => Promise<void>
    inSheet: Locator
  },
  { worker: Worker }
>({
  worker: [
    // biome-ignore lint/correctness/noEmptyPattern: the runner reads the names of a fixture's needs from this pattern
    async ({}, use) => {
      const services = await startServices({ env: { LOCAL_SERVICES_DATA: 'memory' } })
      try {
        const server = await serveApp({ folder: `${process.cwd()}/dist/web`, port: 0, services: services.origin })
        const { port } = server.address() as AddressInfo
        await use({ app: `http://127.0.0.1:${port}`, lab: lab(services.origin) })
        server.close()
      } finally {
        services.stop()
      }
    },
    { scope: 'worker' },
  ],
  baseURL: async ({ worker }, use) => use(worker.app),
  /** What the browser's console complained about; a test that provokes failures empties it. No crash is forgotten. */
  problems: [
    async ({ page, worker }, use) => {
      await worker.lab.reset()
      const crashes: string[] = []
      const problems: string[] = []
      page.on('pageerror', (error) => crashes.push(error.message))
      page.on('console', (message) => {
        if (message.type() === 'error') problems.push(message.text())
      })
      await use(problems)
      expect([...crashes, ...problems]).toEqual([])
    },
    { auto: true },
  ],
  button: async ({ page }, use) => use(parentAt(page).button),
  field: async ({ page }, use) => use(parentAt(page).field),
  press: async ({ page }, use) => use(parentAt(page).press),
  type: async ({ page }, use) => use(parentAt(page).type),
  gone: async ({ page }, use) => use(parentAt(page).gone),
  see: async ({ page }, use) => use(parentAt(page).see),
  inSheet: async ({ page }, use) => use(inReach(page.getByRole('dialog'))),
  signIn: async ({ page, press }, use) => {
    await use(async (email, address = '/') => {
      await page.goto(address)
      await press('English')
      await page.getByRole('link', { name: 'Log In' }).click()
      await logIn(page, email)
    })
  },
})

/** From the login form to the tabs. */
export async function logIn(page: Page, email = 'demo@example.test') {
  const { type, press } = parentAt(page)
  await type('Email', email)
  await type('Password', 'Morsella-1')
  await press('Log In')
  await expect(page.getByRole('tab', { name: 'Today' })).toBeVisible()
}

export { expect }
